import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { ImageAndFileList } from '#/components/media/ImageAndFileList';
import { SelectDropdownComponent } from '#/components/pickers/SelectDropdownComponent';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import type { Document } from '#/core/records/DocumentModel';
import { strings } from '#/core/texts/strings';
import { isImage } from '#/network/files';
import type { Issue } from '../Issue';
import { uploadedBy } from './uploadedBy';

type Kind = 'ALL' | 'IMAGE' | 'FILE';

export type FileProps = {
  ticket: Issue;
  onRemoveImage?: (id: number | string) => void;
  /** Opens or removes a document. */
  onFile: (action: 'didOpenFile' | 'didRemoveFile', file: Pick<Document, 'id' | 'url' | 'fileName'>) => void;
};

/** All images and files of the ticket, or those that the filters leave. */
export function TicketDetailImagesAndFiles({ ticket, onRemoveImage, onFile }: FileProps) {
  const [kind, setKind] = useState<Kind>('ALL');
  const [forTenants, setForTenants] = useState<boolean | null>(null);
  const { row } = strings.ticketDetail;
  const { All, Images, Files, NoFilesFounded } = strings.common;

  const uploaders = ['Manager', 'Tenant'] as const;
  const images = uploaders.flatMap((uploader) => uploadedBy(uploader, ticket.images));
  const documents = uploaders.flatMap((uploader) => uploadedBy(uploader, ticket.documents));
  const shown = [
    // The name of a picture needn't tell that it is one.
    ...images.map((file) => ({
      ...file,
      contentType: 'image',
      isDocument: false,
      isVisible: !!file.isVisibleToTenants,
    })),
    ...documents.map((file) => ({ ...file, isDocument: true, isVisible: !!file.visibleToTenants })),
  ].filter(({ isVisible }) => forTenants === null || isVisible === forTenants);
  const lists = { ALL: shown, IMAGE: shown.filter(isImage), FILE: shown.filter((file) => !isImage(file)) };
  const names = { ALL: All, IMAGE: Images, FILE: Files };

  return (
    <GenericCard title={row.imagesAndFiles}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 10 }}>
        {(['ALL', 'IMAGE', 'FILE'] as const).map((one) => {
          const isSelected = one === kind;
          return (
            <TouchableOpacity
              key={one}
              role="button"
              aria-selected={isSelected}
              onPress={() => setKind(one)}
              style={{
                height: 36,
                justifyContent: 'center',
                paddingHorizontal: 12,
                borderWidth: 1,
                borderRadius: 18,
                borderColor: isSelected ? Colors.jacksonPurple : Colors.MONO_2,
                backgroundColor: isSelected ? Colors.jacksonPurple : 'white',
              }}
            >
              <Text style={{ fontSize: 14, color: isSelected ? 'white' : Colors.MONO_2 }}>
                {`${names[one]} (${lists[one].length})`}
              </Text>
            </TouchableOpacity>
          );
        })}
        <SelectDropdownComponent
          data={[All, row.internal, row.external]}
          onSelect={(_, index) => setForTenants([null, false, true][index])}
        />
      </View>
      {!shown.length && <Text style={{ color: Colors.MONO_2 }}>{NoFilesFounded}</Text>}
      <ImageAndFileList<(typeof shown)[number]>
        data={lists[kind]}
        noTitle
        // A picture may be attached as a document, which has an id of its own kind.
        onRemoveImage={
          onRemoveImage &&
          ((id, file) =>
            file.isDocument ? onFile(constants.callBackType.didRemoveFile, file) : onRemoveImage(id))
        }
        onFileHandler={onFile}
      />
    </GenericCard>
  );
}
