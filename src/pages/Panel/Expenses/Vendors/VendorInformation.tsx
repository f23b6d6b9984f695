import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { NotesCard } from '#/components/documents/NotesCard';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { toCurrencyWithDollar } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useAnswer } from '#/frame/useAnswer';
import { useRecord } from '#/frame/useRecord';
import type { VendorJson, VendorRow } from '../Vendor';
import { Vendor } from '../Vendor';
import { AffiliatedBuildings } from './AffiliatedBuildings';
import { BalanceTag } from './BalanceTag';
import { informationRows } from './informationRows';

const service = new DataService<VendorRow>(Vendor);

/** Only the list knows what a vendor is owed: the server's, else the kept one. */
async function findRow(id: number, name: string, isConnected: boolean): Promise<VendorRow | undefined> {
  const query = { search: name };
  const found = (await service.fetchData(0, query, isConnected)) ?? (await service.hydrate(query));
  return found.list.find((row) => row.id === id);
}

/** Who comes from the list brings its row along. */
type Props = { route: { params: Partial<VendorRow> & { id: number } } };

/** Who a vendor is, where it works and what it is owed. */
export default function VendorInformation({ route }: Props) {
  const { id } = route.params;
  const { reloadCount } = useSelector(({ panel }: RootState) => panel.vendors);
  const isConnected = useSelector(globalSelectors.isConnected);
  const record = useRecord<VendorJson, { canEditVendor?: boolean }>(service, id, { reloadOn: reloadCount });
  const { data: vendor, permissions } = record;
  const name = vendor?.vendorName;
  const { answer: row = route.params } = useAnswer(() => findRow(id, name!, isConnected), {
    about: name ?? null,
    reloadOn: reloadCount,
  });
  if (!vendor) return <NotLoaded {...record} />;

  const texts = strings.vendors;
  return (
    <CardColumn>
      {row.balance != null && (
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
