import type { ComponentProps, ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Titled } from '#/components/forms/Field';
import type { FieldRequirement } from '#/components/forms/FieldRequirement';
import { byItself } from '#/frame/useForm';
import { PickerField } from './PickerField';
import type { SelectOption } from './SelectOption';
import { flattenOptions, SingleSelectBottomModalPicker } from './SingleSelectBottomModalPicker';

type PickerProps = Pick<
  ComponentProps<typeof SingleSelectBottomModalPicker>,
  | 'options'
  | 'isSectionList'
  | 'isAutoClose'
  | 'onChangeConfirmText'
  | 'modalLeftTitle'
  | 'isUseCloseIcon'
  | 'onCreateOption'
  | 'createOptionButtonTitle'
  | 'optionSuffixView'
  | 'itemName'
  | 'isRequired'
>;

type Props = PickerProps & {
  /** What is chosen can be taken back, although something is required in the end. */
  allowUnSelect?: boolean;
  value?: unknown;
  onValueChange: (value: any, name: string) => void;
  /** Shows in place of the name that `value` has among the options. */
  selectedName?: string | null;
  title?: string;
  placeholder?: string;
  /** Stands before the chosen name. */
  prefixName?: string;
  /** Stands in place of the chosen name. */
  selectedItemRender?: ReactNode;
  disabled?: boolean;
  loading?: boolean;
  error?: string | null;
  submitted?: boolean;
  requirements?: Partial<FieldRequirement>;
  /** Chooses an only option by itself. */
  autoSelect?: boolean;
  /** Shows and checks the two that follow in place of `value`. */
  usingForceSetValue?: boolean;
  forceSetValue?: unknown;
  forceSetValueName?: string | null;
  /** With it the caller opens and closes the sheet. */
  open?: boolean | null;
  onOpen?: () => void;
  onDismiss?: () => void;
  marginVertical?: number;
  height?: number;
};

/** A field to choose one option from a sheet. */
export function BottomModalSelect({
  value,
  onValueChange,
  selectedName,
  title,
  isRequired,
  allowUnSelect,
  placeholder,
  prefixName = '',
  selectedItemRender,
  disabled,
  loading,
  error,
  submitted,
  requirements = {},
  autoSelect,
  usingForceSetValue,
  forceSetValue,
  forceSetValueName,
  open,
  onOpen,
  onDismiss,
  marginVertical,
  height,
  options,
  isSectionList,
  onCreateOption,
  ...picker
}: Props) {
  const [pickerVisible, setPickerVisible] = useState(false);

  // After every drawing, so that the only option is chosen again when the form empties the field.
  useEffect(() => {
    if (autoSelect && value == null && !isSectionList && options?.length === 1) {
      const [only] = options as SelectOption[];
      byItself(() => onValueChange(only.value, only.name));
    }
  });

  if (!options) return null;

  const shownValue = usingForceSetValue ? forceSetValue : value;
  const chosen = flattenOptions(options, isSectionList).find((option) => option.value === shownValue);
  const name = usingForceSetValue ? forceSetValueName : selectedName || chosen?.name;
  const isWrong = error != null || (submitted && requirements.isValid?.(shownValue) === false);
  const margin = marginVertical || 10;

  const openPicker = () => (open == null ? setPickerVisible(true) : onOpen?.());
  const closePicker = () => (open == null ? setPickerVisible(false) : onDismiss?.());

  const field = (
    <PickerField
      label={title}
      text={name ? prefixName + name : ''}
      placeholder={placeholder}
      suffix={chosen?.suffix}
      disabled={disabled || loading}
      isPale={disabled}
      loading={loading}
      error={isWrong ? error || requirements.errorMessage : null}
      onPress={openPicker}
      style={{ height: height || 40 }}
    >
      {selectedItemRender && <View style={{ flex: 1, marginLeft: 10 }}>{selectedItemRender}</View>}
    </PickerField>
  );

  return (
    <View style={{ marginVertical: margin }}>
      {title ? <Titled {...{ title, isRequired }}>{field}</Titled> : field}
      <SingleSelectBottomModalPicker
        {...picker}
        isRequired={isRequired && !allowUnSelect}
        isVisible={open ?? pickerVisible}
        options={options}
        isSectionList={isSectionList}
        selectedKey={value}
        // Fields that depend on this one keep their values.
        onDone={(key, chosenName) => key !== value && onValueChange(key, chosenName)}
        onCancel={closePicker}
        onCreateOption={
          onCreateOption &&
          (() => {
            onCreateOption();
            closePicker();
          })
        }
      />
    </View>
  );
}
