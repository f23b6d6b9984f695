import { useState } from 'react';
import { View } from 'react-native';
import { Icon, Menu, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

type Props = { data: string[]; onSelect: (item: string, index: number) => void };

/** A small button that drops a list of texts. It starts with the first. */
export function SelectDropdownComponent({ data, onSelect }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState(data[0]);

  const button = (
    <TouchableRipple
      role="button"
      accessibilityLabel={chosen}
      aria-expanded={isOpen}
      borderless
      onPress={() => setIsOpen(true)}
      style={{
        width: 90,
        height: 36,
        justifyContent: 'center',
        paddingLeft: 12,
        paddingRight: 4,
        borderWidth: 1,
        borderColor: Colors.MONO_2,
        borderRadius: 18,
        backgroundColor: 'white',
      }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Text numberOfLines={1} style={{ flex: 1, color: Colors.MONO_2 }}>
          {chosen}
        </Text>
        <Icon source="menu-down" size={22} color={Colors.MONO_2} />
      </View>
    </TouchableRipple>
  );

  // A closed menu would take the focus as it appears, and a browser then scrolls to it.
  if (!isOpen) return button;
  return (
    <Menu
      visible
      onDismiss={() => setIsOpen(false)}
      anchorPosition="bottom"
      // Android has counted it already.
      statusBarHeight={0}
      contentStyle={{ backgroundColor: 'white' }}
      anchor={button}
    >
      {data.map((item, index) => (
        <Menu.Item
          key={item}
          title={item}
          titleStyle={{ fontSize: 16 }}
          style={{ height: 35 }}
          onPress={() => {
            setIsOpen(false);
            setChosen(item);
            onSelect(item, index);
          }}
        />
      ))}
    </Menu>
  );
}
