import { HeaderHeightContext } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PageFrame } from './PageFrame';

test("the foot of a page stands above the phone's own buttons, and right above the keyboard", async () => {
  const [height, header, buttons, keyboard] = [800, 100, 48, 300];
  const frame = { x: 0, y: 0, width: 390, height };
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets: { top: 0, right: 0, bottom: buttons, left: 0 } }}>
      <HeaderHeightContext.Provider value={header}>
        <PageFrame foot={<Text>Save</Text>}>{null}</PageFrame>
      </HeaderHeightContext.Provider>
    </SafeAreaProvider>,
  );
  const row = screen.getByText('Save').parent!.parent!;
  const page = row.parent!.parent!;
  const roomBelow = () =>
    [page, row].reduce((sum, { props }) => sum + (StyleSheet.flatten(props.style).paddingBottom ?? 0), 0);
  expect(roomBelow()).toBe(buttons);

  await act(async () => {
    fireEvent(page, 'layout', {
      persist() {},
      nativeEvent: { layout: { ...frame, height: height - header } },
    });
    DeviceEventEmitter.emit('keyboardWillShow', {
      duration: 0,
      endCoordinates: { ...frame, screenY: height - keyboard, height: keyboard },
    });
  });
  expect(roomBelow()).toBe(keyboard);
});
