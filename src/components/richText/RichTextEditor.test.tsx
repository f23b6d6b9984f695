import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { PaperProvider } from 'react-native-paper';
import { strings } from '#/core/texts/strings';
import type { RichTextHandle } from './RichTextEditor';
import { RichTextEditor } from './RichTextEditor';

const mockWebView = jest.fn((_props: any) => null);
jest.unmock('expo/dom/internal');
jest.mock('@expo/dom-webview', () => ({ WebView: (props: any) => mockWebView(props) }));
jest.mock('react-native/Libraries/Core/Devtools/getDevServer', () => ({
  default: () => ({ url: 'http://localhost' }),
}));

test('the editor works while a phone still loads its web view, and after the phone has ended that', async () => {
  const editor = createRef<RichTextHandle>();
  render(<RichTextEditor ref={editor} html="Old" actions={['bold']} />, { wrapper: PaperProvider });
  await waitFor(() => expect(mockWebView).toHaveBeenCalled());
  const webView = () => mockWebView.mock.lastCall![0];
  const tell = (type: string, data: object) =>
    act(async () => webView().onMessage({ nativeEvent: { data: JSON.stringify({ type, data }) } }));

  editor.current!.blur();
  fireEvent.press(screen.getByLabelText(strings.richText.bold));

  await tell('$$native_action', { actionId: 'onChange', args: ['New'] });
  act(() => webView().onContentProcessDidTerminate());
  expect(webView().injectedJavaScriptObject.initialProps.props.html).toBe('New');
});
