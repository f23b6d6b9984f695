import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import { userSelectors } from '#/frame/user';
import type { ListModel } from '#/network/ListModel';

/** How often the user has come back to this page of the side menu, which stays while others show. */
function useReturns() {
  const navigation = useNavigation();
  const [returns, setReturns] = useState(0);
  useEffect(() => {
    let hasLeft = false;
    const endings = [
      navigation.addListener('blur', () => {
        hasLeft = true;
      }),
      navigation.addListener('focus', () => hasLeft && setReturns((count) => count + 1)),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, []);
  return returns;
}

/** Whether the user sees the boards above the lists. */
export const useCanViewFigures = () =>
  !!useSelector(userSelectors.getCurrent).profile?.permissions?.canViewDashboardCards;

/** The figures above a list, again with every new entry and at every return to the page. */
export function useFigures<Figures>(model: ListModel, lastAdded: unknown) {
  const returns = useReturns();
  return useRecord<Figures>(new DataService(model), undefined, {
    isPart: true,
    reloadOn: `${lastAdded} ${returns}`,
  }).data;
}
