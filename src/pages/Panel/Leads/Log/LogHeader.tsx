import { useContext } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { dial } from '#/components/cards/dial';
import { factText, InRow } from '#/components/cards/Fact';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { CallLogJson } from '../CallLog';
import { AudioPlayer } from './AudioPlayer';

/** Who called or wrote, and what was said. */
export function LogHeader({ log }: { log: CallLogJson }) {
  const isInRow = useContext(InRow);
  const { recordType, caller, callerCity, recordUrl, messageText } = log;
  const isText = recordType === 'Text';
  return (
    <>
      <View style={{ flexDirection: 'row', alignItems: 'center', marginBottom: isInRow ? 0 : 10 }}>
        <Icon
          source={isText ? 'message-text-outline' : 'phone-outline'}
          size={isInRow ? 18 : 24}
          color={Colors.MONO_2}
        />
        {!!caller && (
          <Text
            role="link"
            onPress={() => dial(caller)}
            style={{
              marginLeft: 10,
              fontSize: isInRow ? 16 : 18,
              fontWeight: '700',
              color: Colors.governorBay,
            }}
          >
            {caller}
          </Text>
        )}
        {!!callerCity && <Text style={{ color: Colors.label }}>{` (${callerCity})`}</Text>}
      </View>
      {!!recordUrl && <AudioPlayer recordingUrl={recordUrl} />}
      {isText && !!messageText && isInRow && (
        <Text
          numberOfLines={1}
          style={[factText, { paddingHorizontal: 6, borderRadius: 4, backgroundColor: Colors.MONO_4 }]}
        >
          {messageText}
        </Text>
      )}
      {isText && !!messageText && !isInRow && (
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
            style={{
              paddingHorizontal: 10,
              paddingVertical: 8,
              borderRadius: 5,
              backgroundColor: Colors.MONO_4,
            }}
          >
            <Text>{messageText}</Text>
          </View>
        </View>
      )}
    </>
  );
}
