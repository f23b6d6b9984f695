import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PixelRatio, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useTap } from '#/components/buttons/useTap';
import { renderCardRadiusStyle } from '#/components/cards/cardStyles';
import { Facts, InRow } from '#/components/cards/Fact';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { constants } from '#/core/constants';

type Props = {
  title?: string | null;
  rightItem?: ReactNode;
  /** Usually `KeyValueRow`s; `FactBlock` holds what isn't one. */
  rows?: ReactNode;
  rightDetails?: ReactNode;
  bottomItem?: ReactNode;
  customHeader?: ReactNode;
  itemId?: any;
  itemName?: string | null;
  /** Without it the row takes no taps. */
  callBackHandler?: (type: 'didItemClicked', data: { id: any; name?: string | null }) => void;
  isFirst?: boolean;
  isLast?: boolean;
  isCard?: boolean;
  /** Offline, without details to open. */
  isUnavailable?: boolean;
  withoutMargin?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * A row of a list: a title with its status, the facts, and what stands beside and under them. It is low, so that
 * people see many at once.
 */
export function ListItem({
  title,
  rightItem,
  rows,
  rightDetails,
  bottomItem,
  customHeader,
  itemId,
  itemName = title,
  callBackHandler,
  isFirst = false,
  isLast = false,
  isCard = false,
  isUnavailable = false,
  withoutMargin,
  containerStyle,
  mainContainerStyle = { paddingHorizontal: 12, paddingVertical: 7 },
}: Props) {
  const { primary } = useAppTheme().colors;
  // Two quick taps open one page. The row may show another item by then.
  const report = useTap((data: { id: any; name?: string | null }) =>
    callBackHandler?.(constants.callBackType.didItemClicked, data),
  );
  const content = (
    <InRow value={callBackHandler ? 'cut' : 'whole'}>
      {customHeader}
      <View style={mainContainerStyle}>
        <View style={{ flexDirection: 'row' }}>
          <View style={{ flex: 1 }}>
            {(!!title || rightItem) && (
              // With larger letters what stands beside the title goes below it, else too little of the title is left.
              <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 }}>
                <Text
                  numberOfLines={callBackHandler && 1}
                  style={{
                    flexGrow: 1,
                    flexShrink: 1,
                    flexBasis: 90 * PixelRatio.getFontScale(),
                    fontSize: 16,
                    lineHeight: 24,
                    fontWeight: '700',
                    color: primary,
                  }}
                >
                  {title}
                </Text>
                {rightItem}
              </View>
            )}
            {!!rows && <Facts>{rows}</Facts>}
          </View>
          {rightDetails}
        </View>
        {bottomItem}
      </View>
    </InRow>
  );
  return (
    <>
      <View
        style={[
          {
            marginHorizontal: withoutMargin ? 0 : 10,
            overflow: 'hidden',
            backgroundColor: 'white',
            opacity: isUnavailable ? 0.5 : 1,
          },
          containerStyle,
          renderCardRadiusStyle(isFirst, isLast, isCard),
        ]}
      >
        {callBackHandler ? (
          <TouchableRipple
            role="link"
            disabled={isUnavailable}
            onPress={() => report({ id: itemId, name: itemName })}
          >
            {content}
          </TouchableRipple>
        ) : (
          content
        )}
      </View>
      {!isLast && !isCard && (
        <View style={{ height: 0.5, marginHorizontal: 10, backgroundColor: Colors.warmerGrey }} />
      )}
    </>
  );
}
