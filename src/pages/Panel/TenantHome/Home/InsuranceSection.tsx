import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { strings } from '#/core/texts/strings';
import { userSelectors } from '#/frame/user';
import { keyValue } from '#/network/keyValue';
import { InsurancedItem } from '#/pages/Panel/Insurance/InsurancedItem';
import { InsuranceService } from '#/pages/Panel/Insurance/InsuranceService';
import { NoInsuranceItem } from '#/pages/Panel/Insurance/NoInsuranceItem';
import { SectionTitle } from '../SectionTitle';
import type { TenantDashboardData } from '../TenantDashboard';
import { InsuranceInvitation } from './InsuranceInvitation';
import { uninsuredUnits } from './uninsuredUnits';

type Props = {
  dashboard: TenantDashboardData;
  /** What shows is the newest that can be had. */
  isUpToDate: boolean;
};

/** The tenant's policies and uninsured apartments, with one invitation at each start. */
export function InsuranceSection({ dashboard, isUpToDate }: Props) {
  const { id } = useSelector(userSelectors.getCurrent);
  // The server may not know of the refusal yet: it waits for the connection.
  const refusalKey = `no-insurance-invitation-${id}`;
  const units = uninsuredUnits(dashboard);
  const policies = dashboard.insuranceList ?? [];
  const [invited, setInvited] = useState<(typeof units)[number] | null>();

  useEffect(() => {
    if (!isUpToDate || invited !== undefined) return;
    const first = (dashboard.isInterestedInInsurance && units[0]) || null;
    keyValue.get(refusalKey).then((refusal) => setInvited(refusal ? null : first));
  }, [isUpToDate]);

  async function stopAsking() {
    // The refusal holds where it can: here, at the server, or at both.
    await keyValue.set(refusalKey, 'true').catch(() => {});
    await InsuranceService.insuranceNotInterested().catch(() => {});
  }

  if (!units.length && !policies.length) return null;
  return (
    <>
      <SectionTitle title={strings.tenantDashboard.insurance} />
      {invited && <InsuranceInvitation unit={invited} onStopAsking={stopAsking} />}
      {policies.map((policy) => (
        <InsurancedItem
          key={policy.id}
          policy={policy}
          needToShowOnlineInsuranceContents={policy.needToShowOnlineInsuranceContents}
          insuranceDirectQuoteUrl={policy.insuranceDirectQuoteUrl}
        />
      ))}
      {units.map((unit) => (
        <NoInsuranceItem
          key={unit.id}
          unit={unit}
          showQuoteContent={unit.needToShowOnlineInsuranceContents}
        />
      ))}
    </>
  );
}
