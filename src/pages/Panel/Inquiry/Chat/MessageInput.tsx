import { useState } from 'react';
import { View } from 'react-native';
import { MessageComposer } from '#/components/chat/MessageComposer';
import { Switch } from '#/components/switches/Switch';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { InquiryJson } from '../Inquiry';
import type { InquiryMessage } from '../InquiryService';

type Props = { inquiry: InquiryJson; send: (message: InquiryMessage) => Promise<unknown> };

/** Where a message to colleagues, or to the lead contact too, is written. */
export function MessageInput({ inquiry: { id, firstName, lastName }, send }: Props) {
  const [isNotifyTeam, setIsNotifyTeam] = useState(false);
  const texts = strings.inquiry.chat;
  return (
    <MessageComposer
      conversation={`Inquiries/${id}`}
      name={[firstName, lastName].filter(Boolean).join(' ')}
      employees={{ name: texts.employeesOnly, placeholder: texts.messageToEmployeePlaceholder }}
      everybody={{ name: texts.leadAndEmployees, placeholder: texts.messageToEmployeeAndLeadPlaceholder }}
      canWrite
      canUploadImage
      canUseTemplate
      isTextRequired
      send={({ text, employeesOnly, files }) =>
        send({
          messageContents: text,
          isNotifyLeadContact: !employeesOnly,
          isNotifyEmployee: isNotifyTeam,
          attachmentsTemporaryIds: files.map(({ remote }) => remote!.id),
        })
      }
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: 10,
          paddingHorizontal: 15,
          paddingBottom: 8,
        }}
      >
        <Switch value={isNotifyTeam} onValueChange={setIsNotifyTeam} label={texts.notifyTeam} />
        <Text>{texts.notifyTeam}</Text>
      </View>
    </MessageComposer>
  );
}
