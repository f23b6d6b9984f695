import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { GooglePlaceAutoComplete } from '#/components/inputs/GooglePlaceAutoComplete';
import { PhoneNumber } from '#/components/inputs/PhoneNumber';
import { TextLabel } from '#/components/labels/TextLabel';
import { Text } from '#/components/theme/Text';
import { EmailRegex, PhoneRegex } from '#/core/constants';
import { getAddressObj } from '#/core/getAddressObj';
import { strings } from '#/core/texts/strings';

const empty = {
  firstName: '',
  lastName: '',
  email: '',
  phoneNumber: '',
  homeNumber: '',
  address: '',
  unitName: '',
};
type Form = typeof empty;
type Errors = Partial<Form>;

function validate(form: Form): Errors {
  const { fieldRequired, invalidFormat, phoneNumber } = strings.errors;
  const rules: [keyof Form, boolean, string][] = [
    ['firstName', !!form.firstName, fieldRequired],
    ['lastName', !!form.lastName, fieldRequired],
    ['email', EmailRegex.test(form.email), invalidFormat],
    ['phoneNumber', PhoneRegex.test(form.phoneNumber), phoneNumber],
    ['homeNumber', !form.homeNumber || PhoneRegex.test(form.homeNumber), phoneNumber],
    ['address', !!form.address, fieldRequired],
    ['unitName', !!form.unitName, fieldRequired],
  ];
  return Object.fromEntries(rules.flatMap(([field, isValid, text]) => (isValid ? [] : [[field, text]])));
}

/** Asks the company for a login for a tenant whom it does not know by phone. */
export function RequestNewAccount({
  requestNewTenantLogin,
}: {
  requestNewTenantLogin: (info: object) => void;
}) {
  const [form, setForm] = useState(empty);
  const [place, setPlace] = useState<Partial<ReturnType<typeof getAddressObj>>>({});
  const [errors, setErrors] = useState<Errors>({});
  const texts = strings.activeAccount.requestNewAccount;
  const change = (field: keyof Form) => (value: string) => {
    setForm((current) => ({ ...current, [field]: value }));
    setErrors((current) => ({ ...current, [field]: undefined }));
  };

  const submit = () => {
    Keyboard.dismiss();
    const found = validate(form);
    setErrors(found);
    if (Object.keys(found).length) return;
    requestNewTenantLogin({
      buildingAddress: form.address,
      civicNumber: place.streetNumber,
      country: place.countryCode,
      email: form.email,
      firstName: form.firstName,
      formattedAddress: form.address,
      lastName: form.lastName,
      latitude: place.latitude,
      longitude: place.longitude,
      mobileNumber: form.phoneNumber,
      placeId: place.placeId,
      postalCode: place.zipCode,
      province: place.provinceCode,
      routeLongName: place.streetName,
      routeShortName: place.streetName,
      unitNumber: form.unitName,
    });
  };

  const text = (field: 'firstName' | 'lastName' | 'email' | 'unitName') => (
    <FormModalRow
      {...(field === 'email' ? { type: RowType.Email, autoComplete: 'email' } : { type: RowType.String })}
      isRequired
      title={texts[field]}
      placeholder={texts[field]}
      value={form[field]}
      onValueChange={change(field)}
      error={errors[field]}
    />
  );

  return (
    <View>
      <Text style={{ textAlign: 'center', fontWeight: '700', marginBottom: 15 }}>
        {strings.activeAccount.fail.notFound['request-a-new-tenant-login']}
      </Text>
      {text('firstName')}
      {text('lastName')}
      {text('email')}
      <PhoneNumber
        title={texts.phone}
        withoutTitle={false}
        isRequired
        placeholder={strings.leads.create.phoneNumber}
        value={form.phoneNumber}
        onChangeFormattedText={change('phoneNumber')}
        errorMessage={errors.phoneNumber}
      />
      <View style={{ marginVertical: 10 }}>
        <PhoneNumber
          placeholder={strings.tenantDetail.history.homeNumber}
          value={form.homeNumber}
          onChangeFormattedText={change('homeNumber')}
          errorMessage={errors.homeNumber}
        />
      </View>
      <TextLabel title={texts.address} isRequired />
      <View style={{ marginBottom: 10 }}>
        <GooglePlaceAutoComplete
          label={texts.address}
          value={form.address}
          error={errors.address}
          onChoose={(address, details) => {
            setPlace(getAddressObj(details));
            change('address')(address);
          }}
        />
      </View>
      {text('unitName')}
      <PrimaryButton title={strings.common.Next} onPress={submit} />
    </View>
  );
}
