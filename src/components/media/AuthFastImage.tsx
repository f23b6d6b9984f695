import type { ImageProps } from 'expo-image';
import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { globalSelectors } from '#/frame/globalSlice';
import { getAccessToken } from '#/network/credentials';
import { isOwnUrl } from '#/network/ownHosts';

type Props = Omit<ImageProps, 'source' | 'contentFit'> & {
  /** A picture of the app, or an address: of the server, of another host, or of a file on the device. */
  source: number | { uri?: string | null };
  resizeMode?: 'cover' | 'contain';
};

const isShowable = /^(https?:|file:|content:|blob:|data:image\/)/i;

/** Draws a picture that the server hands out only to its user. Other hosts never see the token. */
export function AuthFastImage({ source, resizeMode = 'cover', ...props }: Props) {
  const isConnected = useSelector(globalSelectors.isConnected);
  const [token, setToken] = useState<string | null>(null);
  const hasFailed = useRef(false);
  const [attempt, setAttempt] = useState(0);
  const asset = typeof source === 'number' ? source : null;
  const uri = typeof source === 'number' ? '' : (source.uri ?? '');
  const needsToken = !!uri && isOwnUrl(uri);

  useEffect(() => {
    if (needsToken) getAccessToken().then(setToken);
  }, [uri, needsToken]);

  useEffect(() => {
    if (!isConnected || !hasFailed.current) return;
    hasFailed.current = false;
    setAttempt((count) => count + 1);
  }, [isConnected]);

  // Made of plain values, so that it changes only with them: the picture would load again for every new object.
  const headers = needsToken ? { Authorization: token ?? '' } : undefined;
  const isReady = isShowable.test(uri) && (!needsToken || !!token);
  const address = isReady ? { uri, headers } : null;
  return (
    <Image
      // One that failed loads again once the connection is back; of itself it never would.
      key={attempt}
      onError={() => {
        hasFailed.current = true;
      }}
      // A picture that says something has a name; all others decorate.
      accessibilityLabel=""
      {...props}
      source={asset ?? address}
      contentFit={resizeMode}
      // In a list that reuses its rows the old picture would stay until the new one is there.
      recyclingKey={uri}
      transition={150}
    />
  );
}
