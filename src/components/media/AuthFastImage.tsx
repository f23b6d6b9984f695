import type { ImageProps, ImageSource } from 'expo-image';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { getAccessToken } from '#/network/credentials';
import { isOwnUrl } from '#/network/ownHosts';

type Props = Omit<ImageProps, 'source' | 'contentFit'> & {
  /** A picture of the app, or an address: of the server, of another host, or of a file on the device. */
  source: number | ImageSource;
  resizeMode?: 'cover' | 'contain';
};

const isShowable = /^(https?:|file:|content:|blob:|data:image\/)/i;

/** Draws a picture that the server hands out only to its user. Other hosts never see the token. */
export function AuthFastImage({ source, resizeMode = 'cover', ...props }: Props) {
  const uri = typeof source === 'number' ? undefined : source.uri;
  const needsToken = !!uri && isOwnUrl(uri);
  const [token, setToken] = useState<string | null>(null);

  useEffect(() => {
    if (needsToken) getAccessToken().then(setToken);
  }, [uri, needsToken]);

  if (needsToken && !token) return <Image {...props} />;
  const headers = needsToken ? { Authorization: token! } : undefined;
  const shown =
    typeof source === 'number' ? source : isShowable.test(uri ?? '') ? { ...source, headers } : null;
  // In a list that reuses its rows the old picture would stay until the new one is there.
  return <Image {...props} source={shown} contentFit={resizeMode} recyclingKey={uri} transition={150} />;
}
