import { View } from 'react-native';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { LinkedTicket } from '#/pages/Panel/TimeTracking/LinkedTicket';
import type { Payor } from '../BillService';
import { usePickTicket } from '../usePickTicket';
import { SheetField } from './SheetField';
import type { BillFormState } from './useBillForm';

const payors: Payor[] = ['Owner', 'PropertyManagement'];
const toOptions = (list?: { id: number; name: string }[] | null) =>
  (list ?? []).map(({ id, name }) => ({ value: id, name }));

/** Who pays, for which ticket and for which place. */
export function BilledToCard({ bill, errors, change, buildings, place }: BillFormState) {
  const pickTicket = usePickTicket();
  const { billCreate, bills, teamTime } = strings;
  const { placeholder } = billCreate;
  const isOwner = bill.payor === 'Owner';
  const units = place.answer?.availableUnits;

  const linkTicket = () =>
    pickTicket({
      ticket: bill.ticket,
      buildingName: buildings.answer?.find(({ id }) => id === bill.buildingId)?.name,
      unitName: units?.find(({ id }) => id === bill.unitId)?.name,
      // A ticket brings its place along.
      onPick: (ticket) =>
        change(
          ticket
            ? {
                ticket,
                buildingId: ticket.locationBuildingId ?? null,
                unitId: ticket.locationUnitId ?? null,
              }
            : { ticket },
        ),
    });

  return (
    <GenericCard title={billCreate.billedTo}>
      <SegmentedControlTabWithIcon
        values={[bills.billToOptions.Owner, bills.billToOptions['Property Manager']]}
        selectedIndex={payors.indexOf(bill.payor)}
        onTabPress={(index) => change({ payor: payors[index] })}
      />
      <View style={{ marginTop: 15, marginBottom: 10 }}>
        {bill.ticket ? (
          <LinkedTicket ticket={bill.ticket} onChange={linkTicket} />
        ) : (
          <>
            <Text style={{ color: Colors.label }}>{billCreate.linkTicket}</Text>
            <DashedBlueButton title={teamTime.timeEntryCreate.linkToATicket} onPress={linkTicket} />
          </>
        )}
      </View>
      <SheetField
        isRequired={isOwner}
        placeholder={isOwner ? placeholder.building : placeholder.buildingOptional}
        options={toOptions(buildings.answer)}
        loading={buildings.isLoading}
        value={bill.buildingId}
        onValueChange={(id) => change({ buildingId: id || null, unitId: null })}
        disabled={!!bill.buildingId && !!bill.ticket?.locationBuildingId}
        error={errors.buildingId ?? buildings.error}
      />
      {bill.isCondo && (
        <View style={{ marginBottom: 15, gap: 8 }}>
          <Text>{billCreate.whoIsPayingTo}</Text>
          <SegmentedControlTabWithIcon
            values={[
              bills.payorSubTypeOptions['Condo association'],
              bills.payorSubTypeOptions['Condo owner'],
            ]}
            selectedIndex={Number(bill.isCondoOwner)}
            onTabPress={(index) => change({ isCondoOwner: !!index })}
          />
        </View>
      )}
      <SheetField
        isRequired={bill.isCondoOwner}
        placeholder={bill.isCondoOwner ? placeholder.space : placeholder.spaceOptional}
        options={toOptions(units)}
        loading={place.isLoading}
        value={bill.unitId}
        onValueChange={(id) => change({ unitId: id || null })}
        disabled={!!bill.unitId && !!bill.ticket?.locationUnitId}
        error={errors.unitId ?? place.error}
      />
    </GenericCard>
  );
}
