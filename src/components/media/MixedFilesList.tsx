import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import type { PickedFile } from '#/core/records/PickedFile';
import { strings } from '#/core/texts/strings';
import { AuthFastImage } from './AuthFastImage';
import { DocumentOrImagePicker } from './DocumentOrImagePicker';
import { HorizontalList } from './HorizontalList';
import { ImageViewerModal } from './ImageViewerModal';
import { Thumbnail } from './Thumbnail';

export type MixedFileItem = {
  url?: string;
  /** Preferred over `url` in the viewer. */
  originalUrl?: string;
  fileName?: string;
  /** Counts as a picture. */
  isImage?: boolean;
  /** Its tile and the viewer show the picture. */
  isFileImage?: boolean;
  isUploading?: boolean;
  isFeatured?: boolean;
};

type Props<File> = {
  files: File[];
  withAddButton?: boolean;
  canUploadDocument?: boolean;
  /** The limits of most forms, unless these say otherwise. */
  maxDocuments?: number;
  maxImages?: number;
  maxTotal?: number;
  allowVideo?: boolean;
  uploadFile: (file: PickedFile, isImage: boolean) => void;
  onRemove: (index: number, file: File) => void;
};

/** The files chosen for a form, and a tile that adds one more as long as the limits allow it. */
export function MixedFilesList<File extends MixedFileItem>({
  files,
  withAddButton,
  canUploadDocument,
  maxDocuments = constants.files.maxDocumentsUpload,
  maxImages = constants.files.maxImagesUpload,
  maxTotal = constants.files.maxTotalUpload,
  allowVideo = true,
  uploadFile,
  onRemove,
}: Props<File>) {
  const [shown, setShown] = useState<number | null>(null);
  const images = files.filter(({ isImage }) => isImage).length;
  const hasRoom = files.length < maxTotal;
  const canAddDocument = !!canUploadDocument && hasRoom && files.length - images < maxDocuments;
  const canAddImage = hasRoom && images < maxImages;
  const canAdd = withAddButton && (canAddDocument || canAddImage);

  return (
    <>
      <ImageViewerModal
        visible={shown !== null}
        imageUrls={files.map(({ isFileImage, originalUrl, url }) => ({
          url: isFileImage ? (originalUrl ?? url) : null,
        }))}
        index={shown ?? 0}
        onCancel={() => setShown(null)}
        renderFooter={(index) =>
          !files[index]?.isImage && (
            <Text style={{ color: 'white', fontSize: 24 }}>{files[index]?.fileName}</Text>
          )
        }
      />
      <HorizontalList<File | 'add'>
        data={canAdd ? ['add', ...files] : files}
        renderItem={({ item, index }) => {
          if (item === 'add')
            return (
              <DocumentOrImagePicker
                onSelected={uploadFile}
                canUploadImage={canAddImage}
                canUploadDocument={canAddDocument}
                allowVideo={allowVideo}
              >
                {(open) => (
                  <Thumbnail onPress={open} label={strings.filePicker.title}>
                    <Icon source="plus" size={30} color={Colors.MONO_2} />
                  </Thumbnail>
                )}
              </DocumentOrImagePicker>
            );
          const position = canAdd ? index - 1 : index;
          return (
            <Thumbnail
              label={item.fileName}
              isFeatured={item.isFeatured}
              isUploading={item.isUploading}
              enableRemove={!item.isUploading}
              onRemove={() => onRemove(position, item)}
              onPress={() => setShown(position)}
            >
              {item.isFileImage ? (
                <AuthFastImage
                  source={{ uri: item.url }}
                  resizeMode="contain"
                  style={{ width: '100%', height: '100%' }}
                />
              ) : (
                <View style={{ alignItems: 'center', padding: 4 }}>
                  <Icon source="file-document-outline" size={40} color={Colors.MONO_2} />
                  <Text numberOfLines={2} style={{ fontSize: 10, textAlign: 'center' }}>
                    {item.fileName}
                  </Text>
                </View>
              )}
            </Thumbnail>
          );
        }}
      />
    </>
  );
}
