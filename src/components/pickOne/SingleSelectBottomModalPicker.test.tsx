import { fireEvent, render, screen } from '@testing-library/react-native';
import { SingleSelectBottomModalPicker } from './SingleSelectBottomModalPicker';

// The sheet needs a screen to slide over.
jest.mock('#/components/dialogs/BottomModal', () => ({
  BottomModal: ({ children }: { children: unknown }) => children,
}));

const options = [
  { value: 1, name: 'Painting' },
  { value: 2, name: 'Plumbing' },
];

test.each<[string, { isAutoClose?: boolean; isRequired?: boolean; taps: string[] }, unknown[]]>([
  ['Done without a tap', { taps: ['Done'] }, [2, 'Plumbing']],
  ['another choice', { taps: ['Painting', 'Done'] }, [1, 'Painting']],
  ['the choice taken back', { taps: ['Plumbing', 'Done'] }, ['', '']],
  ['a tap that closes', { isAutoClose: true, taps: ['Painting'] }, [1, 'Painting']],
  [
    'the choice taken back, which does not close',
    { isAutoClose: true, taps: ['Plumbing', 'Done'] },
    ['', ''],
  ],
  ['what a required field holds', { isRequired: true, taps: ['Plumbing'] }, [2, 'Plumbing']],
])('%s is reported once', (_, { taps, ...props }, report) => {
  const onDone = jest.fn();
  const onCancel = jest.fn();
  render(
    <SingleSelectBottomModalPicker
      isVisible
      options={options}
      selectedKey={2}
      {...props}
      onDone={onDone}
      onCancel={onCancel}
    />,
  );
  for (const text of taps) {
    expect(onCancel).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText(text));
  }
  expect(onDone.mock.calls).toEqual([report]);
  expect(onCancel).toHaveBeenCalledTimes(1);
});
