import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { IconBtn } from '#/components/buttons/IconBtn';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { showConfirm } from '#/platform/dialogs';
import type { Pictures } from './usePictures';

/** What can be done with the picture that shows; nothing without one. */
export function PictureActions({ index, feature, remove }: Pictures) {
  const texts = strings.unitDetail.pictures;
  const isFeatured = index === 0;
  if (!feature || !remove) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isFeatured}
        onPress={feature}
        style={{
          height: 40,
          flexDirection: 'row',
          alignItems: 'center',
          gap: 5,
          paddingHorizontal: 14,
          borderRadius: 20,
          backgroundColor: isFeatured ? 'white' : Colors.mountainMeadow,
        }}
      >
        {isFeatured && <Icon source="check-circle-outline" size={20} color={Colors.mountainMeadow} />}
        <Text
          style={{ fontSize: 15, fontWeight: '700', color: isFeatured ? Colors.mountainMeadow : 'white' }}
        >
          {isFeatured ? texts.featured : texts.markAsFeatured}
        </Text>
      </TouchableOpacity>
      <IconBtn
        icon="trash-can-outline"
        label={texts.delete}
        size={22}
        ground="white"
        onPress={() => showConfirm(strings.documents.removeFileConfirmation, '', remove)}
      />
    </View>
  );
}
