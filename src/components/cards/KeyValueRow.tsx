import type { ReactNode } from 'react';
import { useContext } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { BadgeItem } from '#/components/labels/BadgeItem';
import { DotItem } from '#/components/labels/DotItem';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { formatPhoneNumber } from '#/core/formats';
import { toHtml, toPlainText } from '#/core/text';
import { mailTo, openURL } from '#/platform/links';
import { cardStyles } from './cardStyles';
import { dial } from './dial';
import { Fact, InRow } from './Fact';

type Props = {
  title?: string | null;
  value?: string | number | null;
  /** Stands in place of the value. */
  viewValue?: ReactNode;
  keyDotColor?: string | null;
  keyColor?: string | null;
  isBadge?: boolean;
  badgeColor?: string;
  badgeBgColor?: string;
  badgePaddingHorizontalValue?: number;
  isHtml?: boolean | null;
  htmlTextMarginTop?: number;
  valueColor?: string;
  isBold?: boolean;
  /** What a tap does. */
  isEmail?: boolean | null;
  isPhone?: boolean | null;
  isLink?: boolean;
  /** The value is "old -> new". */
  isTextContentUpdated?: boolean;
  showFullText?: boolean;
  /** Never cut, however long: for what stands nowhere else. */
  isWhole?: boolean;
  /** For a list's row, where labels take room: see `Fact`. */
  isPlain?: boolean;
  isAmount?: boolean;
};

/** A label with its value beside it; in a row of a list one fact among others. */
export function KeyValueRow({
  title,
  value,
  viewValue,
  keyDotColor,
  keyColor,
  isBadge,
  badgeColor,
  badgeBgColor,
  badgePaddingHorizontalValue,
  isHtml,
  htmlTextMarginTop = 0,
  valueColor,
  isBold,
  isEmail,
  isPhone,
  isLink,
  isTextContentUpdated,
  showFullText,
  isWhole,
  isPlain,
  isAmount,
}: Props) {
  const isInRow = useContext(InRow);
  const isTappable = !!(isEmail || isPhone || isLink);
  const open = () => (isEmail ? mailTo : isPhone ? dial : openURL)(String(value));
  const isColumn = !!title && !keyDotColor && !isBadge;
  const valueStyle = { flex: isColumn ? 5 : 1 };
  const hasValue = isBadge || !!viewValue || value != null;

  function content() {
    if (isBadge)
      return (
        <BadgeItem
          isSmall
          text={value}
          color={badgeColor}
          backgroundColor={badgeBgColor}
          paddingHorizontalValue={badgePaddingHorizontalValue}
        />
      );
    if (viewValue) return viewValue;
    if (isHtml)
      return (
        <HtmlRenderer
          html={toHtml(String(value))}
          baseFontStyle={{ ...cardStyles.value, color: valueColor ?? 'black' }}
          style={{ marginTop: htmlTextMarginTop }}
        />
      );
    const [before, after = ''] = String(value).split('->');
    return (
      <Text
        numberOfLines={isWhole ? undefined : showFullText ? 10 : 3}
        style={[
          cardStyles.value,
          isBold && { fontWeight: '700' },
          { color: isTappable ? Colors.governorBay : (valueColor ?? cardStyles.value.color) },
        ]}
      >
        {isTextContentUpdated ? (
          <>
            <Text style={[cardStyles.value, { textDecorationLine: 'line-through' }]}>{before}</Text>
            {` -> ${after}`}
          </>
        ) : isPhone ? (
          formatPhoneNumber(String(value))
        ) : (
          value
        )}
      </Text>
    );
  }

  if (isInRow) {
    if (!viewValue && !value && value !== 0) return null;
    const text = isPhone ? formatPhoneNumber(String(value)) : isHtml ? toPlainText(String(value)) : value;
    return (
      <Fact
        label={title}
        isPlain={isPlain || isTappable}
        isAmount={isAmount}
        isBold={isBold}
        color={isTappable ? Colors.governorBay : valueColor}
        onPress={isTappable ? open : undefined}
      >
        {viewValue || text}
      </Fact>
    );
  }
  return (
    <View style={{ flexDirection: 'row', paddingVertical: 5 }}>
      <View
        style={[
          { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
          // Wide enough for "renouvellement" and "Emménagement".
          isColumn && { flex: 3 },
        ]}
      >
        {!!keyDotColor && (
          <View style={{ marginRight: 5 }}>
            <DotItem color={keyDotColor} />
          </View>
        )}
        {!!title && !isBadge && (
          <Text style={[cardStyles.label, !!keyColor && { color: keyColor, fontWeight: '700' }]}>
            {/* "Buildings/Spaces" may break after the stroke. */}
            {title.replaceAll('/', '/\u200b')}
          </Text>
        )}
      </View>
      {hasValue &&
        (isTappable ? (
          <TouchableOpacity accessibilityRole="link" onPress={open} style={valueStyle}>
            {content()}
          </TouchableOpacity>
        ) : (
          <View style={valueStyle}>{content()}</View>
        ))}
    </View>
  );
}
