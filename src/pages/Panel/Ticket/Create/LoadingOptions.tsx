import { LoadFailed } from '#/components/lists/LoadFailed';
import { LoadingIndicator } from '#/components/theme/LoadingIndicator';
import { strings } from '#/core/texts/strings';

type Props = { hasFailed: boolean; load: () => void };

/** Stands in place of the form until there is something to choose from. */
export const LoadingOptions = ({ hasFailed, load }: Props) =>
  hasFailed ? (
    <LoadFailed message={strings.errors.checkInternetConnection} onRetry={load} />
  ) : (
    <LoadingIndicator style={{ justifyContent: 'center' }} />
  );
