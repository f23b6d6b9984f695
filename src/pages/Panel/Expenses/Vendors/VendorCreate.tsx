import { pickBy } from 'es-toolkit';
import { TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { Separator } from '#/components/labels/Separator';
import { MultiSelectSectionPicker } from '#/components/pickSeveral/MultiSelectSectionPicker';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Text } from '#/components/theme/Text';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { optionalEmail } from '#/frame/rules';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { vendors } from '../expenseSlices';
import { Vendor } from '../Vendor';
import { VendorService } from '../VendorService';
import { contactRules, vendorRules } from './vendorRules';

const newVendor = {
  vendorName: '',
  vendorLegalName: '',
  serviceTypeIds: [] as number[],
  phoneNumber: '',
  phoneNumberExtension: '',
  mobileNumber: '',
  faxNumber: '',
  email: '',
  website: '',
  isAvailable24h: false,
  federalTaxNumber: '',
  provincialTaxNumber: '',
  affilatedBuildingIds: [] as number[],
  internalNotes: '',
};
type TextField = {
  [Name in keyof typeof newVendor]: (typeof newVendor)[Name] extends string ? Name : never;
}[keyof typeof newVendor];

/** Makes a vendor, also without a connection. */
export default function VendorCreate() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const { submit, isBusy } = useSubmit();
  const options = useAnswer(() => VendorService.getCreateOptions());
  const form = useForm(newVendor, {
    ...vendorRules,
    ...contactRules,
    // Without a connection neither its field shows nor is it sent.
    email: (email) => isConnected && optionalEmail(email),
  });
  const { isAvailable24h, serviceTypeIds, affilatedBuildingIds } = form.values;
  const texts = strings.vendors.create;

  function save() {
    if (!form.isValid()) return loader.setStatus(STATUS.ERROR, null, strings.errors.someFieldsInvalid);
    // The server invites by e-mail, which has to be at once or not at all.
    const sent = isConnected ? form.values : { ...form.values, email: '' };
    const filled = pickBy(sent, (value) => value !== '') as typeof newVendor;
    submit(() => VendorService.createVendor(filled), {
      success: texts.success,
      closes: true,
      onDone({ id }) {
        dispatch(vendors.actions.reload());
        LogIntercomEvent(constants.IntercomEvents.Vendor_Create, { vendorId: id });
        return new DataService(Vendor, loader).navigateToDetails({ id }, true);
      },
    });
  }

  const row = (name: TextField, type: RowType = RowType.String) => (
    <FormModalRow withoutTitle type={type} placeholder={texts[name]} {...form.field(name)} />
  );
  const check = () => form.change({ isAvailable24h: !isAvailable24h });

  return (
    <FormPage saveTitle={strings.select.confirm} onSave={isBusy ? undefined : save}>
      <GenericCard title={texts.title}>
        {row('vendorName')}
        {row('vendorLegalName')}
        <View style={{ marginBottom: 10 }}>
          <MultiSelectSectionPicker
            title={texts.serviceTypeIds}
            placeholder={texts.serviceTypeIdsRequired}
            options={options.answer?.services ?? (options.error ? [] : null)}
            selectedOptionIds={serviceTypeIds}
            onSelectedOptionIdsChange={(ids) => form.change({ serviceTypeIds: ids })}
            error={form.errors.serviceTypeIds ?? options.error}
          />
        </View>
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <View style={{ flex: 3 }}>{row('phoneNumber', RowType.PhoneNumber)}</View>
          <View style={{ flex: 1 }}>{row('phoneNumberExtension')}</View>
        </View>
        {row('mobileNumber', RowType.PhoneNumber)}
        {row('faxNumber', RowType.PhoneNumber)}
        {isConnected && row('email', RowType.Email)}
        {row('website')}
        <TouchableOpacity onPress={check} style={{ flexDirection: 'row', alignItems: 'center' }}>
          <CustomCheckbox value={isAvailable24h} label={texts.isAvailable24h} onPress={check} />
          <Text style={{ flex: 1 }}>{texts.isAvailable24h}</Text>
        </TouchableOpacity>
        <Separator styles={{ marginBottom: 15 }} />
        {row('federalTaxNumber')}
        {row('provincialTaxNumber')}
      </GenericCard>
      <GenericCard title={texts.affiliatedBuildings}>
        <MultiSelectSectionPicker
          title={texts.affiliatedBuildings}
          canSelectAll
          options={options.answer?.buildings ?? (options.error ? [] : null)}
          selectedOptionIds={affilatedBuildingIds}
          onSelectedOptionIdsChange={(ids) => form.change({ affilatedBuildingIds: ids })}
        />
      </GenericCard>
      <GenericCard title={texts.internalNotes}>{row('internalNotes', RowType.Note)}</GenericCard>
    </FormPage>
  );
}
