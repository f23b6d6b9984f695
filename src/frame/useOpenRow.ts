import { useSelector } from 'react-redux';
import type { DataService } from './DataService';
import { globalSelectors } from './globalSlice';

/** Opens the page of a list's row. Nothing for those who may not see the page. */
export function useOpenRow<Row extends Record<string, any>>(service: DataService<Row>, isAllowed?: boolean) {
  const isConnected = useSelector(globalSelectors.isConnected);
  if (!isAllowed) return undefined;
  return (row: Row) => {
    service.navigateToDetails(row, isConnected);
  };
}
