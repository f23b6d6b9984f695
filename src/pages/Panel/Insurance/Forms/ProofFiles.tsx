import { useState } from 'react';
import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { TextLabel } from '#/components/labels/TextLabel';
import { MixedFilesList } from '#/components/media/MixedFilesList';
import type { UploadedFile, useUploads } from '#/components/media/useUploads';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';

type Props = {
  uploads: ReturnType<typeof useUploads>;
  error?: string;
  onRemoved?: (file: UploadedFile) => void;
};

/** The documents that prove a policy: one at least. */
export function ProofFiles({ uploads, error, onRemoved }: Props) {
  const { documents, uploadProof } = strings.insurancePolicy.manuallyCreate;
  const { maxDocumentsUpload, maxImagesUpload, maxTotalUpload } = constants.files;
  const [wasEmptied, setWasEmptied] = useState(false);
  const { files, list } = uploads;
  const message = error ?? (wasEmptied && !files.length ? strings.errors.documentRequired : null);
  return (
    <GenericCard title={documents}>
      <TextLabel isRequired title={uploadProof} />
      <View style={{ marginTop: 10 }}>
        <MixedFilesList
          {...list}
          withAddButton
          canUploadDocument
          maxDocuments={maxDocumentsUpload}
          maxImages={maxImagesUpload}
          maxTotal={maxTotalUpload}
          onRemove={(index, file) => {
            setWasEmptied(true);
            onRemoved?.(files.find(({ key }) => key === file.key)!);
            list.onRemove(index, file);
          }}
        />
      </View>
      {!!message && <MyHelperText type="error">{message}</MyHelperText>}
    </GenericCard>
  );
}
