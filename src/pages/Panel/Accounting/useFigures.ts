import { useSelector } from 'react-redux';
import { DataService } from '#/frame/DataService';
import { useToday } from '#/frame/useNow';
import { useRecord } from '#/frame/useRecord';
import { useReturns } from '#/frame/useReturns';
import { userSelectors } from '#/frame/user';
import type { ListModel } from '#/network/ListModel';

/** Whether the user sees the boards above the lists. */
export const useCanViewFigures = () =>
  !!useSelector(userSelectors.getCurrent).profile?.permissions?.canViewDashboardCards;

/** The figures above a list, again with every new entry, at every return to the page and on a new day. */
export function useFigures<Figures>(model: ListModel, lastAdded: unknown) {
  const returns = useReturns();
  const today = useToday();
  return useRecord<Figures>(new DataService(model), undefined, {
    isPart: true,
    reloadOn: `${lastAdded} ${returns} ${today}`,
  }).data;
}
