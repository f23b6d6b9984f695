import { useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { strings } from '#/core/texts/strings';
import { AuthFastImage } from './AuthFastImage';
import { ImageViewerModal } from './ImageViewerModal';

type Props = {
  /** Addresses; a picture of the app may stand alone for missing ones. */
  images: (string | number)[];
  sliderBoxHeight?: number;
};

/** Pictures side by side, one a page, with a dot for each; a tap opens the viewer. */
export function ImageSlider({ images, sliderBoxHeight = 200 }: Props) {
  const [shown, setShown] = useState<number | null>(null);
  const isAsset = typeof images[0] === 'number';
  const picture = (image: string | number, height: number) => (
    <AuthFastImage
      source={typeof image === 'number' ? image : { uri: image }}
      style={{ width: '100%', height, borderRadius: 5 }}
    />
  );
  return (
    <>
      <SummaryBoard
        listData={images.map((image, index) => ({
          key: String(index),
          render: () => (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`${strings.mediaCard.images.title} ${index + 1}`}
              onPress={() => setShown(index)}
              style={{ paddingHorizontal: 10 }}
            >
              {picture(image, sliderBoxHeight)}
            </TouchableOpacity>
          ),
        }))}
      />
      <ImageViewerModal
        visible={shown !== null}
        imageUrls={images.map((image) => ({ url: String(image) }))}
        index={shown ?? 0}
        onCancel={() => setShown(null)}
        defaultImageRender={isAsset ? () => picture(images[0], 300) : undefined}
      />
    </>
  );
}
