import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { globalActions, globalReducer } from './globalSlice';
import { OfflineBanner } from './OfflineBanner';

const { setConnectivity, setActionQueueEmpty } = globalActions;
const offline = 'Unable to reach server';
const sending = 'Synchronizing...';

test('the banner follows the connection and then the waiting writes', () => {
  const store = configureStore({ reducer: { global: globalReducer } });
  store.dispatch(setActionQueueEmpty(false));
  render(
    <Provider store={store}>
      <OfflineBanner />
    </Provider>,
  );
  const seen = () => screen.queryByText(/./)?.props.children ?? null;
  expect(seen()).toBeNull();

  for (const [action, text] of [
    [setConnectivity(false), offline],
    [setConnectivity(true), sending],
    [setConnectivity(false), offline],
    [setConnectivity(true), sending],
    [setActionQueueEmpty(true), null],
    [setActionQueueEmpty(false), null],
  ] as const) {
    act(() => void store.dispatch(action));
    expect(seen()).toBe(text);
  }
});
