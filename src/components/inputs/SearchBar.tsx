import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { SearchBox } from './SearchBox';

const { didSearchSubmitted, didSearchTextChanged } = constants.callBackType;

type Props = {
  /** The text in the box. The owner keeps what "didSearchTextChanged" tells. */
  search: string;
  callBackHandler?: (type: 'didSearchTextChanged' | 'didSearchSubmitted', text: string) => void;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The search of dialogs and lists. Emptying it counts as a search for everything. */
export function SearchBar({
  search,
  callBackHandler,
  placeholder = strings.search.placeholder,
  style,
  containerStyle,
}: Props) {
  return (
    <View style={[{ width: '100%', paddingVertical: 10 }, containerStyle]}>
      <SearchBox
        value={search}
        placeholder={placeholder}
        onChangeText={(text) => {
          if (!text) callBackHandler?.(didSearchSubmitted, text);
          callBackHandler?.(didSearchTextChanged, text);
        }}
        onSubmitEditing={() => callBackHandler?.(didSearchSubmitted, search)}
        style={[{ margin: 0 }, style]}
      />
    </View>
  );
}
