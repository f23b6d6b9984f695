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

type Props<Item> = {
  data: Item[];
  onRemove?: (id: ImageListItem['id'], item: Item) => void;
  noTitle?: boolean;
};

/** A strip of pictures; a tap opens the viewer. */
export function ImageList<Item extends ImageListItem>({ data, onRemove, noTitle }: Props<Item>) {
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
            onRemove={() => onRemove?.(item.id, item)}
            onPress={() => setShown(index)}
          >
            <AuthFastImage source={{ uri: item.url }} style={{ width: '100%', height: '100%' }} />
          </Thumbnail>
        )}
      />
    </>
  );
}
