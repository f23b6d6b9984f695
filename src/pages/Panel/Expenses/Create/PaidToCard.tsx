import { useState } from 'react';
import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { MultiGroupSingleSelectPicker } from '#/components/pickOne/MultiGroupSingleSelectPicker';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Colors } from '#/components/theme/Colors';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import type { Payee } from '../BillService';
import { VendorService } from '../VendorService';
import { QuickVendorDialog } from './QuickVendorDialog';
import type { BillFormState } from './useBillForm';

const payees: Payee[] = ['Vendor', 'PropertyManagement', 'CondoAssociation'];

/** Who gets the money. The vendors that work in the building come first. */
export function PaidToCard({ bill, errors, change, options, place }: BillFormState) {
  const [created, setCreated] = useState<IdNameOption<number>[]>([]);
  const [isCreating, setIsCreating] = useState(false);
  const createOptions = useAnswer(() => VendorService.getCreateOptions());
  const { billCreate, bills, vendors } = strings;
  const {
    Vendor,
    'Property Manager': company,
    'Condo association': association,
  } = bills.paidToOptionsWithCondoOptions;

  const known = [
    ...(options.answer?.availableVendors ?? []).map(({ id, vendorName }) => ({ id, name: vendorName })),
    ...created,
  ];
  const isLinked = ({ id }: IdNameOption<number>) => !!place.answer?.vendorsInBuilding?.includes(id);
  const groups = [
    { title: vendors.linkedVendor, data: known.filter(isLinked) },
    { title: vendors.otherVendor, data: known.filter((vendor) => !isLinked(vendor)) },
  ].filter(({ data }) => data.length);

  return (
    <GenericCard title={billCreate.paidTo}>
      <SegmentedControlTabWithIcon
        values={[Vendor, company, ...(bill.isCondoOwner ? [association] : [])]}
        selectedIndex={payees.indexOf(bill.payee)}
        // The company pays vendors only.
        onTabPress={(index) => bill.payor === 'Owner' && change({ payee: payees[index] })}
        withoutCheckIcon={bill.isCondoOwner}
        tabTextStyle={bill.payor === 'Owner' ? undefined : { color: Colors.MONO_2 }}
      />
      {bill.payee === 'Vendor' && (
        <View style={{ marginTop: 15 }}>
          <MultiGroupSingleSelectPicker
            title={billCreate.selectVendor}
            placeholder={billCreate.selectVendor}
            options={groups}
            selectedOptionId={bill.vendorId}
            onSelectedOptionIdChange={(id) => change({ vendorId: id || null })}
            createTitle={!!createOptions.answer && billCreate.createNewVendor}
            createFunction={() => setIsCreating(true)}
            error={errors.vendorId ?? options.error}
          />
        </View>
      )}
      {isCreating && (
        <QuickVendorDialog
          services={createOptions.answer?.services ?? []}
          onCreated={(vendor) => {
            setCreated([...created, vendor]);
            change({ vendorId: vendor.id });
          }}
          onDismiss={() => setIsCreating(false)}
        />
      )}
    </GenericCard>
  );
}
