import { useState } from 'react';
import { strings } from '#/core/texts/strings';
import { AuthFastImage } from './AuthFastImage';
import { HorizontalList } from './HorizontalList';
import { ImageViewerModal } from './ImageViewerModal';
import { Thumbnail } from './Thumbnail';

export type ImageListItem = {
  id: number | string;
  url: string;
  fileName?: string | null;
  isFeatured?: boolean;
  canDelete?: boolean;
};

type Props = { data: ImageListItem[]; onRemove?: (id: ImageListItem['id']) => void; noTitle?: boolean };

/** A strip of pictures; a tap opens the viewer. */
export function ImageList({ data, onRemove, noTitle }: Props) {
  const [shown, setShown] = useState<number | null>(null);
  return (
    <>
      <ImageViewerModal
        visible={shown !== null}
        imageUrls={data}
        index={shown ?? 0}
        onCancel={() => setShown(null)}
      />
      <HorizontalList
        title={noTitle ? undefined : strings.mediaCard.images.title}
        data={data}
        renderItem={({ item, index }) => (
          <Thumbnail
            label={item.fileName ?? strings.mediaCard.images.title}
            isFeatured={item.isFeatured}
            enableRemove={item.canDelete && !!onRemove}
            onRemove={() => onRemove?.(item.id)}
            onPress={() => setShown(index)}
          >
            <AuthFastImage source={{ uri: item.url }} style={{ width: '100%', height: '100%' }} />
          </Thumbnail>
        )}
      />
    </>
  );
}
