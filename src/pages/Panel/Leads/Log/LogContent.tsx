import { useContext } from 'react';
import { View } from 'react-native';
import { factText, InRow } from '#/components/cards/Fact';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { CallLogJson } from '../CallLog';
import { AudioPlayer } from './AudioPlayer';

/** What was said or written. */
export function LogContent({ log: { recordType, recordUrl, messageText } }: { log: CallLogJson }) {
  const isInRow = useContext(InRow);
  if (recordUrl) return <AudioPlayer recordingUrl={recordUrl} />;
  if (recordType !== 'Text' || !messageText) return null;
  if (isInRow)
    return (
      <Text
        numberOfLines={1}
        style={[factText, { paddingHorizontal: 6, borderRadius: 4, backgroundColor: Colors.MONO_4 }]}
      >
        {messageText}
      </Text>
    );
  return (
    <View style={{ marginBottom: 10 }}>
      <View
        style={{
          width: 0,
          marginLeft: 10,
          borderWidth: 6,
          borderTopWidth: 0,
          borderColor: 'transparent',
          borderBottomColor: Colors.MONO_4,
        }}
      />
      <View
        style={{ paddingHorizontal: 10, paddingVertical: 8, borderRadius: 5, backgroundColor: Colors.MONO_4 }}
      >
        <Text>{messageText}</Text>
      </View>
    </View>
  );
}
