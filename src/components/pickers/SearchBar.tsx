import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Searchbar } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';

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
      <Searchbar
        value={search}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        searchAccessibilityLabel={strings.search.search}
        clearAccessibilityLabel={strings.modal.clearAll}
        iconColor={Colors.MONO_3}
        onChangeText={(text) => {
          if (!text) callBackHandler?.(didSearchSubmitted, text);
          callBackHandler?.(didSearchTextChanged, text);
        }}
        onSubmitEditing={() => callBackHandler?.(didSearchSubmitted, search)}
        style={[{ elevation: 0 }, style]}
        inputStyle={{ fontSize: 16 }}
      />
    </View>
  );
}
