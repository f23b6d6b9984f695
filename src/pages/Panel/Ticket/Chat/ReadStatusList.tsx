import { orderBy } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { SearchBox } from '#/components/pickers/SearchBox';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs, readDate } from '#/core/dates';
import { formatDuration } from '#/core/formats';
import { matches } from '#/core/text';
import { strings } from '#/core/texts/strings';
import type { IssueMessage } from '../Issue';
import { RecipientsBar } from './RecipientsBar';
import type { Receipt } from './receipts';

type Props = { message: IssueMessage; receipts: Receipt[]; placeholder: string; onSearchFocus: () => void };

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 58,
  paddingHorizontal: 15,
} as const;

/** Who has read a message, the first reader first, and who has not yet. */
export function ReadStatusList({ message, receipts, placeholder, onSearchFocus }: Props) {
  const [search, setSearch] = useState('');
  const found = receipts.filter(({ userName }) => matches(search, userName ?? ''));
  const shown = orderBy(found, [({ readDate }) => (readDate ? Date.parse(readDate) : Infinity)], ['asc']);
  const read = shown.filter(({ isRead }) => isRead).length;

  return (
    <View>
      <View style={[row, { gap: 10 }]}>
        <View style={{ flex: 1 }}>
          <RecipientsBar big message={message} receipts={receipts} />
        </View>
        <Text style={{ color: Colors.gunPowder, fontSize: 18 }}>
          {read}/{shown.length}
        </Text>
      </View>
      <View onFocus={onSearchFocus}>
        <SearchBox value={search} onChangeText={setSearch} placeholder={placeholder} />
      </View>
      {shown.map(({ userId, userName, isRead, readDate: date }) => (
        <View key={userId} style={[row, { borderTopWidth: 1, borderColor: Colors.MONO_4 }]}>
          <Text style={{ flex: 1, color: Colors.MONO_2 }}>{userName}</Text>
          <Icon source={isRead ? 'eye-outline' : 'eye-off-outline'} size={16} color={Colors.MONO_2} />
          <Text style={{ marginLeft: 8, color: Colors.MONO_2 }}>
            {isRead
              ? formatDuration(dayjs.duration(dayjs().diff(readDate(date))))
              : strings.messages.notSeenYet}
          </Text>
        </View>
      ))}
    </View>
  );
}
