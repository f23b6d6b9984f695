import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { AmenityTimes } from './useAvailability';

/** Where the clock of a booking hangs. */
export const TimeZone = ({ times: { timeZoneName } }: { times: AmenityTimes }) =>
  !!timeZoneName && <Text>{`${strings.amenities.reservation.create.timeZone}: ${timeZoneName}`}</Text>;
