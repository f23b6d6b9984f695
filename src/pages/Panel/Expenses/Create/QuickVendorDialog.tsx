import { useDispatch } from 'react-redux';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { RowType } from '#/components/forms/FormModalRow';
import { MultiSelectSectionPicker } from '#/components/pickSeveral/MultiSelectSectionPicker';
import type { IdNameOption, OptionSection } from '#/core/records/IdNameOption';
import { strings } from '#/core/texts/strings';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { vendors } from '../expenseSlices';
import { VendorService } from '../VendorService';
import { vendorRules } from '../Vendors/vendorRules';

type Props = {
  services: OptionSection[];
  onCreated: (vendor: IdNameOption<number>) => void;
  onDismiss: () => void;
};

/** Makes a vendor without leaving the bill that is to be paid to it. It shows as long as it is mounted. */
export function QuickVendorDialog({ services, onCreated, onDismiss }: Props) {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const form = useForm({ vendorName: '', serviceTypeIds: [] as number[] }, vendorRules);
  const { serviceTypeIds, vendorName } = form.values;
  const texts = strings.vendors.create;

  const save = () =>
    form.isValid() &&
    submit(() => VendorService.createVendor(form.values, true), {
      success: texts.success,
      onDone({ id }) {
        dispatch(vendors.actions.reload());
        onCreated({ id, name: vendorName });
        onDismiss();
      },
    });

  return (
    <FormModal visible renderTitle={() => <FormModal.Title>{texts.title}</FormModal.Title>}>
      <FormModal.Content>
        <FormModal.Row
          withoutTitle
          type={RowType.String}
          placeholder={texts.vendorName}
          {...form.field('vendorName')}
        />
        <MultiSelectSectionPicker
          title={texts.serviceTypeIds}
          placeholder={texts.serviceTypeIdsRequired}
          options={services}
          selectedOptionIds={serviceTypeIds}
          onSelectedOptionIdsChange={(ids) => form.change({ serviceTypeIds: ids })}
          error={form.errors.serviceTypeIds}
        />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
        <DialogButton disabled={isBusy} onPress={save}>
          {strings.select.confirm}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
