import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { AddButton } from '#/components/buttons/AddButton';
import { useTap } from '#/components/buttons/useTap';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { PullToRefresh } from '#/components/loading/PullToRefresh';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import { useRecord } from '#/frame/useRecord';
import { useReturns } from '#/frame/useReturns';
import { BuildingCard } from '../BuildingCard';
import { DepositSummary } from '../DepositSummary';
import { MovingOfferCard } from '../MovingOfferCard';
import { SectionTitle } from '../SectionTitle';
import type { TenantDashboardData } from '../TenantDashboard';
import { TenantDashboard } from '../TenantDashboard';
import { InsuranceSection } from './InsuranceSection';
import { LeaseCard } from './LeaseCard';
import { LinkCard } from './LinkCard';
import { ManagerLogo } from './ManagerLogo';
import { OfferCard } from './OfferCard';
import { ShowAll } from './ShowAll';
import { TicketCard } from './TicketCard';

/** Of leases, tickets and buildings. */
const LIMIT = 3;

/** The tenant's first page: what to pay, what was reported, and the way to all the rest. */
export default function TenantHome() {
  const newTickets = useSelector(({ panel }: RootState) => panel.tenantTickets.reloadCount);
  // What was paid, booked or insured on another page changes what stands here.
  const returns = useReturns();
  const { reply, ...record } = useRecord(new DataService(TenantDashboard), undefined, {
    isPart: true,
    reloadOn: `${newTickets} ${returns}`,
  });
  const report = useTap(() =>
    NavigationManager.panel.push('ReportTicket', { recipientType: 'TenantRecipients' }),
  );
  const openBuilding = useTap(({ id, name }: { id: number; name?: string | null }) =>
    NavigationManager.panel.push('BuildingsDetailsNoDocument', { id, name }),
  );
  const dashboard = reply as TenantDashboardData;
  if (!Object.keys(dashboard).length) return <NotLoaded {...record} />;

  const { documentsCount } = dashboard;
  const permissions = dashboard.permissions ?? {};
  const leases = dashboard.leasesList ?? [];
  const tickets = dashboard.currentIssuesList ?? [];
  const buildings = dashboard.buildingsList;
  const offer = dashboard.dudaVodeCards?.[0];
  const texts = strings.tenantDashboard;
  const documents = texts.documents.toLowerCase();
  // Servers that don't know the setting yet say nothing.
  const hasDeposits = permissions.isEnableSecurityDepositOnTenantPortal !== false;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ flex: 1, backgroundColor: Colors.warmerGrey }}
      refreshControl={<PullToRefresh reload={record.reload} />}
    >
      <ManagerLogo />
      {leases.length > 0 && <SectionTitle title={texts.recent} />}
      {leases
        .slice(0, LIMIT)
        .filter(({ depositBalance }) => hasDeposits && (depositBalance ?? 0) > 0)
        .map((lease) => (
          <LeaseCard key={lease.id} lease={lease}>
            <DepositSummary
              lease={lease}
              isShowDepositHoldingBalanceToTenants={permissions.isShowDepositHoldingBalanceToTenants}
            />
          </LeaseCard>
        ))}
      {leases.slice(0, LIMIT).map((lease) => (
        <LeaseCard key={lease.id} lease={lease} />
      ))}
      {leases.length > LIMIT && <ShowAll title={texts.showAllLease} page="Leases" />}
      {offer && hasPage('GetDudaVodeQuote') && <MovingOfferCard offer={offer} />}
      {tickets.slice(0, LIMIT).map((ticket) => (
        <TicketCard key={ticket.id} ticket={ticket} />
      ))}
      {tickets.length > LIMIT && <ShowAll title={texts.showAllTickets} page="Tickets" />}
      {permissions.isEnableAmenityReservation && (
        <OfferCard
          icon="calendar-check-outline"
          title={texts.reservations}
          text={texts.wantToBookAmenity}
          button={texts.viewAmenity}
          color="#0B6FD3"
          page="TenantAmenityList"
        />
      )}
      {(!dashboard.permissions || permissions.canCreateTenantRecipientIssues) && (
        <View style={{ marginTop: 15 }}>
          <AddButton title={strings.tickets.create.title} onPress={report} />
        </View>
      )}
      {dashboard.isShowTenantPerksCard && (
        <OfferCard
          icon="gift-outline"
          title={strings.tenantPerks.dashboardTitle}
          text={strings.tenantPerks.perksContent}
          button={strings.tenantPerks.viewPerks}
          color={Colors.green_1}
          page="TenantPerks"
        />
      )}
      {buildings && <SectionTitle title={texts.yourAccount} />}
      {buildings?.slice(0, LIMIT).map((building) => (
        <BuildingCard key={building.id} building={building} onPress={() => openBuilding(building)} />
      ))}
      {buildings && buildings.length > LIMIT && <ShowAll title={texts.showAllBuildings} page="Buildings" />}
      {permissions.isEnableInsurance && (
        <InsuranceSection dashboard={dashboard} isUpToDate={!record.isLoading} />
      )}
      <LinkCard
        title={texts.documents}
        link={[texts.view, documentsCount, documentsCount === 1 ? documents.replace(/s$/, '') : documents]
          .filter(Boolean)
          .join(' ')}
        page="Documents"
      />
      <LinkCard title={texts.profileSettings} link={texts.view} page="Profile" />
      <ListFooter />
    </ScrollView>
  );
}
