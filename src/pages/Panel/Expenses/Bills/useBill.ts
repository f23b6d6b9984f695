import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { BillJson, BillPermissions } from '../Bill';
import { Bill } from '../Bill';

export type BillTabProps = { route: { params: { id: number } } };

/** The bill whose page a tab stands on. Whatever changes bills brings it anew. */
export function useBill({ route }: BillTabProps) {
  const { reloadCount } = useSelector(({ panel }: RootState) => panel.bills);
  return useRecord<BillJson, BillPermissions>(new DataService(Bill), route.params.id, {
    reloadOn: reloadCount,
  });
}
