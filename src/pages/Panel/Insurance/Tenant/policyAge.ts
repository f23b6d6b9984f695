import { dayjs } from '#/core/dates';
import type { TenantPolicyJson } from '../TenantInsurance';

/** The insurer needs a moment to write the documents. */
const PREPARING = 120;

/** What follows from buying a policy online just now, or earlier. One that was entered by hand has no such moment. */
export function purchaseOf(
  {
    policyCreateUTCTime,
    isCreatedManually,
  }: Pick<TenantPolicyJson, 'policyCreateUTCTime' | 'isCreatedManually'>,
  now: number,
) {
  if (!policyCreateUTCTime || isCreatedManually) return null;
  const seconds = Math.trunc((now - dayjs.utc(policyCreateUTCTime).valueOf()) / 1000);
  return { isNew: seconds <= PREPARING, hasDocuments: seconds >= PREPARING };
}
