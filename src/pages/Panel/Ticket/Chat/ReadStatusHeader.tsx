import { View } from 'react-native';
import { SearchBox } from '#/components/inputs/SearchBox';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { IssueMessage } from '../Issue';
import { rowStyle } from './ReceiptRow';
import { RecipientsBar } from './RecipientsBar';
import type { Receipt } from './receipts';

type Props = {
  message: IssueMessage;
  receipts: Receipt[];
  /** Those that the search has found. */
  shown: Receipt[];
  search: string;
  onSearch: (text: string) => void;
  placeholder: string;
  onSearchFocus: () => void;
};

/** How many have read a message, above the rows that say who. */
export function ReadStatusHeader({ shown, search, onSearch, placeholder, onSearchFocus, ...of }: Props) {
  return (
    <View>
      <View style={[rowStyle, { gap: 10 }]}>
        <View style={{ flex: 1 }}>
          <RecipientsBar big {...of} />
        </View>
        <Text style={{ color: Colors.gunPowder, fontSize: 18 }}>
          {shown.filter(({ isRead }) => isRead).length}/{shown.length}
        </Text>
      </View>
      <View onFocus={onSearchFocus}>
        <SearchBox value={search} onChangeText={onSearch} placeholder={placeholder} />
      </View>
    </View>
  );
}
