import { useState } from 'react';
import { View } from 'react-native';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { HtmlText } from '#/components/richText/HtmlText';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import type { ContactEmail } from '../LeadContact';
import { LeadContactService, nameOfLead } from '../LeadContactService';
import { EntryModal } from './EntryModal';

type Props = { leadContactId: number; onDismiss: () => void; email: ContactEmail };

/** Gives an e-mail address, with the inquiries that came from it, to another lead contact. */
export function MoveEmailModal({ leadContactId, onDismiss, email }: Props) {
  const { answer, error } = useAnswer(LeadContactService.fetchLeadContacts);
  const [newId, setNewId] = useState<number | null>(null);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const { movingTitle, movingEmailInformation, confirmMoving } = strings.leadsContact.information;
  const { lead } = strings.showing;
  return (
    <EntryModal
      title={movingTitle}
      leadContactId={leadContactId}
      onDismiss={onDismiss}
      saveTitle={strings.common.Move}
      disabled={!isConfirmed || !newId}
      onSave={() => () => LeadContactService.moveEmail(leadContactId, email.contactEmailId, newId!)}
    >
      <BottomModalSelect
        isRequired
        title={lead}
        placeholder={lead}
        isUseCloseIcon
        isAutoClose
        options={(answer ?? [])
          .filter((contact) => contact.leadContactId !== leadContactId)
          .map((contact) => ({ value: contact.leadContactId, name: nameOfLead(contact) }))}
        value={newId}
        onValueChange={(id) => setNewId(id || null)}
        error={error}
      />
      <HtmlText>{movingEmailInformation}</HtmlText>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <CustomCheckbox
          value={isConfirmed}
          label={confirmMoving}
          onPress={() => setIsConfirmed(!isConfirmed)}
        />
        <Text style={{ flex: 1 }}>{confirmMoving}</Text>
      </View>
    </EntryModal>
  );
}
