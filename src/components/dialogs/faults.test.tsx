import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { PaperProvider, Portal } from 'react-native-paper';
import { BottomModal } from './BottomModal';
import { Dialog } from './Dialog';

let isBroken = false;

function Content() {
  if (isBroken) throw new Error('A fault');
  return <Text>Content</Text>;
}

type Props = { isOpen: boolean; close: () => void };
const kinds = {
  sheet: ({ isOpen, close }: Props) => (
    <BottomModal isVisible={isOpen} onBackdropPress={close}>
      <Content />
    </BottomModal>
  ),
  // One that otherwise closes by its buttons alone.
  modal: ({ isOpen, close }: Props) => (
    <Portal>
      <Dialog visible={isOpen} dismissable={false} onDismiss={close}>
        <Content />
      </Dialog>
    </Portal>
  ),
};

function Page({ kind: Kind }: { kind: (props: Props) => React.ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TextInput placeholder="Note" />
      <Text onPress={() => setIsOpen(true)}>Open</Text>
      <Kind isOpen={isOpen} close={() => setIsOpen(false)} />
    </>
  );
}

test.each(['sheet', 'modal'] as const)('a fault in a %s costs nothing on the page below', async (kind) => {
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  render(
    <PaperProvider>
      <Page kind={kinds[kind]} />
    </PaperProvider>,
  );
  const field = screen.getByPlaceholderText('Note');
  isBroken = true;
  fireEvent.press(screen.getByText('Open'));
  screen.getByText('Unexpected Error');

  // It closes by a press beside it, and the next opening starts anew.
  fireEvent.press(screen.getByTestId(`${kind}-backdrop`, { includeHiddenElements: true }));
  await waitFor(() => expect(screen.queryByText('Unexpected Error')).toBeNull());
  isBroken = false;
  fireEvent.press(screen.getByText('Open'));
  screen.getByText('Content');
  expect(screen.getByPlaceholderText('Note')).toBe(field);
});
