import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { HeaderTitle } from '#/components/cards/HeaderTitle';
import { MultiSelectSectionListDialog } from '#/components/pickSeveral/MultiSelectSectionListDialog';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useSubmit } from '#/frame/useSubmit';
import { vendors } from '../expenseSlices';
import type { VendorBuilding } from '../Vendor';
import { VendorService } from '../VendorService';

type Props = { vendorId: number; buildings: VendorBuilding[] };

/** Where a vendor works. Buildings can be added, not taken away. */
export function AffiliatedBuildings({ vendorId, buildings }: Props) {
  const dispatch = useDispatch();
  const { submit } = useSubmit();
  const [isAdding, setIsAdding] = useState(false);
  const options = useAnswer(() => VendorService.getCreateOptions());
  const texts = strings.vendors.details;
  const shown = buildings.map(({ buildingId }) => buildingId);

  const add = (ids: number[]) => {
    setIsAdding(false);
    if (ids.every((id) => shown.includes(id))) return;
    submit(() => VendorService.addBuildings(vendorId, shown, ids), {
      success: texts.addedBuilding,
      onDone: () => dispatch(vendors.actions.reload()),
    });
  };

  return (
    <View style={{ marginHorizontal: 10, marginTop: 15, borderRadius: 5, backgroundColor: 'white' }}>
      <HeaderTitle
        title={texts.affiliatedBuildings}
        action={texts.add}
        onActionPress={() => setIsAdding(true)}
      />
      {buildings.map(({ buildingId, buildingName }, index) => (
        <Text
          key={buildingId ?? index}
          style={{
            marginHorizontal: 20,
            paddingVertical: 12,
            borderTopWidth: index ? 1 : 0,
            borderTopColor: Colors.MONO_4,
          }}
        >
          {buildingName}
        </Text>
      ))}
      <MultiSelectSectionListDialog
        visible={isAdding}
        title={texts.addBuilding}
        options={options.answer?.buildings ?? []}
        initialSelectedOptionsIds={shown}
        canRemoveInitial={false}
        canSelectAll
        onDismiss={() => setIsAdding(false)}
        onSubmit={add}
      />
    </View>
  );
}
