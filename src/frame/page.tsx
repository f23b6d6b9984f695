import type { ReactNode } from 'react';
import { createContext, useContext } from 'react';

interface OpenPage {
  key: string;
  navigation: {
    addListener(event: 'beforeRemove', listener: (event: any) => void): () => void;
    dispatch: any;
  };
}

const PageContext = createContext<OpenPage | null>(null);

/** The page that a component stands on, also from inside its tabs; null in sheets and dialogs. */
export const usePage = () => useContext(PageContext);

export const PageProvider = ({ page, children }: { page: OpenPage; children: ReactNode }) => (
  <PageContext.Provider value={page}>{children}</PageContext.Provider>
);
