import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { MoneyInput } from '#/components/numbers/MoneyInput';
import { MultiGroupSingleSelectPicker } from '#/components/pickOne/MultiGroupSingleSelectPicker';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { AmountTotalRow } from '../AmountTotalRow';
import { toMoney, toRate } from '../money';
import { billTotals } from './billMoney';
import { FeesCard } from './FeesCard';
import { LineItemsCard } from './LineItemsCard';
import type { BillFormState } from './useBillForm';

/** What a bill comes to: its items, fees, discounts and taxes. */
export function AmountCard({ bill, errors, change, taxes }: BillFormState) {
  const texts = strings.billCreate;
  const totals = billTotals(bill);
  const choices = taxes.answer ?? [];
  const groups = [
    { title: texts.tax.taxGroup, data: choices.filter(({ groupId }) => groupId) },
    { title: texts.tax.singleTax, data: choices.filter(({ groupId }) => !groupId) },
  ].filter(({ data }) => data.length);

  const chooseTax = (id: number | string | null) => {
    if (id === bill.tax?.id) return;
    const tax = choices.find((choice) => choice.id === id) ?? null;
    change({ tax, isTaxOverwritten: false, taxAmounts: {} });
  };

  return (
    <GenericCard title={texts.amount}>
      <LineItemsCard lineItems={bill.lineItems} onConfirm={(lineItems) => change({ lineItems })} />
      {!!errors.lineItems && <MyHelperText type="error">{errors.lineItems}</MyHelperText>}
      {bill.payee !== 'Vendor' && (
        <SwitchRow
          label={texts.addFeesAndDiscount.title}
          value={bill.hasFees}
          onValueChange={(hasFees) => change({ hasFees, fees: [] })}
        />
      )}
      {bill.hasFees && (
        <FeesCard fees={bill.fees} subTotal={totals.subTotal} onConfirm={(fees) => change({ fees })} />
      )}
      <View style={{ marginVertical: 10 }}>
        <MultiGroupSingleSelectPicker
          title={texts.selectTax}
          placeholder={texts.selectTax}
          options={groups}
          selectedOptionId={bill.tax?.id}
          onSelectedOptionIdChange={chooseTax}
          error={taxes.error}
        />
      </View>
      {totals.taxes.map(({ id, name, rate, amount }) => (
        <View key={id} style={{ flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 5 }}>
          <Text style={{ flex: 1 }}>
            {name} ({toRate(rate, 3)})
          </Text>
          {bill.isTaxOverwritten ? (
            <View style={{ flex: 1 }}>
              <MoneyInput
                label={name}
                currency={constants.currency.cad}
                value={bill.taxAmounts[id]}
                onValueChange={(value) => change({ taxAmounts: { ...bill.taxAmounts, [id]: value } })}
              />
            </View>
          ) : (
            <Text>{totals.base.eq(0) ? 'XX.XX' : `$ ${amount.toFixed(3)}`}</Text>
          )}
        </View>
      ))}
      {bill.tax && (
        <SwitchRow
          label={texts.overwriteTax}
          value={bill.isTaxOverwritten}
          onValueChange={(isTaxOverwritten) => change({ isTaxOverwritten })}
        />
      )}
      <AmountTotalRow title={texts.totalAmount} amount={toMoney(totals.total)} />
    </GenericCard>
  );
}
