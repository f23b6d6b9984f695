import { View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import type { ImageListItem } from './ImageList';
import { ImageList } from './ImageList';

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
