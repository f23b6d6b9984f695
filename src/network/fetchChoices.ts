import { strings } from '#/core/texts/strings';
import { RequestError } from './errors';
import { NetworkService } from './NetworkService';

/** The choices of a form. A copy stays on the device, so that it can be filled in without a connection too. */
export const fetchChoices = <Item>(endpoint: string) =>
  NetworkService.getResource({
    endpoint,
    save: true,
    storageKey: `choices ${endpoint}`,
    toState(reply: { list?: Item[] | null } | null) {
      if (!reply) throw new RequestError(strings.errors.internetRequired);
      return reply.list ?? [];
    },
  });
