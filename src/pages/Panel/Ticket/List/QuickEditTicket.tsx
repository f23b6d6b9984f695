import BottomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { BackHandler, Pressable, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import type { TicketRow } from '../Ticket';
import { QuickEditForm } from './QuickEditForm';

const snapPoints = ['60%', '70%', '80%', '90%'];
/** How high the user last pulled the sheet: for the next ticket it opens there. */
let height = 0;

type Props = { ticket: TicketRow; onSaved?: () => void; onClose: () => void };

/** A sheet over the list to change a ticket without leaving it. The cards above the sheet still work. */
export function QuickEditTicket({ ticket, onSaved, onClose }: Props) {
  const sheet = useRef<BottomSheet>(null);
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
      index={height}
      snapPoints={snapPoints}
      onChange={(index) => {
        height = Math.max(0, index);
      }}
      enableDynamicSizing={false}
      enablePanDownToClose
      onClose={onClose}
      accessible={false}
      style={{ boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.2)' }}
      handleComponent={() => (
        <Pressable
          role="button"
          accessibilityLabel={strings.common.Close}
          onPress={close}
          style={{ height: 20, alignItems: 'center', justifyContent: 'center' }}
        >
          <View style={{ width: 40, height: 6, borderRadius: 3, backgroundColor: 'black' }} />
        </Pressable>
      )}
    >
      <BottomSheetScrollView>
        <QuickEditForm key={ticket.id} ticket={ticket} onSaved={onSaved} />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}
