import type { ReactNode } from 'react';
import { Component } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { reportError } from '#/platform/crashReports';
import { AfterFault } from './page';

type Props = {
  children: ReactNode;
  /** Draws what the message stands in; a page needs nothing. `forget` lets the children be drawn again. */
  frame?: (message: ReactNode, forget: () => void) => ReactNode;
};

/** Keeps a fault in one page, dialog or sheet from emptying all of them, and lets the user try that one again. */
export class ErrorBoundary extends Component<Props> {
  state = { failed: false, hasFailed: false };

  static getDerivedStateFromError = () => ({ failed: true, hasFailed: true });

  componentDidCatch(error: Error) {
    reportError(error);
  }

  forget = () => this.setState({ failed: false });

  render() {
    const { failed, hasFailed } = this.state;
    const { children, frame } = this.props;
    if (!failed) return <AfterFault value={hasFailed}>{children}</AfterFault>;
    const message = (
      <View style={styles.screen}>
        <Text style={styles.text}>{strings.errors.unexpectedError}</Text>
        <Pressable role="button" onPress={this.forget}>
          <Text style={[styles.text, styles.button]}>{strings.errors.tryAgain}</Text>
        </Pressable>
      </View>
    );
    return frame ? frame(message, this.forget) : message;
  }
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  text: { fontSize: 16, color: '#3A3A56', textAlign: 'center' },
  button: { color: '#2E31A4', fontWeight: '700', padding: 12 },
});
