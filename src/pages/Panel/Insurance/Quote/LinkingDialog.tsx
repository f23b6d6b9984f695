import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Icon, Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** Stands while the insurer looks for a policy. Nobody knows how far it is: the bar never gets to its end. */
export function LinkingDialog() {
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setProgress((value) => Math.min(value + 0.1, 0.9)), 800);
    return () => clearInterval(timer);
  }, []);
  const { lookingForPolicy, processWaiting, pleaseWait } = strings.insuranceLinkPolicy;
  return (
    <Portal>
      <Dialog visible dismissable={false}>
        <Dialog.Content style={{ alignItems: 'center', gap: 12 }}>
          <Icon source="file-search-outline" size={64} color={Colors.mountainMeadow} />
          <Text style={{ fontSize: 18, textAlign: 'center', color: 'black' }}>{lookingForPolicy}</Text>
          <View style={{ alignSelf: 'stretch', height: 4, borderRadius: 2, backgroundColor: Colors.MONO_4 }}>
            <View
              style={{
                width: `${progress * 100}%`,
                height: 4,
                borderRadius: 2,
                backgroundColor: Colors.shamrock,
              }}
            />
          </View>
          <Text style={{ textAlign: 'center', color: Colors.MONO_2 }}>{processWaiting}</Text>
          <Text style={{ textAlign: 'center' }}>{pleaseWait}</Text>
        </Dialog.Content>
      </Dialog>
    </Portal>
  );
}
