import { useState } from 'react';
import { View } from 'react-native';
import { MessageComposer } from '#/components/chat/MessageComposer';
import { Switch } from '#/components/switches/Switch';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { InquiryMessage } from '../InquiryService';

/** Where a message to colleagues, or to the lead contact too, is written. */
export function MessageInput({ send }: { send: (message: InquiryMessage) => Promise<unknown> }) {
  const [isNotifyTeam, setIsNotifyTeam] = useState(false);
  const texts = strings.inquiry.chat;
  return (
    <MessageComposer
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
