import { View } from 'react-native';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { useTap } from '#/components/buttons/useTap';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { Issue } from '#/pages/Panel/Ticket/Issue';
import type { TicketRow } from '#/pages/Panel/Ticket/Ticket';

/** What a new bill begins with. */
export interface BillStart {
  vendorId?: number;
  linkedTicket?: Partial<TicketRow> | Issue;
}

export function CreateBillButton({ start }: { start?: BillStart }) {
  const open = useTap(() => NavigationManager.panel.push('BillCreate', start));
  return (
    <View style={{ paddingHorizontal: 10 }}>
      <DashedBlueButton title={strings.bills.create.createTitle} onPress={open} />
    </View>
  );
}
