import { act, renderHook } from '@testing-library/react-native';
import { byItself, useForm } from './useForm';

test('what a form chose by itself is no change, but goes along with one', async () => {
  const { result } = await renderHook(() => useForm({ building: null as number | null, note: '' }));
  await act(() => byItself(() => result.current.change({ building: 7 })));
  expect(result.current).toMatchObject({ isChanged: false, values: { building: 7 } });

  await act(() => result.current.change({ note: 'Bring the keys' }));
  expect(result.current).toMatchObject({
    isChanged: true,
    changes: { building: 7, note: 'Bring the keys' },
  });
});
