import { useSelector } from 'react-redux';
import { useTap } from '#/components/theme/useTap';
import type { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';

/** Opens the page of a list's row; two quick taps open one. Nothing for those who may not see the page. */
export function useOpenRow<Row extends Record<string, any>>(service: DataService<Row>, isAllowed?: boolean) {
  const isConnected = useSelector(globalSelectors.isConnected);
  const open = useTap((row: Row) => {
    service.navigateToDetails(row, isConnected);
  });
  return isAllowed ? open : undefined;
}
