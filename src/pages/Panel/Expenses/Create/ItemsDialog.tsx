import type Big from 'big.js';
import { mapValues } from 'es-toolkit';
import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { AmountTotalRow } from '../AmountTotalRow';
import { sumOf, toMoney } from '../money';

type Missing<Item> = { [Field in keyof Item]?: boolean };
export type FieldErrors<Item> = { [Field in keyof Item]?: string | null };

type Props<Item> = {
  title: string;
  addTitle: string;
  items: Item[];
  makeItem: () => Item;
  amountOf: (item: Item) => Big;
  missingIn: (item: Item) => Missing<Item>;
  renderFields: (item: Item, change: (fields: Partial<Item>) => void, errors: FieldErrors<Item>) => ReactNode;
  onSubmit: (items: Item[]) => void;
  onDismiss: () => void;
};

/** Edits a copy of a list of amounts: only "Confirm" hands it over. It shows as long as it is mounted. */
export function ItemsDialog<Item extends { id: string }>({
  title,
  addTitle,
  makeItem,
  amountOf,
  missingIn,
  renderFields,
  onSubmit,
  onDismiss,
  ...given
}: Props<Item>) {
  const [items, setItems] = useState(() => (given.items.length ? given.items : [makeItem()]));
  const [isChecked, setIsChecked] = useState(false);
  const { lineItem, subTotal } = strings.billCreate;

  const errorsOf = (item: Item) =>
    (isChecked
      ? mapValues(missingIn(item) as Record<string, boolean>, (missing) =>
          missing ? strings.errors.fieldRequired : null,
        )
      : {}) as FieldErrors<Item>;

  const change = (id: string, fields: Partial<Item>) =>
    setItems((all) => all.map((item) => (item.id === id ? { ...item, ...fields } : item)));

  const confirm = () => {
    setIsChecked(true);
    if (items.some((item) => Object.values(missingIn(item)).some(Boolean))) return;
    onSubmit(items);
    onDismiss();
  };

  return (
    <FormModal visible renderTitle={() => <FormModal.Title>{title}</FormModal.Title>}>
      <FormModal.Content>
        <DashedBlueButton title={addTitle} onPress={() => setItems([...items, makeItem()])} />
        {items.map((item) => (
          <View
            key={item.id}
            style={{ marginVertical: 10, borderWidth: 1, borderColor: Colors.MONO_4, borderRadius: 5 }}
          >
            <View style={{ padding: 10 }}>
              {renderFields(item, (fields) => change(item.id, fields), errorsOf(item))}
            </View>
            <AmountTotalRow
              isBottom
              title={lineItem.amount}
              amount={toMoney(amountOf(item))}
              leftAction={
                <View style={{ alignItems: 'flex-start' }}>
                  <DialogButton onPress={() => setItems(items.filter(({ id }) => id !== item.id))}>
                    {lineItem.remove.trim()}
                  </DialogButton>
                </View>
              }
            />
          </View>
        ))}
        {!items.length && (
          <Text style={{ marginVertical: 30, textAlign: 'center', color: Colors.placeholder }}>
            {lineItem.addSomeItem}
          </Text>
        )}
        <AmountTotalRow title={subTotal} amount={toMoney(sumOf(items.map(amountOf)))} />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
        <DialogButton onPress={confirm}>{strings.select.confirm}</DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
