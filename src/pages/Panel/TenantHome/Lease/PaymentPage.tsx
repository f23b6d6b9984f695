import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { ListFooter } from '#/components/lists/ListFooter';
import { Spinner } from '#/components/loading/Spinner';
import { config } from '#/core/config';
import { strings } from '#/core/texts/strings';
import { globalSelectors } from '#/frame/globalSlice';
import { getRawAccessToken } from '#/network/credentials';
import { WebPage } from '#/platform/WebPage';

/** Where tenants pay: a page of the web application. */
export default function PaymentPage() {
  const isConnected = useSelector(globalSelectors.isConnected);
  const [token, setToken] = useState<string | null>(null);
  const [isOpen, setIsOpen] = useState(false);
  useFocusEffect(
    useCallback(() => {
      getRawAccessToken().then(setToken);
    }, []),
  );
  // A payment under way outlives a short loss of the connection.
  if (isConnected && !isOpen) setIsOpen(true);
  if (!isOpen) return <ListFooter />;
  if (!token) return <Spinner style={{ flex: 1 }} />;
  return (
    <WebPage
      key={token}
      url={`${config.REACT_APP_WEB_URL}t/leases?&mobile=true`}
      title={strings.leases.title}
      token={token}
    />
  );
}
