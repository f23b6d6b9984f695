import type { KeyValueCard } from './KeyValueCard';

/** A titled group of rows inside a card. */
export interface GroupedKeyValueCard {
  title: string | null | undefined;
  items: KeyValueCard[];
  /** Makes the title a link. */
  titleClickHandler: (() => void) | null;
}

export const GroupedKeyValueCard = {
  state: (
    title: string | null | undefined,
    items?: KeyValueCard[] | null,
    titleClickHandler: (() => void) | null = null,
  ): GroupedKeyValueCard => ({ title, items: items ?? [], titleClickHandler }),
};
