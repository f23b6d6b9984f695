import type { NetInfoState } from '@react-native-community/netinfo';
import NetInfo from '@react-native-community/netinfo';

// iPhones don't tell whether the internet can be reached, so somebody is asked. Google, the library's choice, is
// blocked in places. Any answer counts.
NetInfo.configure({
  reachabilityUrl: 'https://www.apple.com/library/test/success.html',
  reachabilityTest: async () => true,
});

export interface Connection {
  /** Null while the phone has not found out yet. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  isWiFi: boolean;
}

const read = ({ isConnected, isInternetReachable, type }: NetInfoState): Connection => ({
  isConnected,
  isInternetReachable,
  isWiFi: type === 'wifi',
});

export const getConnection = async (): Promise<Connection> => read(await NetInfo.fetch());

/** Tells every change, and the present state at once; gives the function that ends it. */
export const subscribeToConnection = (listener: (connection: Connection) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(read(state)));
