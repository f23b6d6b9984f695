import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { Card } from '#/components/cards/Card';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { NotesCard } from '#/components/documents/NotesCard';
import { CardColumn } from '#/components/lists/CardColumn';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { toCurrencyWithDollar } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useAnswer } from '#/frame/useAnswer';
import { useRecord } from '#/frame/useRecord';
import type { VendorJson, VendorRow } from '../Vendor';
import { Vendor } from '../Vendor';
import { AffiliatedBuildings } from './AffiliatedBuildings';
import { BalanceTag } from './BalanceTag';
import { informationRows } from './informationRows';

async function findRow(id: number): Promise<VendorRow | undefined> {
  const filters = [{ ...FilterProperty.state('id', '', 'LIST'), value: [id] }];
  return (await new DataService<VendorRow>(Vendor).hydrate({ filters })).list[0];
}

/** Who a vendor is, where it works and what it is owed. */
export default function VendorInformation({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const { reloadCount } = useSelector(({ panel }: RootState) => panel.vendors);
  const record = useRecord<VendorJson, { canEditVendor?: boolean }>(new DataService(Vendor), id, {
    reloadOn: reloadCount,
  });
  // Only the list knows the balance.
  const { answer: row } = useAnswer(() => findRow(id), { about: id, reloadOn: reloadCount });
  const { data: vendor, permissions } = record;
  if (!vendor) return <NotLoaded {...record} />;

  const texts = strings.vendors;
  return (
    <CardColumn>
      {row?.balance != null && (
        <Card
          title={texts.details.balance}
          data={[
            {
              render: () => (
                <KeyValueRow
                  title={texts.row.balance}
                  viewValue={<BalanceTag status={row.balanceStatus} />}
                />
              ),
            },
            ...KeyValueCard.rows([[texts.filters.balance, toCurrencyWithDollar(row.balance)]]),
          ]}
        />
      )}
      <Card title={texts.details.information} data={informationRows(vendor)} />
      <AffiliatedBuildings vendorId={id} buildings={vendor.vendorAffilatedBuildings ?? []} />
      <NotesCard
        sourceType="VENDOR"
        sourceId={id}
        title={texts.details.notes}
        text={vendor.internalNotes}
        canEdit={permissions?.canEditVendor}
      />
    </CardColumn>
  );
}
