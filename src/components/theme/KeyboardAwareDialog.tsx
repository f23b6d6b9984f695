import type { ComponentProps } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { Dialog } from 'react-native-paper';

/** A dialog that stays above the keyboard. */
export function KeyboardAwareDialog(props: ComponentProps<typeof Dialog>) {
  return (
    <KeyboardAvoidingView
      pointerEvents="box-none"
      behavior={Platform.OS === 'ios' ? 'padding' : undefined}
      style={StyleSheet.absoluteFill}
    >
      <Dialog {...props} />
    </KeyboardAvoidingView>
  );
}
