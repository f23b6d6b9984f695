import { useState } from 'react';
import { View } from 'react-native';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { generateId } from '#/core/generateId';
import { strings } from '#/core/texts/strings';
import { AmountTotalRow } from '../AmountTotalRow';
import { LineItemRow } from '../LineItemRow';
import { decimal, toMoney } from '../money';
import type { LineItem } from './billForm';
import { amountOfItem, subTotalOf } from './billMoney';
import { ItemsDialog } from './ItemsDialog';

type Props = { lineItems: LineItem[]; onConfirm: (lineItems: LineItem[]) => void };

/** What a bill is for, with the way to change it. */
export function LineItemsCard({ lineItems, onConfirm }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const texts = strings.billCreate.lineItem;
  return (
    <View>
      {isOpen && (
        <ItemsDialog<LineItem>
          title={texts.lineItemsTitle}
          addTitle={texts.add}
          items={lineItems}
          makeItem={() => ({ id: generateId(), itemName: '', quantity: '1', price: null })}
          amountOf={amountOfItem}
          missingIn={({ itemName, quantity, price }) => ({
            itemName: !itemName,
            quantity: decimal(quantity).eq(0),
            price: decimal(price).eq(0),
          })}
          renderFields={({ itemName, quantity, price }, change, errors) => (
            <>
              <FormModalRow
                withoutTitle
                type={RowType.String}
                placeholder={texts.item}
                value={itemName}
                onValueChange={(value) => change({ itemName: value })}
                error={errors.itemName}
              />
              <FormModalRow
                withoutTitle
                type={RowType.Number}
                placeholder={texts.quantity}
                value={quantity}
                onValueChange={(value) => change({ quantity: value })}
                error={errors.quantity}
              />
              <FormModalRow
                withoutTitle
                type={RowType.Money}
                placeholder={texts.price}
                value={price}
                onValueChange={(value) => change({ price: value })}
                error={errors.price}
              />
            </>
          )}
          onSubmit={onConfirm}
          onDismiss={() => setIsOpen(false)}
        />
      )}
      {lineItems.length ? (
        <>
          <PrimaryButton title={texts.edit} onPress={() => setIsOpen(true)} />
          {lineItems.map(({ id, itemName, quantity, price }) => (
            <LineItemRow key={id} lineItemName={itemName} quantity={quantity} price={price} />
          ))}
          <AmountTotalRow title={strings.billCreate.subTotal} amount={toMoney(subTotalOf(lineItems))} />
        </>
      ) : (
        <DashedBlueButton title={texts.add} onPress={() => setIsOpen(true)} />
      )}
    </View>
  );
}
