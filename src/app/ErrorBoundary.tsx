import type { ReactNode } from 'react';
import { Component } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { AfterFault } from '#/frame/page';
import { reportError } from '#/platform/crashReports';

/** Keeps a fault in one screen from emptying all of them, and lets the user try that screen again. */
export class ErrorBoundary extends Component<{ children: ReactNode }> {
  state = { failed: false, hasFailed: false };

  static getDerivedStateFromError = () => ({ failed: true, hasFailed: true });

  componentDidCatch(error: Error) {
    reportError(error);
  }

  render() {
    const { failed, hasFailed } = this.state;
    if (!failed) return <AfterFault value={hasFailed}>{this.props.children}</AfterFault>;
    return (
      <View style={styles.screen}>
        <Text style={styles.text}>{strings.errors.unexpectedError}</Text>
        <Pressable role="button" onPress={() => this.setState({ failed: false })}>
          <Text style={[styles.text, styles.button]}>{strings.errors.tryAgain}</Text>
        </Pressable>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  text: { fontSize: 16, color: '#3A3A56', textAlign: 'center' },
  button: { color: '#2E31A4', fontWeight: '700', padding: 12 },
});
