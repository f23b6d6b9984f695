import { strings } from '#/core/texts/strings';
import { LoadFailed } from './LoadFailed';
import { Spinner } from './Spinner';

type Props = { isLoading: boolean; error: string | null; reload: () => void };

/** Stands in place of a record that isn't there yet, or couldn't be loaded: `<NotLoaded {...record} />`. */
export function NotLoaded({ isLoading, error, reload }: Props) {
  if (isLoading) return <Spinner style={{ flex: 1, minHeight: 80 }} />;
  return <LoadFailed message={error ?? strings.errors.unexpectedError} onRetry={reload} />;
}
