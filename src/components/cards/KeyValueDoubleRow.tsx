import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacity, View } from 'react-native';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { formatPhoneNumber } from '#/core/formats';
import { toHtml } from '#/core/text';
import { mailTo } from '#/platform/links';
import { cardStyles } from './cardStyles';
import { dial } from './dial';

type Props = {
  title?: string | null;
  value?: string | number | null;
  viewValue?: ReactNode;
  isHtml?: boolean | null;
  isItalic?: boolean;
  numberOfLines?: number;
  isEmail?: boolean | null;
  isPhone?: boolean | null;
  style?: StyleProp<ViewStyle>;
};

/** A label with its value under it. */
export function KeyValueDoubleRow({
  title,
  value,
  viewValue,
  isHtml,
  isItalic,
  numberOfLines,
  isEmail,
  isPhone,
  style,
}: Props) {
  const isTappable = !!(isEmail || isPhone);
  const text = value && (
    <Text
      numberOfLines={numberOfLines}
      style={[
        cardStyles.value,
        { marginBottom: 5 },
        isItalic && { fontStyle: 'italic' },
        isTappable && { color: Colors.governorBay },
      ]}
    >
      {isPhone ? formatPhoneNumber(String(value)) : value}
    </Text>
  );
  const content =
    viewValue || (isHtml && value ? <HtmlRenderer html={toHtml(String(value))} /> : text || null);
  return (
    <View style={[{ minHeight: 30, paddingVertical: 5 }, style]}>
      {!!title && <Text style={cardStyles.label}>{title}</Text>}
      {isTappable ? (
        <TouchableOpacity accessibilityRole="link" onPress={() => (isEmail ? mailTo : dial)(String(value))}>
          {content}
        </TouchableOpacity>
      ) : (
        content
      )}
    </View>
  );
}
