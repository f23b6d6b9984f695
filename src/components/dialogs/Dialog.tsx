import type { ComponentProps } from 'react';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { Dialog as PaperDialog } from 'react-native-paper';
import { ErrorBoundary } from '#/frame/ErrorBoundary';
import { endTyping } from './endTyping';

/**
 * The frame of every dialog. Opening it ends the editing on the page below: on a phone a tap on another field
 * doesn't. It stays above the keyboard that its own fields bring up.
 */
export function Dialog({ visible, ...props }: ComponentProps<typeof PaperDialog>) {
  // The keyboard goes first: one that closes later would take the focus from a field in the dialog.
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (visible) endTyping();
    setIsOpen(visible);
  }, [visible]);
  const isShown = visible && isOpen;

  return (
    <KeyboardAvoidingView pointerEvents="box-none" behavior="padding" style={StyleSheet.absoluteFill}>
      {/* A dialog fills its place whatever the padding around it. */}
      <View pointerEvents="box-none" style={{ flex: 1 }}>
        <ErrorBoundary
          frame={(message, forget) => (
            // This one always closes, and says so to whoever opened it: it can be opened again.
            <PaperDialog
              visible={isShown}
              onDismiss={() => {
                forget();
                setIsOpen(false);
                props.onDismiss?.();
              }}
            >
              {message}
            </PaperDialog>
          )}
        >
          <PaperDialog {...props} visible={isShown} />
        </ErrorBoundary>
      </View>
    </KeyboardAvoidingView>
  );
}

Dialog.Title = PaperDialog.Title;
Dialog.Content = PaperDialog.Content;
Dialog.ScrollArea = PaperDialog.ScrollArea;
Dialog.Actions = PaperDialog.Actions;
