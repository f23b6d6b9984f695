import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { RowType } from '#/components/forms/FormModalRow';
import { UntitledRow } from '#/components/forms/UntitledRow';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { CUSTOM_DAYS, projectsFor } from './billForm';
import { SheetField } from './SheetField';
import type { BillFormState } from './useBillForm';

const dueDateOptions = () => {
  const texts = strings.billCreate.dueDateOptions;
  return [
    { value: 0, name: texts.sameAsBillDate },
    { value: 10, name: texts.DaysAfterillingDate10 },
    { value: 15, name: texts.DaysAfterillingDate15 },
    { value: 30, name: texts.DaysAfterillingDate30 },
    { value: CUSTOM_DAYS, name: texts.custom },
  ];
};

/** The number of a bill, its project and its dates. */
export function BillDetailsCard({ bill, errors, change, options }: BillFormState) {
  const { billCreate, bills } = strings;
  const { placeholder } = billCreate;
  const projects = projectsFor(options.answer ?? {}, bill.buildingId);
  return (
    <GenericCard title={billCreate.billDetail}>
      <UntitledRow
        type={RowType.String}
        placeholder={placeholder.billNumer}
        value={bill.billNumber}
        onValueChange={(billNumber) => change({ billNumber })}
      />
      <SheetField
        placeholder={bills.create.project}
        options={projects.map(({ id, projectName }) => ({ value: id, name: projectName }))}
        value={bill.projectId}
        onValueChange={(id) => change({ projectId: id || null })}
      />
      <UntitledRow
        type={RowType.Date}
        title={placeholder.billingDate}
        placeholder={placeholder.billingDate}
        value={bill.billingDate}
        onValueChange={(billingDate) => change({ billingDate })}
        error={errors.billingDate}
      />
      <SwitchRow
        label={billCreate.dueDate}
        value={bill.hasDueDate}
        onValueChange={(hasDueDate) => change({ hasDueDate })}
      />
      {bill.hasDueDate && (
        <UntitledRow
          type={RowType.Select}
          title={placeholder.setDueDate}
          placeholder={placeholder.setDueDate}
          options={dueDateOptions()}
          value={bill.dueDays}
          onValueChange={(dueDays) => change({ dueDays })}
        />
      )}
      {bill.dueDays === CUSTOM_DAYS && (
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <View style={{ flex: 1 }}>
            <UntitledRow
              type={RowType.NumberInt}
              value={bill.customDays}
              onValueChange={(customDays) => change({ customDays })}
              error={errors.customDays}
            />
          </View>
          <Text style={{ flex: 1, marginTop: 10 }}>{billCreate.dueDateOptions.daysAfterBillingDate}</Text>
        </View>
      )}
    </GenericCard>
  );
}
