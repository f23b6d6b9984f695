import { render } from '@testing-library/react-native';
import { WebPage } from './WebPage';

const mockWebView = jest.fn((_props: { source: { baseUrl: string; html: string } }) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: any) => mockWebView(props) }));

test('the site finds the login of its user, and nothing of the one before', async () => {
  await render(<WebPage title="Payments" url="https://own.test/t/leases?&mobile=true" token="new" />);
  const { baseUrl, html } = mockWebView.mock.lastCall![0].source;
  const stored = new Map([
    ['access_token', 'old'],
    ['cart', 'old'],
  ]);
  const localStorage = {
    clear: () => stored.clear(),
    setItem: (key: string, value: string) => stored.set(key, value),
  };
  const found = jest.fn((_address: string) => Object.fromEntries(stored));
  new Function('localStorage', 'location', html.replace(/<\/?script>/g, ''))(localStorage, {
    replace: found,
  });
  expect(baseUrl).toBe('https://own.test');
  expect(found).toHaveBeenCalledWith('https://own.test/t/leases?&mobile=true');
  expect(found).toHaveReturnedWith({ access_token: 'new' });
});
