import { GenericCard } from '#/components/cards/GenericCard';
import { MixedFilesList } from '#/components/media/MixedFilesList';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { useSubmit } from '#/frame/useSubmit';
import { endpoints } from '#/network/apiEndpoints';
import { compressImage } from '#/network/files';
import { NetworkService } from '#/network/NetworkService';
import type { InformationForm } from './informationForm';

/** The portrait of a lead contact. It is uploaded when it is picked, and saved with the other changes. */
export function LeadPicture({ form }: { form: InformationForm }) {
  const { submit } = useSubmit();
  const portrait = form.values.portraitStorageItem;
  const texts = strings.leadsContact.information;
  const upload = (picked: PickedFile) =>
    submit(async () => {
      const content = await compressImage(picked);
      if (!content) throw new Error(strings.errors.imageUnreadable);
      const { uploadDocument } = endpoints.documents;
      const { id } = await NetworkService.upload({
        uploadEndpoint: uploadDocument,
        partName: 'file',
        content,
      });
      form.change({ portraitStorageItem: { id, fileName: content.fileName, previewUrl: content.uri } });
    });
  return (
    <GenericCard title={texts.leadPicture}>
      <Text style={{ marginBottom: 10 }}>{texts.uploadTenantPicture}</Text>
      <MixedFilesList
        files={
          portrait
            ? [
                {
                  url: portrait.previewUrl ?? undefined,
                  fileName: portrait.fileName,
                  isImage: true,
                  isFileImage: true,
                },
              ]
            : []
        }
        withAddButton
        maxDocuments={0}
        maxImages={1}
        maxTotal={1}
        allowVideo={false}
        uploadFile={upload}
        onRemove={() => form.change({ portraitStorageItem: null })}
      />
      <Text style={{ marginTop: 10, color: Colors.label }}>{texts.forInternalOnly}</Text>
      <Text style={{ color: Colors.label }}>{texts.maxSize}</Text>
    </GenericCard>
  );
}
