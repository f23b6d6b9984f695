import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import { LoaderProvider, useLoader } from '#/frame/loader';
import { MessageComposer } from './MessageComposer';

const store = configureStore({ reducer: () => ({ global: { connectivity: { isConnected: true } } }) });

const Told = () => useLoader().text;

test('a double tap sends without a complaint, and an iPhone that corrects the last word brings no text back', async () => {
  render(
    <Provider store={store}>
      <PaperProvider>
        <LoaderProvider>
          <MessageComposer
            conversation="Issues/1"
            everybody={{ name: 'All', placeholder: 'Write' }}
            canWrite
            send={async () => ({})}
          />
          <Text testID="told">
            <Told />
          </Text>
        </LoaderProvider>
      </PaperProvider>
    </Provider>,
  );
  // A busy computer may take longer than a finger.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  const field = screen.getByPlaceholderText('Write');
  fireEvent.changeText(field, 'The heating is bakc');
  await act(async () => fireEvent.press(screen.getByLabelText('Send')));
  await act(async () => {
    fireEvent.press(screen.getByLabelText('Send'));
    await new Promise((wait) => setTimeout(wait, 10));
  });
  expect(screen.getByTestId('told')).toHaveTextContent('');
  fireEvent.changeText(field, 'The heating is back');
  expect(screen.getByPlaceholderText('Write').props.value).toBe('');
});
