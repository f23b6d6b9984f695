import { WebView } from 'react-native-webview';

type Props = {
  url: string;
  title: string;
  /** Signs the user in on this page of the web application. Other sites that it leads to never see the token. */
  token?: string;
  onLoad?: () => void;
};

/** A page of a web site, inside the app. */
export function WebPage({ url, token, onLoad }: Props) {
  const signIn =
    token &&
    `
    try {
      if (location.origin === ${JSON.stringify(new URL(url).origin)})
        localStorage.setItem('access_token', ${JSON.stringify(token)});
    } catch (error) {}
    true;`;
  return (
    <WebView
      source={{ uri: url }}
      userAgent={
        token &&
        'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0.0.0 Safari/537.36'
      }
      injectedJavaScriptBeforeContentLoaded={signIn || undefined}
      domStorageEnabled
      startInLoadingState
      onLoadEnd={onLoad}
      style={{ flex: 1 }}
    />
  );
}
