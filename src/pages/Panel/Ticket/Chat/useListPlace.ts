import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

interface ListPlace {
  hasSize: boolean;
  onScroll?: () => void;
}

/** Phones leave a list as it is while another page covers it. */
export const useListPlace = (_list: RefObject<FlashListRef<any> | null>): ListPlace => ({ hasSize: true });
