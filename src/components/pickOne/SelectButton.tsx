import { useState } from 'react';
import { View } from 'react-native';
import { Button, Icon, TouchableRipple } from 'react-native-paper';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { useAppTheme } from '#/components/theme/theme';
import { PickerAndroid } from './PickerAndroid';
import { Select } from './Select';
import type { SelectOption } from './SelectOption';

type Props<Value> = {
  mode: 'select' | 'btn' | 'PrintIssueMemo' | 'createTicket' | 'action';
  options: SelectOption<Value>[];
  onValueChange: (value: Value) => void;
  /** Heads the choices. */
  title?: string;
  /** Explains the choices of a button. */
  message?: string;
  /** The text of the chosen option. */
  value?: string | null;
  placeholder?: string;
  disabled?: boolean;
  marginVertical?: number;
  btnTitle?: string;
  icon?: string;
  error?: string | null;
};

/** Picks one of a few values; `mode` chooses the look of what opens the choices. */
export function SelectButton<Value = any>({
  mode,
  options,
  onValueChange,
  title,
  message,
  value,
  placeholder,
  disabled,
  marginVertical,
  btnTitle = '',
  icon,
  error,
}: Props<Value>) {
  const { primary } = useAppTheme().colors;
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    if (options.length === 1 && mode !== 'action') onValueChange(options[0].value);
    else setIsOpen(true);
  };

  const look = () => {
    if (mode === 'select')
      return (
        <Select<any>
          forceValue
          autoSelect={false}
          title={title}
          value={value}
          placeholder={placeholder}
          options={options}
          onValueChange={onValueChange}
          disabled={disabled}
          marginTop={marginVertical ?? 0}
          marginVertical={marginVertical}
          open={isOpen}
          onOpen={open}
          onDismiss={() => setIsOpen(false)}
        />
      );
    if (mode === 'PrintIssueMemo')
      return (
        <OutlineButton
          title={btnTitle}
          titleColor={Colors.blue_2}
          borderColor={Colors.blue_2}
          onPress={open}
        />
      );
    if (mode === 'action')
      return (
        <TouchableRipple role="button" accessibilityLabel={title} onPress={open} style={{ padding: 10 }}>
          <Icon source="dots-vertical" size={20} color={primary} />
        </TouchableRipple>
      );
    const isCreate = mode === 'createTicket';
    return (
      <Button
        mode={isCreate ? 'contained' : 'outlined'}
        icon={isCreate ? 'plus' : icon}
        uppercase={false}
        theme={isCreate ? { roundness: 20 } : undefined}
        disabled={disabled}
        onPress={open}
        labelStyle={isCreate && { color: 'white', fontFamily: Fonts.MuktaMahee.Bold, letterSpacing: 0 }}
        style={[
          { elevation: 0 },
          isCreate ? { backgroundColor: Colors.mountainMeadowOne } : { borderColor: primary },
        ]}
      >
        {btnTitle}
      </Button>
    );
  };

  return (
    <View>
      {look()}
      {mode !== 'select' && (
        <PickerAndroid
          mode="options"
          visible={isOpen}
          title={title}
          message={message}
          options={options}
          onValueChange={onValueChange}
          onDismiss={() => setIsOpen(false)}
        />
      )}
      {error != null && <MyHelperText type="error">{error}</MyHelperText>}
    </View>
  );
}
