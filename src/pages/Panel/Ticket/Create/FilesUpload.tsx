import { pickerRowStyles } from '#/components/forms/pickerRowStyles';
import { MixedFilesList } from '#/components/media/MixedFilesList';
import { InfoLabel } from '#/components/theme/InfoLabel';
import { MyHelperText } from '#/components/theme/MyHelperText';
import { TextLabel } from '#/components/theme/TextLabel';
import { constants } from '#/core/constants';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { isImage } from '#/network/files';
import type { UploadedFile } from '../createForm';

type Props = {
  uploadedFiles: UploadedFile[];
  uploadFile: (file: PickedFile, isImage: boolean) => void;
  removeFile: (file: UploadedFile) => void;
  isImageOrFileRequired?: boolean;
  imageOrFileErrorVisible: boolean;
  /** What the company says about documents. */
  documentNote?: string | null;
};

const { maxDocumentsUpload, maxImagesUpload, maxTotalUpload } = constants.files;

/** The pictures and documents of the new ticket. */
export function FilesUpload({
  uploadedFiles,
  uploadFile,
  removeFile,
  isImageOrFileRequired = false,
  imageOrFileErrorVisible,
  documentNote,
}: Props) {
  const { documents, documentsRequired } = strings.tickets.create;
  return (
    <>
      <TextLabel
        title={isImageOrFileRequired ? documentsRequired : documents}
        isRequired={isImageOrFileRequired}
      />
      <MixedFilesList
        files={uploadedFiles.map(({ local, remote, ...file }) => ({
          ...file,
          url: local.uri,
          fileName: local.fileName,
          isFileImage: isImage({ ...local, ...remote }),
        }))}
        withAddButton
        canUploadDocument
        maxDocuments={maxDocumentsUpload}
        maxImages={maxImagesUpload}
        maxTotal={maxTotalUpload}
        uploadFile={uploadFile}
        onRemove={(index) => removeFile(uploadedFiles[index])}
      />
      {!!documentNote && <InfoLabel text={documentNote} />}
      {imageOrFileErrorVisible && (
        <MyHelperText type="error" style={pickerRowStyles.message}>
          {strings.errors.imageRequired}
        </MyHelperText>
      )}
    </>
  );
}
