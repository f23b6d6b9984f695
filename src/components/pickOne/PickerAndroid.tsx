import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { StringInput } from '#/components/inputs/StringInput';
import { NumberInput } from '#/components/numbers/NumberInput';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { ModalPicker } from './ModalPicker';
import { OptionList } from './OptionList';
import type { SelectOption } from './SelectOption';

type Props<Data> = {
  /** Pick one of the `options`, or type a number or a text. */
  mode: 'options' | 'number' | 'string';
  visible: boolean;
  title?: string;
  /** Explains the choices. */
  message?: string;
  options?: SelectOption[];
  selectedValue?: any;
  onValueChange: (value: any, data: Data) => void;
  onDismiss: () => void;
  /** Comes back with the value. */
  data?: Data;
  /** Leaves the picker open after a choice. */
  disableAutoDismiss?: boolean;
  /** Shows the options in a sheet. */
  useModal?: boolean;
};

/** Asks for one value. */
export function PickerAndroid<Data = undefined>({
  mode,
  visible,
  title,
  message,
  options,
  selectedValue,
  onValueChange,
  onDismiss,
  data,
  disableAutoDismiss,
  useModal,
}: Props<Data>) {
  const { height } = useWindowDimensions();
  const { primary } = useAppTheme().colors;
  const [typed, setTyped] = useState<string | null>();
  const value = typed === undefined ? selectedValue : typed;

  const choose = (choice: unknown) => {
    onValueChange(choice, data as Data);
    if (disableAutoDismiss) return;
    setTyped(undefined);
    onDismiss();
  };
  const cancel = () => {
    setTyped(undefined);
    onDismiss();
  };

  if (mode === 'options' && useModal)
    return (
      <ModalPicker
        isVisible={visible}
        title={title}
        data={options}
        selectedValue={selectedValue}
        onOptionPress={choose}
        onBackdropPress={onDismiss}
        onBackButtonPress={cancel}
      />
    );

  return (
    <Portal>
      <Dialog visible={visible} onDismiss={onDismiss}>
        {!!title && <Dialog.Title style={{ color: primary, marginHorizontal: 20 }}>{title}</Dialog.Title>}
        {!!message && (
          // Larger, it would push the choices off a small screen.
          <Text maxFontSizeMultiplier={1.3} style={{ marginHorizontal: 20, marginBottom: 15 }}>
            {message}
          </Text>
        )}
        {mode === 'options' && (
          <Dialog.ScrollArea style={{ maxHeight: height * 0.65, paddingHorizontal: 0 }}>
            <OptionList options={options} selectedValue={selectedValue} onPress={choose} />
          </Dialog.ScrollArea>
        )}
        {mode === 'number' && <NumberInput value={value} onChangeText={setTyped} label={title} />}
        {mode === 'string' && <StringInput value={value} onChangeText={setTyped} label={title} />}
        <Dialog.Actions>
          <DialogButton onPress={cancel}>{strings.select.cancel}</DialogButton>
          {(mode === 'number' || mode === 'string') && (
            <DialogButton disabled={!value} onPress={() => choose(value)}>
              {strings.select.confirm}
            </DialogButton>
          )}
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
