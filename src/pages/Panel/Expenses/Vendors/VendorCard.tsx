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
    { title: labels.service, value: summary(vendor.serviceTypes), isPlain: true },
    { title: labels.buildings, value: summary(vendor.affiliatedBuildings), isPlain: true },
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
      rightItem={
        !!balanceStatus &&
        balance != null && (
          <>
            <BalanceTag status={balanceStatus} />
            <KeyValueRow
              isPlain
              isAmount
              title={strings.vendors.filters.balance}
              value={toCurrencyWithDollar(balance)}
            />
          </>
        )
      }
      rows={rows.map((row) => <KeyValueRow key={row.title} {...row} />)}
    />
  );
}
