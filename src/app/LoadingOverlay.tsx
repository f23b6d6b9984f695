import { useEffect } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import { Icon, Snackbar } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { Spinner } from '#/components/loading/Spinner';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { globalActions, globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';

/** Draws what screens and workers report, through their loader or through the store, above everything. */
export function LoadingOverlay() {
  'use no memo'; // The texts follow the language.
  const { top } = useSafeAreaInsets();
  const dispatch = useDispatch();
  const loader = useLoader();
  const reported = useSelector(globalSelectors.getLoader);

  const { status, text } = loader.status === STATUS.HIDDEN ? reported : loader;
  const look = text === strings.offline.action ? 'queued' : status === STATUS.ERROR ? 'error' : 'success';

  // A new message starts its own four seconds.
  const key = `${loader.id} ${status} ${text}`;

  // Android's screen reader finds it by itself.
  useEffect(() => {
    if (Platform.OS === 'ios' && text) AccessibilityInfo.announceForAccessibility(text);
  }, [key]);

  function dismiss() {
    if (loader.status === STATUS.HIDDEN) dispatch(globalActions.setLoader(STATUS.HIDDEN));
    else loader.setStatus(STATUS.HIDDEN);
  }

  if (status === STATUS.HIDDEN) return null;
  if (status === STATUS.LOADING) {
    return (
      <View style={styles.layer}>
        <Spinner size={30} />
      </View>
    );
  }
  return (
    <Snackbar
      key={key}
      visible
      duration={4000}
      onDismiss={dismiss}
      // Over the title, which nobody needs just then: tabs, rows, dialogs and save bars stay in sight.
      wrapperStyle={{ top, bottom: 'auto', paddingHorizontal: 44 }}
      pointerEvents="none"
      style={{ backgroundColor: 'white' }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
        <Icon size={22} {...looks[look]} />
        <Text style={{ flex: 1 }}>{text}</Text>
      </View>
    </Snackbar>
  );
}

const looks = {
  queued: { source: 'cloud-clock-outline', color: Colors.darkerGray },
  error: { source: 'alert-circle', color: Colors.error },
  success: { source: 'check-circle', color: Colors.success },
};

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
});
