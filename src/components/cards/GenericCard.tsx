import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { Icon } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { RightCardBtn } from './RightCardBtn';

type Props = {
  title?: string;
  onMoreClick?: () => void;
  rightBtn?: ReactNode;
  /** Shows an arrow; its owner keeps the state and leaves the content out while closed. */
  isCollapse?: boolean;
  isOpen?: boolean;
  onCollapseClick?: (isOpen: boolean) => void;
  /** Leaves room under the last card of a page. */
  isLast?: boolean;
  children?: ReactNode;
};

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;

/** A white card with a title around any content. */
export function GenericCard({
  title,
  onMoreClick,
  rightBtn,
  isCollapse,
  isOpen,
  onCollapseClick,
  isLast,
  children,
}: Props) {
  const { primary } = useAppTheme().colors;
  // The whole title opens and closes the card.
  const TitleBox = isCollapse ? TouchableOpacity : View;
  return (
    <View
      style={{
        marginHorizontal: 10,
        marginTop: 15,
        marginBottom: isLast ? 15 : 0,
        paddingHorizontal: 20,
        paddingTop: 15,
        paddingBottom: 25,
        borderRadius: 5,
        backgroundColor: 'white',
      }}
    >
      {(!!title || onMoreClick || rightBtn || isCollapse) && (
        <View style={[row, { marginBottom: 5 }]}>
          <TitleBox
            {...(isCollapse && {
              accessibilityRole: 'button' as const,
              accessibilityLabel: title,
              'aria-expanded': !!isOpen,
              onPress: () => onCollapseClick?.(!isOpen),
            })}
            style={[row, { flexShrink: 1, flexGrow: isCollapse ? 1 : 0 }]}
          >
            {!!title && (
              <Text
                accessibilityRole="header"
                style={{ flexShrink: 1, fontSize: 18, fontWeight: '600', color: primary }}
              >
                {title}
              </Text>
            )}
            {isCollapse && (
              <View style={{ marginHorizontal: 4 }}>
                <Icon source={isOpen ? 'chevron-up' : 'chevron-down'} size={35} color={Colors.grey} />
              </View>
            )}
          </TitleBox>
          {onMoreClick && <RightCardBtn didPress={onMoreClick} />}
          {rightBtn}
        </View>
      )}
      {children}
    </View>
  );
}
