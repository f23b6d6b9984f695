import { WebView } from 'react-native-webview';

type Props = {
  url: string;
  title: string;
  /** Signs the user in on this page of the web application. Other sites that it leads to never see the token. */
  token?: string;
  onLoad?: () => void;
};

/**
 * A page of our own on the site's origin: it forgets the user before, stores the login and goes on. A script that is
 * injected would come too late on Android, when the site has already read its storage.
 */
const signIn = (url: string, token: string) => ({
  baseUrl: new URL(url).origin,
  html: `<script>
    try {
      localStorage.clear();
      localStorage.setItem('access_token', ${JSON.stringify(token)});
    } finally {
      location.replace(${JSON.stringify(url)});
    }
  </script>`,
});

/** A page of a web site, inside the app. */
export function WebPage({ url, token, onLoad }: Props) {
  return (
    <WebView
      source={token ? signIn(url, token) : { uri: url }}
      userAgent={
        token &&
        'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0.0.0 Safari/537.36'
      }
      domStorageEnabled
      // Android opens no second window: such a link would do nothing.
      setSupportMultipleWindows={false}
      startInLoadingState
      onLoadEnd={onLoad}
      style={{ flex: 1 }}
    />
  );
}
