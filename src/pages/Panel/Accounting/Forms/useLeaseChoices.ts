import { DataService } from '#/frame/DataService';
import { useAnswer } from '#/frame/useAnswer';
import { useRecord } from '#/frame/useRecord';
import type { LeaseJson } from '#/pages/Panel/Lease/Lease';
import { Lease } from '#/pages/Panel/Lease/Lease';

/** The lease that a form is about, and what the server offers for it. */
export function useLeaseChoices<Options>(leaseId: number, fetch: (leaseId: number) => Promise<Options>) {
  const lease = useRecord<LeaseJson>(new DataService(Lease), leaseId, { isPart: true });
  const { answer, isLoading, error, reload } = useAnswer(() => fetch(leaseId), { about: leaseId });
  return {
    lease: lease.data,
    options: answer,
    isLoading,
    error: error ?? (lease.data ? null : lease.error),
    /** For every change of the form: what didn't load is asked for again. */
    retry() {
      if (error) reload();
      if (lease.error && !lease.data && !lease.isLoading) lease.reload();
    },
  };
}
