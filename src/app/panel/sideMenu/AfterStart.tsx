import { useDrawerStatus } from '@react-navigation/drawer';
import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';

/** The menu takes as long to draw as the first page: it waits until that one shows, or until somebody opens it. */
export function AfterStart({ children }: { children: ReactNode }) {
  const isOpen = useDrawerStatus() === 'open';
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), 2000);
    return () => clearTimeout(timer);
  }, []);
  if (isOpen && !isDue) setIsDue(true);
  return isDue && children;
}
