import { TouchableOpacity } from 'react-native';
import { useTap } from '#/components/buttons/useTap';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';

type Props = {
  title?: string | null;
  isTitleHeaderBold?: boolean;
  titleFontSize?: number;
  groupedHeaderColor?: string;
  /** Makes the title a link; a burst of taps counts as one. */
  titleClickHandler?: (() => void) | null;
};

/** The title of a group of rows. */
export function GroupedHeader({
  title,
  isTitleHeaderBold,
  titleFontSize = 17,
  groupedHeaderColor = 'black',
  titleClickHandler,
}: Props) {
  const press = useTap(() => titleClickHandler?.(), constants.throttleTime);
  if (!title) return null;
  return (
    <TouchableOpacity
      accessibilityRole={titleClickHandler ? 'link' : undefined}
      disabled={!titleClickHandler}
      onPress={press}
      style={{ marginBottom: 10 }}
    >
      <Text
        style={{
          fontSize: titleFontSize,
          color: groupedHeaderColor,
          fontWeight: isTitleHeaderBold ? '700' : undefined,
          textDecorationLine: titleClickHandler ? 'underline' : undefined,
        }}
      >
        {title}
      </Text>
    </TouchableOpacity>
  );
}
