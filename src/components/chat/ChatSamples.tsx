import { View } from 'react-native';
import { Sample } from '#/components/Sample';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { Avatar } from './Avatar';
import { MessageBubble } from './MessageBubble';
import { MessageComposer } from './MessageComposer';

export default function ChatSamples() {
  return (
    <>
      <Sample name="Avatar" when="Who wrote a message; a touch tells more.">
        <Avatar name="Zoé Tremblay" backgroundColor={Colors.mountainMeadow}>
          {() => <Text style={{ padding: 16 }}>Zoé Tremblay</Text>}
        </Avatar>
      </Sample>
      <Sample
        name="MessageBubble"
        when="A message or an event: blue for employees only, green for both sides."
      >
        <View style={{ gap: 10 }}>
          <MessageBubble look="internal" text="<p>She has called <b>twice</b>.</p>" />
          <MessageBubble look="shared" isInMessage title="New inquiry" text="Is it still available?" />
        </View>
      </Sample>
      <Sample name="MessageComposer" when="Where a conversation is continued, with files and templates.">
        <MessageComposer
          conversation="sample"
          employees={{ name: 'Employees only', placeholder: 'Write to employees' }}
          everybody={{ name: 'Tenant & employees', placeholder: 'Write to the tenant too' }}
          canWrite
          canUploadImage
          send={async () => {}}
        />
      </Sample>
    </>
  );
}
