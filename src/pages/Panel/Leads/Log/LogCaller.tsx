import { useContext } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { dial } from '#/components/cards/dial';
import { InRow } from '#/components/cards/Fact';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { CallLogJson } from '../CallLog';

/** Who called or wrote. */
export function LogCaller({ log: { recordType, caller, callerCity } }: { log: CallLogJson }) {
  const isInRow = useContext(InRow);
  return (
    <View style={{ flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' }}>
      <Icon
        source={recordType === 'Text' ? 'message-text-outline' : 'phone-outline'}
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
      {!!callerCity && (
        <Text
          numberOfLines={isInRow ? 1 : undefined}
          style={{ flexShrink: 1, marginLeft: 5, color: Colors.label }}
        >
          {`(${callerCity})`}
        </Text>
      )}
    </View>
  );
}
