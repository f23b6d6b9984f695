import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { config } from '#/core/config';

/** Tells the token, and whether Google shows a puzzle, which then needs room on the screen. */
const page = `<!doctype html><meta name="viewport" content="width=device-width">
<script>
  const tell = (message) => ReactNativeWebView.postMessage(JSON.stringify(message));
  function start() {
    grecaptcha.render('captcha', {
      sitekey: ${JSON.stringify(config.RecaptchaApplicationSiteKey)},
      theme: 'light',
      size: 'invisible',
      callback: (token) => tell({ token }),
    });
    grecaptcha.execute();
    let wasShown = false;
    setInterval(() => {
      const puzzle = document.querySelector('iframe[src*="/bframe"]');
      const isShown = !!puzzle && getComputedStyle(puzzle).visibility === 'visible';
      if (isShown !== wasShown) tell({ isShown });
      wasShown = isShown;
    }, 300);
  }
</script>
<script src="https://www.google.com/recaptcha/api.js?onload=start&render=explicit" async></script>
<div id="captcha"></div>`;

/** Finds out in the background, once, that a person is here. Takes no room unless Google asks a question. */
export function Captcha({ onToken }: { onToken: (token: string) => void }) {
  const [isShown, setIsShown] = useState(false);
  if (!config.RecaptchaApplicationSiteKey) return null;
  return (
    <View style={isShown ? styles.shown : styles.hidden}>
      <WebView
        source={{ html: page, baseUrl: config.REACT_APP_WEB_URL }}
        onMessage={({ nativeEvent }) => {
          const message = JSON.parse(nativeEvent.data);
          setIsShown(!!message.isShown);
          if (message.token) onToken(message.token);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { width: 0, height: 0 },
  shown: { height: 500 },
});
