import { useEffect, useEffectEvent } from 'react';
import { cacheOwner } from '#/network/credentials';
import type { Draft } from './MessageComposer';

/** Messages that could not be sent, the newest first, by their writer and conversation. */
const returned = new Map<string, Draft[]>();
/** What looks for them: all conversations that are open, the topmost first. */
let open: (() => void)[] = [];

/**
 * Gives a message back that could not be sent, also when its writer has left the conversation meanwhile: `take` gets
 * it as soon as that is open again.
 */
export function useReturned(conversation: string, take: (draft: Draft) => void) {
  const key = `${cacheOwner()} ${conversation}`;
  const look = useEffectEvent(() => {
    const drafts = returned.get(key) ?? [];
    returned.delete(key);
    drafts.forEach(take);
  });
  useEffect(() => {
    const listener = () => look();
    listener();
    open = [listener, ...open];
    return () => {
      open = open.filter((other) => other !== listener);
    };
  }, [key]);

  return (draft: Draft) => {
    returned.set(key, [draft, ...(returned.get(key) ?? [])]);
    for (const listener of open) listener();
  };
}
