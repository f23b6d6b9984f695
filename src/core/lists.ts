import { uniqBy } from 'es-toolkit';

type List<T> = readonly T[] | null | undefined;

interface WithId {
  id?: number | string | null;
}

export const isFirstItem = <T>(list: List<T>, item: T) => list?.indexOf(item) === 0;

export const isLastItem = <T>(list: List<T>, item: T) =>
  !!list?.length && list.indexOf(item) === list.length - 1;

export const isArrayEmpty = (list: List<unknown>) => !list?.length;

export const arrayCount = (list: List<unknown>) => list?.length ?? 0;

export const countTrue = (list: List<unknown>) => list?.filter((item) => item === true).length ?? 0;

/** A new list in which the record with this id has the new fields too. */
export const updateItemById = <T extends WithId>(
  list: List<T>,
  record: Partial<T> | null | undefined,
): T[] => (list && record ? list.map((item) => (item.id === record.id ? { ...item, ...record } : item)) : []);

export const _isUserExist = (user: WithId, list: List<WithId>) => !!list?.some(({ id }) => id === user.id);

/** Both lists in one; of several records with one id the first stays. */
export const mergeTwoArray = <T extends WithId>(first: T[], second: T[]): T[] =>
  uniqBy([...first, ...second], ({ id }) => id);

/** A card's rounded corners, where it begins and ends a row of joined cards. */
export const renderCardRadiusStyle = (isFirst: boolean, isLast: boolean, isSingle: boolean) => ({
  ...((isSingle || isFirst) && { borderTopLeftRadius: 5, borderTopRightRadius: 5 }),
  ...((isSingle || isLast) && { borderBottomLeftRadius: 5, borderBottomRightRadius: 5 }),
});
