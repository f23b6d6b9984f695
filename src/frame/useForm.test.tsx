import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, renderHook } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Alert } from 'react-native';
import { closePage, closePages, navigationRef, stackListeners } from './navigationRef';
import { PageProvider } from './page';
import type { Form } from './useForm';
import { byItself, useForm } from './useForm';
import { useSubmit } from './useSubmit';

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

test('a text was typed over what showed at first, whatever others write there meanwhile', async () => {
  const { result, rerender } = await renderHook(({ note }: { note: string }) => useForm({ note }), {
    initialProps: { note: 'Old' },
  });
  await act(() => result.current.change({ note: 'Old, min' }));
  await rerender({ note: 'Theirs' });
  await act(() => result.current.change({ note: 'Old, mine' }));
  expect(result.current.shown).toEqual({ note: 'Old' });
});

const Stack = createStackNavigator();
let shown: { form: Form<{ note: string }> } & ReturnType<typeof useSubmit>;
const Page = () => {
  shown = { form: useForm({ note: '' }), ...useSubmit() };
  return null;
};
const layout = ({ route, navigation, children }: { route: any; navigation: any; children: ReactElement }) => (
  <PageProvider page={{ key: route.key, navigation }}>{children}</PageProvider>
);

test('Back waits for the answer to a form, asks before it loses one, and closes no other page', async () => {
  const question = jest.spyOn(Alert, 'alert').mockImplementation();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={layout} screenListeners={stackListeners}>
        {['List', 'Record', 'Form'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const pages = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
  const back = () => act(async () => navigationRef.goBack());
  await act(async () => navigationRef.navigate('Record'));
  await act(async () => navigationRef.navigate('Form'));
  await act(async () => shown.form.change({ note: 'Bring the keys' }));

  let refuse: (error: Error) => void;
  await act(async () => void shown.submit(() => new Promise((_, reject) => (refuse = reject))));
  await back();
  expect(pages()).toEqual(['List', 'Record', 'Form']);
  expect(question).not.toHaveBeenCalled();

  await act(async () => refuse(new Error('No')));
  const hasLeft = closePages();
  const [stay] = question.mock.lastCall![2]!;
  stay.onPress!();
  expect(await hasLeft).toBe(false);

  await back();
  const [, leave] = question.mock.lastCall![2]!;
  await act(async () => closePage(navigationRef.getCurrentRoute()!.key));
  await act(async () => leave.onPress!());
  expect(pages()).toEqual(['List', 'Record']);
});
