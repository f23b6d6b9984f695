import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { globalReducer } from './globalSlice';
import { useAnswer } from './useAnswer';

const store = configureStore({ reducer: { global: globalReducer } });
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const connect = (isConnected: boolean) =>
  act(async () => store.dispatch({ type: 'global/SET_CONNECTIVITY', payload: { isConnected } }));

test('what failed is asked again once the connection is back, or as the user goes on after a while', async () => {
  await connect(true);
  const now = jest.spyOn(Date, 'now');
  const ask = jest.fn().mockRejectedValue({});
  const { result, rerender } = renderHook(() => useAnswer(ask), { wrapper });
  const type = (seconds: number) => {
    now.mockReturnValue(seconds * 1000);
    return act(async () => rerender({}));
  };
  await type(100);
  await type(102);
  expect(ask).toHaveBeenCalledTimes(1);
  await type(110);
  expect(ask).toHaveBeenCalledTimes(2);

  await connect(false);
  await type(120);
  expect(ask).toHaveBeenCalledTimes(2);
  ask.mockResolvedValue('choices');
  await connect(true);
  await type(130);
  expect(ask).toHaveBeenCalledTimes(3);
  expect(result.current).toMatchObject({ answer: 'choices', error: null });
});

test('what shows stays while it is asked again by itself; who asks for it sees that', async () => {
  await connect(true);
  const now = jest.spyOn(Date, 'now').mockReturnValue(100_000);
  const ask = jest.fn().mockRejectedValueOnce({});
  const { result, rerender } = renderHook(() => useAnswer(ask), { wrapper });
  await act(async () => {});
  let answer = (_: unknown) => {};
  ask.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  for (const time of [110_000, 120_000]) {
    now.mockReturnValue(time);
    await act(async () => rerender({}));
  }
  expect(ask).toHaveBeenCalledTimes(2);
  expect(result.current).toMatchObject({ isLoading: false, error: expect.any(String) });

  await act(async () => void result.current.reload());
  expect(result.current).toMatchObject({ isLoading: true, error: null });
  // An address that nobody knows, for example.
  await act(async () => answer(null));
  expect(result.current).toMatchObject({ isLoading: false, error: null });
});
