import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { useFieldName } from '#/components/forms/Field';
import type { FieldRequirement } from '#/components/forms/FieldRequirement';
import { pickerRowStyles } from '#/components/forms/pickerRowStyles';
import { useFieldFrame } from '#/components/forms/useFieldFrame';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { LoadingIndicator } from '#/components/loading/LoadingIndicator';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { byItself } from '#/frame/useForm';
import { PickerAndroid } from './PickerAndroid';
import type { SelectOption } from './SelectOption';

type Props<Value> = {
  /** The field shows once it has them. */
  options?: SelectOption<Value>[] | null;
  value?: Value | null;
  onValueChange: (value: Value) => void;
  /** Heads the picker. */
  title?: string;
  placeholder?: string;
  /** Stands before the chosen name, as in "Sort by: Date". */
  prefixName?: string;
  /** `value` is the text to show, whatever the options are. */
  forceValue?: boolean;
  disabled?: boolean;
  loading?: boolean;
  error?: string | null;
  submitted?: boolean;
  requirements?: FieldRequirement<Value | null | undefined>;
  /** Chooses an only option by itself. */
  autoSelect?: boolean;
  /** With it the caller opens and closes the picker. */
  open?: boolean;
  onOpen?: () => void;
  onDismiss?: () => void;
  /** Shows the options in a sheet. */
  useModal?: boolean;
  marginTop?: number;
  marginVertical?: number;
  height?: number;
};

/** A field to choose one of some options. */
export function Select<Value = any>({
  options,
  value,
  onValueChange,
  title,
  placeholder = '',
  prefixName = '',
  forceValue,
  disabled,
  loading,
  error,
  submitted,
  requirements,
  autoSelect = true,
  open,
  onOpen,
  onDismiss,
  useModal,
  marginTop = 20,
  marginVertical,
  height,
}: Props<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  const name = forceValue ? (value as string) : options?.find((option) => option.value === value)?.name;
  const isLocked = disabled || loading;
  const isWrong = error != null || (submitted && requirements?.isValid(value) === false);
  const field = useFieldName(title, placeholder, !!name);
  const { color, frame } = useFieldFrame(isLocked, isWrong);

  // After every drawing: while several fields choose at once, the form may keep only one of the choices.
  useEffect(() => {
    if (autoSelect && value == null && options?.length === 1) byItself(() => onValueChange(options[0].value));
  });

  if (!options) return null;

  const text = name ? prefixName + name : placeholder;

  return (
    <View style={{ marginTop, marginBottom: marginVertical || 10 }}>
      <PickerAndroid
        mode="options"
        visible={open ?? isOpen}
        title={title}
        options={options}
        selectedValue={value}
        onValueChange={onValueChange}
        onDismiss={() => (open === undefined ? setIsOpen(false) : onDismiss?.())}
        useModal={useModal}
      />
      <TouchableRipple
        role="button"
        accessibilityLabel={[field.name, text].filter(Boolean).join(': ')}
        rippleColor={Colors.blueHaze}
        disabled={isLocked}
        onPress={() => (open === undefined ? setIsOpen(true) : onOpen?.())}
        style={[frame, { height: height || 40 }]}
      >
        <View style={pickerRowStyles.row}>
          {field.caption}
          <Text
            numberOfLines={1}
            style={name && !disabled ? pickerRowStyles.text : pickerRowStyles.placeholder}
          >
            {text}
          </Text>
          {loading && (
            <LoadingIndicator
              style={{ flexGrow: 0, flexBasis: 'auto', marginLeft: 'auto', marginRight: 10 }}
              loadingStyle={{ paddingTop: 0 }}
            />
          )}
          {!isLocked && (
            <View style={pickerRowStyles.icon}>
              <Icon source="menu-down" size={24} color={color} />
            </View>
          )}
        </View>
      </TouchableRipple>
      {isWrong && <MyHelperText type="error">{error || requirements?.errorMessage}</MyHelperText>}
    </View>
  );
}
