export interface Connection {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  isWiFi: boolean;
}

/** A browser knows one thing only: whether it is online. */
const read = (): Connection => ({
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
  isWiFi: false,
});

export const getConnection = async (): Promise<Connection> => read();

export function subscribeToConnection(listener: (connection: Connection) => void): () => void {
  const tell = () => listener(read());
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  tell();
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
