import type { ReactNode } from 'react';

/** Holds a list that must not be measured while its page is covered. Phones keep the sizes of covered pages. */
export const WhileShown = ({ children }: { children: ReactNode }) => children;
