import { act, renderHook } from '@testing-library/react-native';
import { LoaderProvider, useLoader } from './loader';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Runs what a worker does with the record it was given, then lists what the overlay showed on the way. */
async function watch(work: (loader: ReturnType<typeof useLoader>) => void, ...waits: number[]) {
  const shown: string[] = [];
  const { result } = await renderHook(
    () => {
      const loader = useLoader();
      shown.push([loader.status, loader.text].join(' ').trim());
      return loader;
    },
    { wrapper: LoaderProvider },
  );
  await act(async () => work(result.current));
  for (const wait of waits) await act(async () => jest.advanceTimersByTime(wait));
  return shown;
}

test('a quick operation never shows the spinner', async () => {
  const quick = watch(
    (loader) => {
      loader.start(250);
      setTimeout(() => loader.setStatus('success', 0, 'Saved'), 100);
    },
    100,
    1,
    1000,
  );
  expect(await quick).toEqual(['hidden', 'success Saved']);
});

test('a slow operation shows it until its result', async () => {
  const slow = watch(
    (loader) => {
      loader.start(250);
      setTimeout(() => loader.setStatus('error', 0, 'Refused'), 300);
      setTimeout(() => loader.start(), 400);
    },
    250,
    50,
    1,
    100,
  );
  expect(await slow).toEqual(['hidden', 'loading', 'error Refused', 'loading']);
});

test('a late spinner is cancelled only through its own record', async () => {
  const { result } = await renderHook(useLoader, { wrapper: LoaderProvider });
  const worker = result.current;
  await act(async () => {
    worker.setStatus('error', null, 'Another one failed');
    worker.start(250);
  });
  const overlay = result.current;
  await act(async () => overlay.setStatus('hidden'));
  expect(result.current.status).toBe('hidden');
  await act(async () => jest.advanceTimersByTime(250));
  expect(result.current.status).toBe('loading');
});
