import { strings } from '#/core/texts/strings';
import { RequestError } from './errors';
import { NetworkService } from './NetworkService';

/** What a form offers. A copy stays on the device, so that it can be filled in without a connection too. */
export const fetchOffer = <Reply extends object>(endpoint: string) =>
  NetworkService.getResource({
    endpoint,
    save: true,
    storageKey: `choices ${endpoint}`,
    toState(reply: Reply | null) {
      if (!reply) throw new RequestError(strings.errors.internetRequired);
      return reply;
    },
  });

/** The choices alone. */
export const fetchChoices = async <Item>(endpoint: string) =>
  (await fetchOffer<{ list?: Item[] | null }>(endpoint)).list ?? [];
