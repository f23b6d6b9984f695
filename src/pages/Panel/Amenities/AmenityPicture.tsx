import type { ImageStyle, StyleProp } from 'react-native';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import type { AmenityImage } from './Amenity';

type Props = { image?: AmenityImage | null; style: StyleProp<ImageStyle> };

/** The small picture of an amenity, or a drawing for one that has none. */
export function AmenityPicture({ image, style }: Props) {
  const background = { backgroundColor: Colors.patternsBlue };
  if (image?.previewUrl)
    return <AuthFastImage source={{ uri: image.previewUrl }} style={[background, style]} />;
  return (
    <View style={[style, background, { alignItems: 'center', justifyContent: 'center' }]}>
      <Icon source="pool" size={48} color={Colors.cornflowerBlue} />
    </View>
  );
}
