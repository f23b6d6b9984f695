import type { ReactNode } from 'react';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { SwipeRow } from '#/platform/SwipeRow';

type Props = {
  onEdit: () => void;
  enabled: boolean;
  /** The item that the row shows: a list draws another one in the same row, which starts closed. */
  itemId: number;
  children: ReactNode;
};

/** Of the button. */
const width = 80;

/** A row with the button "Edit" under it, which a swipe to either side uncovers. */
export function SwipeToEdit({ onEdit, enabled, itemId, children }: Props) {
  const row = useRef<SwipeableMethods>(null);
  useEffect(() => {
    row.current?.reset();
    // That alone leaves the first tap to close the row, which stands closed already.
    row.current?.close();
  }, [itemId]);

  // Both lie under the row all the time, each up to its middle: a row can be pulled further than it stays open.
  const editButton = (side: 'left' | 'right') => () => (
    <>
      <View style={{ width }} />
      <TouchableRipple
        role="button"
        accessibilityLabel={strings.common.Edit}
        onPress={() => {
          onEdit();
          row.current?.close();
        }}
        style={[
          StyleSheet.absoluteFill,
          { justifyContent: 'center', backgroundColor: Colors.MONO_3 },
          side === 'left'
            ? { right: '50%', alignItems: 'flex-start' }
            : { left: '50%', alignItems: 'flex-end' },
        ]}
      >
        <View style={{ width, alignItems: 'center' }}>
          <Icon source="pencil-outline" size={22} color={Colors.MONO_1} />
          <Text style={{ fontSize: 18, color: Colors.MONO_1 }}>{strings.common.Edit}</Text>
        </View>
      </TouchableRipple>
    </>
  );

  return (
    <SwipeRow
      ref={row}
      enabled={enabled}
      renderLeftActions={enabled ? editButton('left') : undefined}
      renderRightActions={enabled ? editButton('right') : undefined}
      overshootFriction={8}
      containerStyle={{ marginHorizontal: 10, borderRadius: 5 }}
    >
      {children}
    </SwipeRow>
  );
}
