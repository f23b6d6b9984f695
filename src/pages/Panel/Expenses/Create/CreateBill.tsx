import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { MixedFilesList } from '#/components/media/MixedFilesList';
import { useUploads } from '#/components/media/useUploads';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useSubmit } from '#/frame/useSubmit';
import { Bill } from '../Bill';
import { BillService } from '../BillService';
import { reloadBills } from '../expenseSlices';
import { AmountCard } from './AmountCard';
import { BillDetailsCard } from './BillDetailsCard';
import { BilledToCard } from './BilledToCard';
import { createBillBody } from './billBody';
import type { BillTicket } from './billForm';
import { CategoryCard } from './CategoryCard';
import { PaidToCard } from './PaidToCard';
import { PaymentCard } from './PaymentCard';
import { useBillForm } from './useBillForm';

type Props = { route: { params?: { linkedTicket?: BillTicket; vendorId?: number } } };

/** Records a bill with its receipts, and shows it. */
export default function CreateBill({ route }: Props) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const form = useBillForm(route.params);
  const uploads = useUploads({ send: BillService.uploadReceipt });
  const { bill, change } = form;
  const texts = strings.billCreate;

  function save() {
    if (!form.isValid()) return loader.setStatus(STATUS.ERROR, null, strings.errors.someFieldsInvalid);
    submit(async () => BillService.createBill(createBillBody(bill, await uploads.ids())), {
      success: texts.success,
      closes: true,
      onDone({ id }) {
        reloadBills(dispatch);
        LogIntercomEvent(constants.IntercomEvents.BILL_CREATE, { billId: id });
        return new DataService(Bill, loader).navigateToDetails({ id }, true);
      },
    });
  }

  return (
    <FormPage saveTitle={strings.select.confirm} onSave={isBusy || form.isLoading ? undefined : save}>
      <BilledToCard {...form} />
      <PaidToCard {...form} />
      <BillDetailsCard {...form} />
      <CategoryCard {...form} />
      {bill.payor === 'PropertyManagement' && (
        <GenericCard title={texts.billable}>
          <SegmentedControlTabWithIcon
            values={[texts.billableTypeOptions.nonBillable, texts.billableTypeOptions.owner]}
            selectedIndex={Number(bill.isBillableToOwner)}
            onTabPress={(index) => change({ isBillableToOwner: !!index })}
          />
        </GenericCard>
      )}
      <AmountCard {...form} />
      <GenericCard title={texts.receipts}>
        <MixedFilesList
          {...uploads.list}
          withAddButton
          allowVideo={false}
          maxImages={constants.bills.receiptsMaxImagesUpload}
          maxTotal={constants.bills.receiptsMaxImagesUpload}
        />
      </GenericCard>
      <PaymentCard {...form} />
    </FormPage>
  );
}
