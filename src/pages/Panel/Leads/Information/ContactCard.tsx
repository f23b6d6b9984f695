import { useState } from 'react';
import { View } from 'react-native';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { Table } from '#/components/cards/Table';
import { Tag } from '#/components/labels/Tag';
import { SelectButton } from '#/components/pickOne/SelectButton';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { formatPhoneNumber } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useSubmit } from '#/frame/useSubmit';
import { showConfirm } from '#/platform/dialogs';
import type { ContactEmail, ContactPhone, LeadContactInformation } from '../LeadContact';
import { LeadContactService } from '../LeadContactService';
import { EmailModal } from './EmailModal';
import { MoveEmailModal } from './MoveEmailModal';
import { PhoneNumberModal } from './PhoneNumberModal';

type Props = { information: LeadContactInformation; leadContactId: number };

/** Null: a new one. */
type Open = { phone?: ContactPhone | null; email?: ContactEmail | null; moving?: ContactEmail };

/** The e-mail addresses and phone numbers of a lead contact. Each change is sent at once. */
export function ContactCard({ information, leadContactId }: Props) {
  const { submit } = useSubmit();
  const [open, setOpen] = useState<Open>({});
  const texts = strings.leadsContact;
  const { common } = strings;

  const send = (write: () => Promise<unknown>, success?: string) =>
    submit(write, { success, onDone: () => LeadContactService.refresh(leadContactId) });
  const remove = (question: string, write: () => Promise<unknown>) =>
    showConfirm('', question, () => send(write, common['successful-delete']));

  const emailActions = (email: ContactEmail) => {
    const { contactEmailId: id, isPrimary } = email;
    return [
      { name: common.edit, value: () => setOpen({ email }) },
      ...(isPrimary
        ? []
        : [
            {
              name: texts.makePrimary,
              value: () => send(() => LeadContactService.markEmailPrimary(leadContactId, id)),
            },
            { name: texts.changeLeadContact, value: () => setOpen({ moving: email }) },
            {
              name: common.delete,
              value: () =>
                remove(texts.removeEmailWarning, () => LeadContactService.deleteEmail(leadContactId, id)),
            },
          ]),
    ];
  };
  const phoneActions = (phone: ContactPhone) => [
    { name: common.edit, value: () => setOpen({ phone }) },
    {
      name: common.delete,
      value: () =>
        remove(texts.removePhoneNumberWarning, () =>
          LeadContactService.deletePhone(leadContactId, phone.contactPhoneNumberId),
        ),
    },
  ];
  const action = (options: { name: string; value: () => void }[]) => ({
    render: () => (
      <SelectButton<() => void>
        mode="action"
        title={common.Action}
        options={options}
        onValueChange={(run) => run()}
      />
    ),
  });
  const addButton = (title: string, onPress: () => void) => (
    <OutlineButton
      title={title}
      titleColor={Colors.governorBay}
      borderColor={Colors.governorBay}
      onPress={onPress}
    />
  );

  const close = () => setOpen({});
  const dialog = { leadContactId, onDismiss: close };
  return (
    <GenericCard title={texts.contact}>
      {addButton(texts.addNewEmail, () => setOpen({ email: null }))}
      <Table
        headers={[
          { name: common.emailNickName, width: '30%' },
          { name: common.email, width: '47%' },
          { name: common.Action, width: '23%' },
        ]}
        data={(information.leadContactEmailAddresses ?? []).map((email) => ({
          name: { value: email.nickName },
          address: {
            render: () => (
              <View style={{ padding: 10 }}>
                <Text style={{ fontSize: 14 }}>{email.contactEmailAddress}</Text>
                {email.isPrimary && (
                  <Tag text={common.Primary} textColor="white" backgroundColor={Colors.governorBay} />
                )}
              </View>
            ),
          },
          action: action(emailActions(email)),
        }))}
      />
      {addButton(common.addNewNumber, () => setOpen({ phone: null }))}
      <Table
        headers={[
          { name: common.numberType, width: '30%' },
          { name: common.Number, width: '47%' },
          { name: common.Action, width: '23%' },
        ]}
        data={(information.leadContactPhoneNumbers ?? []).map((phone) => ({
          type: { value: phone.phoneNumberType === 'Custom' ? phone.nickName : phone.phoneNumberType },
          number: { value: formatPhoneNumber(phone.phoneNumber ?? '') },
          action: action(phoneActions(phone)),
        }))}
      />
      {open.email !== undefined && <EmailModal {...dialog} email={open.email} />}
      {open.phone !== undefined && (
        <PhoneNumberModal {...dialog} phone={open.phone} types={information.phoneNumberTypeOptions ?? []} />
      )}
      {open.moving && <MoveEmailModal {...dialog} email={open.moving} />}
    </GenericCard>
  );
}
