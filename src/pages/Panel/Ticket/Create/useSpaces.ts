import { useAnswer } from '#/frame/useAnswer';
import type { RecipientType } from '../Issue';
import type { TicketCreateOptions } from './createOptions';
import { getSpaces } from './spaceOptions';

/** The floors and units of a building; none until they are there. */
export function useSpaces(
  building: number | null,
  { floorOptions, unitOptions }: TicketCreateOptions,
  recipientType: RecipientType,
) {
  const { answer, ...question } = useAnswer(
    () =>
      Promise.all([
        floorOptions[building!] ?? getSpaces('Floors', recipientType, building!),
        unitOptions[building!] ?? getSpaces('Units', recipientType, building!),
      ]),
    { about: building },
  );
  const [floors, units] = answer ?? [[], []];
  return { floors, units, ...question };
}
