import type { PayloadAction } from '@reduxjs/toolkit';

type ReloadState<Flag extends string> = Record<Flag, boolean> & Record<`${Flag}Count`, number>;

/**
 * A feature's signal that its lists must load again: the flag, and beside it a count of how often it was
 * raised. Lists follow the count, because a flag lowered and raised in one go is never drawn.
 *
 *     const reload = reloadFlag('shouldReload');
 *     createSlice({ initialState: { ...reload.initial }, reducers: { SET_SHOULD_RELOAD: reload.set } })
 *     <SearchList shouldResync={useSelector(state => state.panel.leads.shouldReloadCount)} />
 */
export function reloadFlag<Flag extends string>(flag: Flag) {
  return {
    initial: { [flag]: false, [`${flag}Count`]: 0 } as ReloadState<Flag>,
    set(state: ReloadState<Flag>, { payload }: PayloadAction<boolean>) {
      const fields = state as Record<string, boolean | number>;
      fields[flag] = payload;
      if (payload) fields[`${flag}Count`] = Number(fields[`${flag}Count`]) + 1;
    },
  };
}
