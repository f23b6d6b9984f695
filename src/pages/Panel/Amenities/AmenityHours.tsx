import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { constants } from '#/core/constants';
import { minutesToHHMM } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { AmenityJson, AmenityWeekday } from './Amenity';

type Day = 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday';
type Props = { amenity: Pick<AmenityJson, Day>; isShown?: (day: AmenityWeekday) => boolean | undefined };

/** When an amenity is open, one row a weekday. */
export function AmenityHours({ amenity, isShown = () => true }: Props) {
  return constants.AmenityWeekDays.map((name) => {
    const hours = amenity[name.toLowerCase() as Day];
    if (!hours || !isShown(hours)) return null;
    return (
      <KeyValueRow
        key={name}
        title={strings.common[name as keyof typeof strings.common] as string}
        value={
          hours.isOpenAllDayLong
            ? strings.amenities.amenities.details.allDay
            : `${minutesToHHMM(hours.startTimeInMinutes)} - ${minutesToHHMM(hours.endTimeInMinutes)}`
        }
      />
    );
  });
}
