import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { RefreshControl } from 'react-native';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';

type Props = Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> & {
  /** Of `useRecord`. */
  reload: () => Promise<string | null | undefined>;
};

/** Lets a page that scrolls be pulled down: its ring turns until the answer is there, and a failure is told. */
export function PullToRefresh({ reload, ...props }: Props) {
  const loader = useLoader();
  const [isPulled, setIsPulled] = useState(false);
  const refresh = async () => {
    setIsPulled(true);
    const failure = await reload();
    setIsPulled(false);
    if (failure) loader.setStatus(STATUS.ERROR, 0, failure);
  };
  return <RefreshControl {...props} refreshing={isPulled} onRefresh={refresh} />;
}
