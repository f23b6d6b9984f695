import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { toCurrencyWithDollar } from '#/core/formats';
import { summarizeList } from '#/core/text';
import { strings } from '#/core/texts/strings';
import type { VendorRow } from '../Vendor';
import { BalanceTag } from './BalanceTag';

type Props = { vendor: VendorRow; isUnavailable?: boolean; onOpen?: () => void };

/** "Plumbing, Painting and 3 others". */
const summary = (names?: string | null) =>
  names &&
  summarizeList(
    4,
    names.split(',').map((name) => name.trim()),
  );

export function VendorCard({ vendor, isUnavailable, onOpen }: Props) {
  const labels = strings.vendors.row;
  const { balance, balanceStatus, phoneNumber, mobileNumber, faxNumber } = vendor;
  const rows = [
    { title: labels.service, value: summary(vendor.serviceTypes) },
    { title: labels.buildings, value: summary(vendor.affiliatedBuildings) },
    { title: labels.phone, value: phoneNumber, isPhone: true },
    { title: labels.mobile, value: mobileNumber, isPhone: true },
    { title: labels.fax, value: faxNumber },
  ];
  return (
    <ListItem
      isCard
      title={vendor.vendorName}
      isUnavailable={isUnavailable}
      callBackHandler={onOpen}
      rows={
        <>
          {!!balanceStatus && balance != null && (
            <>
              <KeyValueRow title={labels.balance} viewValue={<BalanceTag status={balanceStatus} />} />
              <KeyValueRow title={strings.vendors.filters.balance} value={toCurrencyWithDollar(balance)} />
            </>
          )}
          {rows.map((row) => !!row.value && <KeyValueRow key={row.title} {...row} />)}
        </>
      }
    />
  );
}
