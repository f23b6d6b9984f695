import type { ReactNode } from 'react';
import { createContext, useContext } from 'react';

interface OpenPage {
  key: string;
  navigation: {
    addListener(event: 'beforeRemove', listener: (event: any) => void): () => void;
    dispatch: any;
  };
}

/** Whether a page is drawn again after a fault. What the device keeps of it may be the cause: it waits for the server. */
export const AfterFault = createContext(false);

const PageContext = createContext<OpenPage | null>(null);

/** The page that a component stands on, also from inside its tabs; null in sheets and dialogs. */
export const usePage = () => useContext(PageContext);

export const PageProvider = ({ page, children }: { page: OpenPage; children: ReactNode }) => (
  <PageContext.Provider value={page}>{children}</PageContext.Provider>
);
