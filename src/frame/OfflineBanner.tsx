import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { strings } from '#/core/texts/strings';

/** Says that the server can't be reached and, once it can, that what was done offline is being sent. */
export function OfflineBanner({
  isAtTop,
}: {
  /** Nothing else keeps clear of the phone's own bar. */ isAtTop?: boolean;
}) {
  const offline = useSelector((state: RootState) => !state.global.connectivity.isConnected);
  const syncing = useSelector((state: RootState) => !state.global.isActionQueueEmpty);
  const [last, setLast] = useState({ offline, syncing, recentlyOnline: false });

  if (last.offline !== offline || last.syncing !== syncing) {
    const isBack = last.offline && !offline;
    const isSent = last.syncing && !syncing;
    setLast({ offline, syncing, recentlyOnline: isBack || (last.recentlyOnline && !isSent) });
  }

  const isSending = last.recentlyOnline && syncing;
  if (!offline && !isSending) return null;
  const banner = (
    <Text style={styles.banner} accessibilityLiveRegion="polite">
      {offline ? strings.offline.mode : strings.offline.sync}
    </Text>
  );
  if (!isAtTop) return banner;
  return (
    <SafeAreaView edges={['top']} style={{ backgroundColor: styles.banner.backgroundColor }}>
      {banner}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  banner: {
    backgroundColor: '#3c3c3c',
    color: 'white',
    fontFamily: 'MuktaMahee-Bold',
    fontSize: 14,
    paddingVertical: 3,
    textAlign: 'center',
  },
});
