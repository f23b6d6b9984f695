import { useState } from 'react';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { AmountRow } from '#/components/numbers/AmountRow';
import { Sample } from '#/components/Sample';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { FormModal } from './FormModal';
import { RowType } from './FormModalRow';

const reasons = ['Rent', 'Parking', 'Storage'].map((name) => ({ name, value: name }));

export default function FormSamples() {
  const [isOpen, setIsOpen] = useState(false);
  const [form, setForm] = useState<Record<string, any>>({});
  const [saved, setSaved] = useState('');
  const { addPayment, amount, lease } = strings.receivePayment;
  const { cancel, save, date, notes, Space } = strings.common;
  const row = (key: string, title: string) => ({
    title,
    placeholder: title,
    value: form[key],
    onValueChange: (value: unknown) => setForm((current) => ({ ...current, [key]: value })),
  });

  return (
    <>
      <Sample
        name="FormModal"
        when="A short form that belongs to the page below it; a longer one is a page with FormPage."
      >
        <SecondaryButton title={addPayment} onPress={() => setIsOpen(true)} />
        <Text>{saved}</Text>
      </Sample>
      <FormModal
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        renderTitle={() => <FormModal.Title>{addPayment}</FormModal.Title>}
      >
        <FormModal.Content>
          <FormModal.Row type={RowType.Select} isRequired options={reasons} {...row('space', Space)} />
          <AmountRow
            {...row('amount', amount)}
            onValueChange={(key, value) => setForm((current) => ({ ...current, [key]: value }))}
          />
          <FormModal.Row type={RowType.Lease} {...row('lease', lease)} value={form.lease?.name} />
          <FormModal.Row type={RowType.Date} isRequired {...row('date', date)} />
          <FormModal.Row type={RowType.Note} {...row('notes', notes)} />
        </FormModal.Content>
        <FormModal.Actions>
          <DialogButton onPress={() => setIsOpen(false)}>{cancel}</DialogButton>
          <DialogButton onPress={() => setSaved(JSON.stringify(form))}>{save}</DialogButton>
        </FormModal.Actions>
      </FormModal>
    </>
  );
}
