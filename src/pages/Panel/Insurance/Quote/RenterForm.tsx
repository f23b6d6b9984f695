import { View } from 'react-native';
import { ConfirmBtn } from '#/components/buttons/StepButtons';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { PhoneNumber } from '#/components/inputs/PhoneNumber';
import { PhoneRegex } from '#/core/constants';
import type { Dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import { useForm } from '#/frame/useForm';
import type { Renter } from './quoteData';

/** Who is to be insured. */
export function RenterForm({ renter, onConfirm }: { renter: Renter; onConfirm: (renter: Renter) => void }) {
  const form = useForm(renter, {
    firstName: required,
    lastName: required,
    phoneNumber: (phone) => !PhoneRegex.test(phone) && strings.errors.phoneNumber,
    dateOfBirth: required,
  });
  const texts = strings.insuranceQuote.quoteSteps;
  const name = (field: 'firstName' | 'lastName') => (
    <FormModalRow
      isRequired
      type={RowType.String}
      title={texts[field]}
      placeholder={texts[field]}
      {...form.field(field)}
    />
  );
  return (
    <View>
      {name('firstName')}
      {name('lastName')}
      <PhoneNumber
        isRequired
        withoutTitle={false}
        title={texts.phoneNumber}
        placeholder={texts.phoneNumber}
        value={form.values.phoneNumber}
        onChangeFormattedText={(phoneNumber) => form.change({ phoneNumber })}
        errorMessage={form.errors.phoneNumber}
      />
      <FormModalRow
        isRequired
        type={RowType.Date}
        title={texts.dateOfBirth}
        placeholder={texts.dateOfBirth}
        {...form.field('dateOfBirth')}
        value={form.values.dateOfBirth || null}
        onValueChange={(date: Dayjs) => form.change({ dateOfBirth: date.format('YYYY-MM-DD') })}
      />
      <ConfirmBtn onPress={() => form.isValid() && onConfirm(form.values)} />
    </View>
  );
}
