import type { ReactNode } from 'react';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { globalSelectors } from '#/frame/globalSlice';
import { showAlert } from '#/platform/dialogs';
import { pickDocument } from '#/platform/documentPicker';
import { Option } from './Option';
import { pickPictures } from './pickPictures';
import { SelectPicker } from './SelectPicker';

type Props = {
  /** Receives the file as it is, for `useUploads`. A document counts as none of the pictures. */
  onSelected: (file: PickedFile, isImage: boolean) => void;
  canUploadImage?: boolean;
  canUploadDocument?: boolean;
  allowVideo?: boolean;
  /** Draws what opens the picker. */
  children: (open: () => void) => ReactNode;
};

/** Attaches one file: a photo, a picture of the library or any document. */
export function DocumentOrImagePicker({
  onSelected,
  canUploadImage = true,
  canUploadDocument = true,
  allowVideo = false,
  children,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const isConnected = useSelector(globalSelectors.isConnected);
  const close = () => setIsOpen(false);
  // A file is sent at once, so that there is nothing to pick it for.
  const open = () => (isConnected ? setIsOpen(true) : showAlert(strings.errors.internetRequired));

  const pickPicture = async () => {
    close();
    const [picture] = await pickPictures({ allowVideo });
    if (picture) onSelected(picture, !picture.type?.startsWith('video/'));
  };
  const pickFile = async () => {
    close();
    const file = await pickDocument();
    if (file) onSelected(file, false);
  };

  return (
    <>
      <SelectPicker visible={isOpen} onDismiss={close}>
        {canUploadImage && (
          <Option source="image-outline" onPress={pickPicture}>
            {allowVideo ? strings.filePicker.image : strings.filePicker.imageNoVide}
          </Option>
        )}
        {canUploadDocument && (
          <Option source="file-document-outline" onPress={pickFile}>
            {strings.filePicker.document}
          </Option>
        )}
      </SelectPicker>
      {children(open)}
    </>
  );
}
