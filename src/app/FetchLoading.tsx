import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button, Portal, Text, useTheme } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { strings } from '#/core/texts/strings';
import { MyProgressCircle } from './MyProgressCircle';

/** After this time the dialog goes away by itself. */
const SHOWN_FOR = 10_000;

/** How far the data is loaded ahead. With `onDismiss` the user may go on meanwhile. */
export function FetchLoading({
  progress,
  visible,
  onDismiss,
  current,
}: {
  progress?: number | null;
  visible: boolean;
  onDismiss?: () => void;
  current?: string | null;
}) {
  const { colors } = useTheme();
  const texts = strings.offline.fetchLoading;

  useEffect(() => {
    const timer = onDismiss && setTimeout(onDismiss, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Portal>
      <Dialog visible={visible} onDismiss={onDismiss} dismissable={!!onDismiss} style={styles.dialog}>
        <Dialog.Content style={styles.content}>
          <Text style={styles.text}>{onDismiss ? texts.dismissableTitle : texts.defaultTitle}</Text>
          <MyProgressCircle progress={progress} />
          {!!current && <Text style={[styles.text, { color: colors.primary }]}>{current}</Text>}
          {onDismiss ? (
            <Button uppercase={false} labelStyle={styles.link} onPress={onDismiss}>
              {texts.dismissableFooter}
            </Button>
          ) : (
            <Text style={styles.text}>{texts.defaultFooter}</Text>
          )}
        </Dialog.Content>
      </Dialog>
    </Portal>
  );
}

const styles = StyleSheet.create({
  dialog: { borderRadius: 12 },
  content: { alignItems: 'center', gap: 20 },
  text: { fontSize: 16, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
