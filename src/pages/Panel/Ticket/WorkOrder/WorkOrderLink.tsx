import { TouchableOpacity, View } from 'react-native';
import { cardStyles } from '#/components/cards/cardStyles';
import { GroupedHeader } from '#/components/cards/GroupedHeader';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { openURL } from '#/platform/links';
import type { Issue } from '../Issue';

/** The ticket's order to the outside work-order service, or the way to place one. */
export function WorkOrderLink({ ticket }: { ticket: Issue }) {
  const { suitespotWorkOrder: order, id, description, createdOn, createdBy } = ticket;
  const { suitespotWorkOrder, workOrder, createNew } = strings.ticketDetail.suitespot;
  const open = () =>
    order?.workOrderUrl
      ? openURL(order.workOrderUrl)
      : NavigationManager.panel.push('CreateSuitespotWorkOrder', {
          ticketInfo: { ticketId: id, ticketDescription: description, createdOn, createdBy },
        });
  return (
    <View style={{ marginTop: 15 }}>
      <GroupedHeader title={suitespotWorkOrder} />
      <KeyValueRow
        title={workOrder}
        viewValue={
          <TouchableOpacity accessibilityRole="link" onPress={open}>
            <Text style={[cardStyles.value, { color: Colors.governorBay }]}>
              {order ? order.jobNumber : createNew}
            </Text>
          </TouchableOpacity>
        }
      />
    </View>
  );
}
