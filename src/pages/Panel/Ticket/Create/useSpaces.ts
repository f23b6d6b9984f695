import { useEffect, useState } from 'react';
import type { SelectValue } from '#/core/records/SelectValue';
import type { RecipientType } from '../Issue';
import type { TicketCreateOptions } from '../IssueCreateOptions';
import { TicketService } from '../TicketService';

interface Spaces {
  building: number;
  floors?: SelectValue<number>[];
  units?: SelectValue<number>[];
  hasFailed?: boolean;
}

/** The floors and units of a building; none until they are there. */
export function useSpaces(
  building: number | null,
  { floorOptions, unitOptions }: TicketCreateOptions,
  recipientType: RecipientType,
) {
  const [spaces, setSpaces] = useState<Spaces | null>(null);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (building === null) return;
    // An answer about the former building comes too late.
    let isCurrent = true;
    Promise.all([
      floorOptions[building] ?? TicketService.getFloorCreateOptions(recipientType, building),
      unitOptions[building] ?? TicketService.getUnitCreateOptions(recipientType, building),
    ])
      .then(
        ([floors, units]) => ({ floors, units }),
        () => ({ hasFailed: true }),
      )
      .then((answer) => isCurrent && setSpaces({ building, ...answer }));
    return () => {
      isCurrent = false;
    };
  }, [building, attempt]);

  const current = spaces?.building === building ? spaces : null;
  return {
    floors: current?.floors ?? [],
    units: current?.units ?? [],
    hasFailed: !!current?.hasFailed,
    isLoading: building !== null && !current,
    retry: () => {
      setSpaces(null);
      setAttempt(attempt + 1);
    },
  };
}
