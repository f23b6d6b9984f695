import { GenericCard } from '#/components/cards/GenericCard';
import { LoadFailed } from '#/components/loading/LoadFailed';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import type { AmenityOptions, Availability, CreateOptions } from '../AmenityService';
import { AmenitySummary } from './AmenitySummary';

type Props = {
  choices?: CreateOptions['availableAmenities'];
  amenityId: number | null;
  onPick: (amenityId: number) => void;
  options: ReturnType<typeof useAmenityOptions>;
};

/** How the chosen amenity can be booked or closed; nothing until one is chosen. */
export const useAmenityOptions = (source: Availability, amenityId: number | null) =>
  useAnswer(async () => (await source.amenity(amenityId!)).data, { about: amenityId });

/** The amenity that a new reservation or closure is about. */
export function AmenityChoice({ choices, amenityId, onPick, options }: Props) {
  const { amenity, pickAnAmenity } = strings.amenities.reservation.create;
  const chosen: AmenityOptions | undefined = options.answer;
  return (
    <GenericCard title={amenity}>
      <BottomModalSelect
        isAutoClose
        isRequired
        title={pickAnAmenity}
        placeholder={amenity}
        options={(choices ?? []).map(({ id, amenityName, location }) => ({
          value: id,
          name: amenityName,
          suffix: location ? ` - ${location}` : '',
        }))}
        value={amenityId}
        onValueChange={(id) => onPick(id)}
        loading={options.isLoading}
      />
      {options.error && !chosen && <LoadFailed message={options.error} onRetry={options.reload} />}
      {chosen && <AmenitySummary amenity={chosen} />}
    </GenericCard>
  );
}
