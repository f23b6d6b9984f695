import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import type { ImageListItem } from '#/components/media/ImageList';
import { ImageList } from '#/components/media/ImageList';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

export function ImagesCard({ images, cardTitle }: { images: ImageListItem[]; cardTitle: string }) {
  const { primary } = useAppTheme().colors;
  if (!images.length) return null;
  return (
    <View style={[cardStyles.container, cardStyles.body]}>
      <Text style={[cardStyles.title, { color: primary }]}>{cardTitle}</Text>
      <ImageList data={images} noTitle />
    </View>
  );
}
