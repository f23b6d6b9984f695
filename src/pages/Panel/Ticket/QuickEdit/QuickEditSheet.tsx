import BottomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { BackHandler, Pressable, useWindowDimensions, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import type { TicketRow } from '../Ticket';
import { QuickEditForm } from './QuickEditForm';

const snapPoints = ['60%', '70%', '80%', '90%'];
/** How high the user last pulled the sheet: for the next ticket it opens there. */
let lastPoint = 0;

type Props = { ticket: TicketRow; onClose: () => void };

/** A sheet over the list to change a ticket without leaving it. The cards above the sheet still work. */
export function QuickEditSheet({ ticket, onClose }: Props) {
  const { height } = useWindowDimensions();
  const sheet = useRef<BottomSheet>(null);
  const [firstPoint] = useState(lastPoint);
  const [point, setPoint] = useState(lastPoint);
  const pressedAt = useRef(0);
  const close = () => sheet.current?.close();

  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      close();
      return true;
    });
    return () => listener.remove();
  }, []);

  return (
    <BottomSheet
      ref={sheet}
      index={firstPoint}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enablePanDownToClose
      onClose={onClose}
      onChange={(index) => {
        if (index < 0) return;
        lastPoint = index;
        setPoint(index);
      }}
      accessible={false}
      style={{ boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.2)' }}
      handleComponent={() => (
        <Pressable
          role="button"
          accessibilityLabel={strings.common.Close}
          onPressIn={({ nativeEvent }) => {
            pressedAt.current = nativeEvent.pageY;
          }}
          onPress={({ nativeEvent }) => {
            // A mouse that pulls the handle has clicked on it too.
            const isPull = Math.abs(nativeEvent.pageY - pressedAt.current) > 10;
            if (!isPull) close();
          }}
          style={{ height: 20, alignItems: 'center', justifyContent: 'center' }}
        >
          <View style={{ width: 40, height: 6, borderRadius: 3, backgroundColor: 'black' }} />
        </Pressable>
      )}
    >
      {/* The content is as high as the highest point: what is below the screen's edge can be scrolled up. */}
      <BottomSheetScrollView
        contentContainerStyle={{ paddingBottom: 40 + (snapPoints.length - 1 - point) * 0.1 * height }}
      >
        <QuickEditForm key={ticket.id} ticket={ticket} />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}
