import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import { MessageComposer } from './MessageComposer';

const store = configureStore({ reducer: () => ({ global: { connectivity: { isConnected: true } } }) });

test('a sent text stays away, although an iPhone corrects its last word as the keyboard goes', async () => {
  render(
    <Provider store={store}>
      <PaperProvider>
        <MessageComposer everybody={{ name: 'All', placeholder: 'Write' }} canWrite send={async () => ({})} />
      </PaperProvider>
    </Provider>,
  );
  const field = screen.getByPlaceholderText('Write');
  fireEvent.changeText(field, 'The heating is bakc');
  await act(async () => fireEvent.press(screen.getByLabelText('Send')));
  fireEvent.changeText(field, 'The heating is back');
  expect(screen.getByPlaceholderText('Write').props.value).toBe('');
});
