import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, Platform, StyleSheet, View } from 'react-native';
import { Button, Portal, Text } from 'react-native-paper';
import { useSelector } from 'react-redux';
import { Dialog } from '#/components/dialogs/Dialog';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { dayjs } from '#/core/dates';
import { isNewer } from '#/core/isNewer';
import { strings } from '#/core/texts/strings';
import { globalSelectors } from '#/frame/globalSlice';
import { keyValue } from '#/network/keyValue';
import { appVersion } from '#/platform/device';
import { openStorePage } from '#/platform/links';
import { getStoreVersion } from '#/platform/storeVersion';

/** Offers the store's newer version; "later" keeps quiet about that version for two days. */
export function NewAppVersionUpgrade() {
  'use no memo'; // The texts follow the language.
  const isConnected = useSelector(globalSelectors.isConnected);
  const [offered, setOffered] = useState<string | null>(null);

  const check = useEffectEvent(async () => {
    const latest = await getStoreVersion();
    if (!latest || !isNewer(latest, appVersion)) return;
    const reminder = JSON.parse((await keyValue.get(constants.StoredReminderAppVersion)) ?? '{}');
    const isPostponed = reminder.latestAppVersion === latest && dayjs().isBefore(reminder.expireDate);
    setOffered(isPostponed ? null : latest);
  });

  useEffect(() => {
    check();
  }, [isConnected]);

  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active' && last !== 'active') check();
      last = next;
    });
    return () => subscription.remove();
  }, []);

  function postpone() {
    const reminder = { latestAppVersion: offered, expireDate: dayjs().add(2, 'day') };
    keyValue.set(constants.StoredReminderAppVersion, JSON.stringify(reminder));
    setOffered(null);
  }

  const { newVersionAvailble, installUpdate, installLater } = strings.newVersion;
  const storePage = Platform.OS === 'ios' ? constants.iosMarketUrl : constants.androidMarketUrl;

  return (
    <Portal>
      <Dialog visible={!!offered} dismissable={false} style={styles.dialog}>
        <Dialog.Content style={styles.content}>
          <Text style={styles.title}>{newVersionAvailble}</Text>
          <MaterialCommunityIcons name="cellphone-arrow-down" size={140} color={Colors.governorBay} />
          <View style={styles.buttons}>
            <Button
              mode="contained"
              uppercase={false}
              buttonColor={Colors.success}
              textColor="white"
              labelStyle={styles.label}
              style={styles.round}
              onPress={() => openStorePage(storePage)}
            >
              {installUpdate}
            </Button>
            <Button uppercase={false} textColor={Colors.MONO_2} labelStyle={styles.label} onPress={postpone}>
              {installLater.trim()}
            </Button>
          </View>
        </Dialog.Content>
      </Dialog>
    </Portal>
  );
}

const styles = StyleSheet.create({
  dialog: { height: 450 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'space-between', paddingTop: 24 },
  title: { fontSize: 20, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 12 },
  label: { fontSize: 18 },
  round: { borderRadius: 25 },
});
