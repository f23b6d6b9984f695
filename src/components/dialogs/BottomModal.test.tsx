import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, Text } from 'react-native';
import { PaperProvider } from 'react-native-paper';
import { BottomModal } from './BottomModal';

function Counter() {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`Pressed ${count}`}</Text>;
}

test('a sheet starts anew at each opening, and has the back key for as long as it is open', async () => {
  const keys = new Set<(event: any) => unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    keys.add(listener);
    return { remove: () => keys.delete(listener) };
  });
  const goBack = jest.fn();
  const draw = (isVisible: boolean) => (
    <PaperProvider>
      <BottomModal isVisible={isVisible} onBackButtonPress={goBack}>
        <Counter />
      </BottomModal>
    </PaperProvider>
  );

  render(draw(false));
  expect(screen.queryByText(/Pressed/)).toBeNull();
  screen.rerender(draw(true));
  fireEvent.press(screen.getByText('Pressed 0'));
  screen.getByText('Pressed 1');
  expect([...keys].map((press) => press(null))).toEqual([true]);
  expect(goBack).toHaveBeenCalledTimes(1);

  screen.rerender(draw(false));
  expect(keys.size).toBe(0);
  await waitFor(() => expect(screen.queryByText(/Pressed/)).toBeNull());
  screen.rerender(draw(true));
  screen.getByText('Pressed 0');
});
