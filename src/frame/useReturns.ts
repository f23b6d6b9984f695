import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** How often the user has come back to this page of the side menu, which stays while others show. */
export function useReturns() {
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
