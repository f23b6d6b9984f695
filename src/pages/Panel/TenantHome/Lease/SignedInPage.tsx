import { WebView } from 'react-native-webview';

type Props = { url: string; token: string };

/** A page of the web application, signed in as the user. Other sites that it leads to never see the token. */
export function SignedInPage({ url, token }: Props) {
  const signIn = `
    try {
      if (location.origin === ${JSON.stringify(new URL(url).origin)})
        localStorage.setItem('access_token', ${JSON.stringify(token)});
    } catch (error) {}
    true;`;
  return (
    <WebView
      source={{ uri: url }}
      userAgent="Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/130.0.0.0 Safari/537.36"
      injectedJavaScriptBeforeContentLoaded={signIn}
      domStorageEnabled
      startInLoadingState
      style={{ flex: 1 }}
    />
  );
}
