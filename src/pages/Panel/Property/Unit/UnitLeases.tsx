import { useSelector } from 'react-redux';
import { InRow } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListFooter } from '#/components/lists/ListFooter';
import { getMoveInOutRange, getTimeRange, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { hasPage } from '#/frame/navigationRef';
import { Lease } from '#/pages/Panel/Lease/Lease';
import { TitledItems } from '../TitledItems';
import type { UnitJson, UnitLease } from '../Unit';

/** The leases of a space with their tenants: those to come, the present one, and those that have ended. */
export function UnitLeases({ unit }: { unit: UnitJson }) {
  const { upComingLeases, activeLeases, pastLeases } = strings.unitDetail;
  const leases = new DataService(Lease, useLoader());
  const isConnected = useSelector(globalSelectors.isConnected);
  const open = ({ leaseAgreementId: id, leaseName: name }: UnitLease) =>
    leases.navigateToDetails({ id, name }, isConnected);
  const sections = [
    { title: upComingLeases, list: unit.upcomingLeases },
    { title: activeLeases, list: unit.activeLeases },
    { title: pastLeases, list: unit.pastLeases },
  ].filter(({ list }) => list?.length);

  return (
    <>
      {sections.map(({ title, list }) => (
        <TitledItems
          key={title}
          title={title}
          items={list}
          titleOf={({ leaseName }) => leaseName}
          rowsOf={(lease) => <LeaseRows {...lease} />}
          onPress={hasPage('LeasesDetails') ? open : undefined}
        />
      ))}
      <ListFooter hasData={sections.length > 0} />
    </>
  );
}

function LeaseRows({ tenants, start, end, moveInDate, moveOutDate }: UnitLease) {
  const { tenant, tenantName, addedOn } = strings.unitDetail.tenantRow;
  const { leaseStartEnd, moveInOut } = strings.leaseDetails.spaces;
  return (
    // No date is cut.
    <InRow value="whole">
      {tenants?.map((one, index) => (
        <KeyValueRow
          isPlain
          key={one.id}
          title={tenants.length === 1 ? tenantName : `${tenant}${index + 1}`}
          value={[one.tenantName, one.addedOn && `(${addedOn} ${toDateDisplayFormat(one.addedOn)})`]
            .filter(Boolean)
            .join(' ')}
        />
      ))}
      <KeyValueRow isPlain title={leaseStartEnd} value={getTimeRange(start, end)} />
      <KeyValueRow title={moveInOut} value={getMoveInOutRange(moveInDate, moveOutDate, start, end)} />
    </InRow>
  );
}
