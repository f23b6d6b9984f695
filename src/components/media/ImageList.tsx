import { useState } from 'react';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { HorizontalList } from '#/components/media/HorizontalList';
import { ImageViewerModal } from '#/components/media/ImageViewerModal';
import { Thumbnail } from '#/components/media/Thumbnail';
import { strings } from '#/core/texts/strings';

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
