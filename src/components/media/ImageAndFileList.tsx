import { useState } from 'react';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { isImage } from '#/network/files';
import { AuthFastImage } from './AuthFastImage';
import { HorizontalList } from './HorizontalList';
import { ImageViewerModal } from './ImageViewerModal';
import { Thumbnail } from './Thumbnail';

export type ImageOrFile = {
  id: number | string;
  url: string;
  fileName: string;
  contentType?: string | null;
  type?: string | null;
  isFeatured?: boolean;
  canDelete?: boolean;
};

const { didOpenFile, didRemoveFile } = constants.callBackType;

type Props<Entry> = {
  data: Entry[];
  onRemoveImage?: (id: ImageOrFile['id'], entry: Entry) => void;
  onFileHandler?: (type: typeof didOpenFile | typeof didRemoveFile, entry: Entry) => void;
  noTitle?: boolean;
};

/** Pictures and files in one strip. A tap opens a picture; a file has a button to download it. */
export function ImageAndFileList<Entry extends ImageOrFile>({
  data,
  onRemoveImage,
  onFileHandler,
  noTitle,
}: Props<Entry>) {
  const [shown, setShown] = useState<Entry | null>(null);
  const pictures = data.filter(isImage);
  return (
    <>
      <ImageViewerModal
        visible={shown !== null}
        imageUrls={pictures}
        index={shown ? pictures.indexOf(shown) : 0}
        onCancel={() => setShown(null)}
      />
      <HorizontalList
        title={noTitle ? undefined : strings.mediaCard.images.title}
        data={data}
        renderItem={({ item }) => {
          const { id, url, fileName, isFeatured, canDelete } = item;
          const common = { fileName, isFeatured };
          return isImage(item) ? (
            <Thumbnail
              {...common}
              enableRemove={canDelete && !!onRemoveImage}
              onRemove={() => onRemoveImage?.(id, item)}
              onPress={() => setShown(item)}
            >
              <AuthFastImage source={{ uri: url }} style={{ width: '100%', height: '100%' }} />
            </Thumbnail>
          ) : (
            <Thumbnail
              {...common}
              enableRemove={canDelete && !!onFileHandler}
              onRemove={() => onFileHandler?.(didRemoveFile, item)}
              enableDownload
              onDownload={() => onFileHandler?.(didOpenFile, item)}
            >
              <Icon source="file-document-outline" size={48} color={Colors.MONO_2} />
            </Thumbnail>
          );
        }}
      />
    </>
  );
}
