import { TouchableOpacity, useWindowDimensions } from 'react-native';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { url?: string | null; hidden?: boolean; onPress?: () => void };

/** A picture of a message. */
export function ImageMessage({ url, hidden, onPress }: Props) {
  const { width } = useWindowDimensions();
  if (hidden || !url) return <Text>{strings.ticketChat.imageDeleted}</Text>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={strings.filePicker.imageNoVide}
      onPress={onPress}
    >
      <AuthFastImage
        source={{ uri: url }}
        style={{
          width: width - 210,
          height: width / 2,
          maxWidth: 400,
          maxHeight: 400,
          borderRadius: 5,
          backgroundColor: 'white',
        }}
      />
    </TouchableOpacity>
  );
}
