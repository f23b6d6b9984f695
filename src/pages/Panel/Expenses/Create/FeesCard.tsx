import type Big from 'big.js';
import { useState } from 'react';
import { View } from 'react-native';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { generateId } from '#/core/generateId';
import { strings } from '#/core/texts/strings';
import { AmountTotalRow } from '../AmountTotalRow';
import { decimal, sumOf, toMoney } from '../money';
import type { Fee } from './billForm';
import { amountOfFee } from './billMoney';
import { FeeFields } from './FeeFields';
import { ItemsDialog } from './ItemsDialog';

type Props = { fees: Fee[]; subTotal: Big; onConfirm: (fees: Fee[]) => void };

/** "-5", "10" or "2.5", but not "-" or "5.". */
const isNumber = (text: string | null) => /^-?\d+(\.\d+)?$/.test(text ?? '');

/** The fees and discounts of a bill, with the way to change them. */
export function FeesCard({ fees, subTotal, onConfirm }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const texts = strings.billCreate.addFeesAndDiscount;
  const { feesAndDiscounts } = strings.expensesBillDetails.details;
  const amountOf = (fee: Fee) => amountOfFee(fee, subTotal);
  return (
    <View>
      {isOpen && (
        <ItemsDialog<Fee>
          title={texts.title}
          addTitle={texts.add}
          items={fees}
          makeItem={() => ({
            id: generateId(),
            description: '',
            isPercentage: false,
            quantity: '1',
            price: null,
          })}
          amountOf={amountOf}
          missingIn={({ description, isPercentage, quantity, price }) => ({
            description: !description,
            quantity: !isPercentage && decimal(quantity).eq(0),
            price: !isNumber(price) || decimal(price).eq(0),
          })}
          renderFields={(fee, change, errors) => <FeeFields fee={fee} change={change} errors={errors} />}
          onSubmit={onConfirm}
          onDismiss={() => setIsOpen(false)}
        />
      )}
      {fees.length ? (
        <>
          <PrimaryButton title={texts.edit} onPress={() => setIsOpen(true)} />
          {fees.map((fee) => (
            <View key={fee.id} style={{ paddingVertical: 5 }}>
              <View style={{ flexDirection: 'row', gap: 10 }}>
                <Text style={{ flex: 1 }}>{fee.description}</Text>
                <Text>{toMoney(amountOf(fee))}</Text>
              </View>
              <Text style={{ color: Colors.MONO_2 }}>
                {fee.isPercentage
                  ? `${feesAndDiscounts.percentage} ${fee.price}%`
                  : `${feesAndDiscounts.amount} ${fee.quantity} x $${fee.price}`}
              </Text>
            </View>
          ))}
          <AmountTotalRow title={texts.addFeesAndDiscountTotal} amount={toMoney(sumOf(fees.map(amountOf)))} />
        </>
      ) : (
        <DashedBlueButton title={texts.add} onPress={() => setIsOpen(true)} />
      )}
    </View>
  );
}
