import type { ComponentProps, ReactNode, Ref } from 'react';
import { Suspense } from 'react';
import type { TextInputInstance } from 'react-native';
import { View } from 'react-native';
import { DatePicker } from '#/components/dates/DatePicker';
import { MultilineInput } from '#/components/inputs/MultilineInput';
import { PhoneNumberInput } from '#/components/inputs/PhoneNumberInput';
import { MoneyInput } from '#/components/numbers/MoneyInput';
import { MoneyInputDollarSignSuffix } from '#/components/numbers/MoneyInputDollarSignSuffix';
import { MoneyInputWithDollarSign } from '#/components/numbers/MoneyInputWithDollarSign';
import { MoneyIntegerInput } from '#/components/numbers/MoneyIntegerInput';
import { NumberInputRow } from '#/components/numbers/NumberInputRow';
import { NumberIntInputRow } from '#/components/numbers/NumberIntInputRow';
import { PercentageInput } from '#/components/numbers/PercentageInput';
import { Select } from '#/components/pickOne/Select';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import { constants } from '#/core/constants';
import { Titled } from './Field';
import { getLeaseField } from './leaseField';

/** The kinds of form row. */
export const RowType = {
  Select: 'SELECT',
  Money: 'MONEY',
  Date: 'DATE',
  Note: 'NOTE',
  Lease: 'Lease',
  String: 'String',
  Email: 'Email',
  PhoneNumber: 'PHONE',
  Number: 'Number',
  NumberInt: 'NumberInt',
  Percentage: 'Percentage',
  MoneyWithDollar: 'MoneyWithDollar',
  MoneyInteger: 'MoneyInt',
  MoneyDollarSignSuffix: 'MoneyDollarSignSuffix',
} as const;

export type RowType = (typeof RowType)[keyof typeof RowType];

type ControlProps = {
  /** Of the kind that the control of the row takes. */
  value?: any;
  onValueChange: (value: any) => void;
  error?: string | null;
  placeholder?: string;
  disabled?: boolean;
  onBlur?: () => void;

  /** Of a select row. */
  options?: SelectOption[] | null;
  loading?: boolean;
  autoSelect?: boolean;

  /** Of a date row. */
  warning?: string | null;
  minDate?: ComponentProps<typeof DatePicker>['minDate'];
  maxDate?: ComponentProps<typeof DatePicker>['maxDate'];
  canClear?: boolean;
  onClear?: () => void;

  /** Of an e-mail row where users type their own address. */
  autoComplete?: ComponentProps<typeof MultilineInput>['autoComplete'];

  /** Of a text row for a code or another text that is mostly digits. */
  keyboardType?: ComponentProps<typeof MultilineInput>['keyboardType'];

  /** Of a text row: Enter was pressed. */
  onSubmitEditing?: () => void;

  /** Of a money row. */
  currencyText?: string;
  isAllowNegative?: boolean;
  setRef?: Ref<TextInputInstance>;
};

type Props = ControlProps & {
  type: RowType;
  title?: string;
  isRequired?: boolean;
  withoutTitle?: boolean;
};

const TextLine = ({ error, disabled, ...props }: ControlProps & ComponentProps<typeof MultilineInput>) => (
  <MultilineInput
    {...props}
    errorMessage={error}
    isEnabled={!disabled}
    isMultiline={false}
    style={{ marginTop: 0 }}
  />
);

/** The control of each kind of row. */
const controls: Record<RowType, (props: ControlProps & { label?: string }) => ReactNode> = {
  SELECT: ({ label, ...props }) => <Select {...props} title={label} marginTop={0} />,
  MONEY: ({ disabled, ...props }) => (
    <MoneyInput {...props} editable={!disabled} currency={constants.currency.cad} />
  ),
  MoneyWithDollar: ({ disabled, ...props }) => <MoneyInputWithDollarSign {...props} editable={!disabled} />,
  MoneyDollarSignSuffix: ({ disabled, currencyText = constants.currency.cad, ...props }) => (
    <MoneyInputDollarSignSuffix {...props} editable={!disabled} currency={currencyText} />
  ),
  MoneyInt: ({ disabled, ...props }) => (
    <MoneyIntegerInput {...props} disable={disabled} currency={constants.currency.cad} />
  ),
  Percentage: ({ disabled, isAllowNegative, ...props }) => (
    <PercentageInput {...props} editable={!disabled} />
  ),
  Number: (props) => <NumberInputRow {...props} />,
  NumberInt: (props) => <NumberIntInputRow {...props} />,
  PHONE: ({ error, ...props }) => <PhoneNumberInput {...props} errorMessage={error} />,
  DATE: (props) => <DatePicker {...props} />,
  NOTE: ({ error, disabled, ...props }) => (
    <MultilineInput {...props} errorMessage={error} isEnabled={!disabled} style={{ marginTop: 0 }} />
  ),
  String: (props) => <TextLine {...props} />,
  Email: ({ onValueChange, autoComplete = 'off', ...props }) => (
    <TextLine
      {...props}
      autoComplete={autoComplete}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      // Keyboards put a blank behind an address that they suggest.
      onValueChange={(text) => onValueChange(text.trim())}
    />
  ),
  Lease(props) {
    const LeaseField = getLeaseField();
    return (
      LeaseField && (
        <Suspense>
          <LeaseField {...props} />
        </Suspense>
      )
    );
  },
};

/** One labelled field of a form; `type` chooses its control. */
export function FormModalRow({ type, title, isRequired, withoutTitle, ...props }: Props) {
  const control = controls[type]?.({ ...props, label: title });
  return (
    // A select brings the space below it along.
    <View style={{ marginBottom: type === RowType.Select ? 0 : 10 }}>
      {withoutTitle ? control : <Titled {...{ title, isRequired }}>{control}</Titled>}
    </View>
  );
}
