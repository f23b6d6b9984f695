import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Provider } from 'react-redux';
import { globalReducer } from '#/frame/globalSlice';
import { Card } from './Card';

test('a picture above a card gets its height once it has loaded', async () => {
  await render(
    <Provider store={configureStore({ reducer: { global: globalReducer } })}>
      <Card showContent headerImage="https://elsewhere.test/house.png" />
    </Provider>,
  );
  const picture = () => screen.UNSAFE_getByType(Image).props;
  await act(async () => picture().onLoad!({ source: { width: 200, height: 100 } } as never));
  expect(picture().style).toContainEqual({ aspectRatio: 2 });
});
