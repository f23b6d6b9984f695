import type { AmenityOptions, Occupant } from '../AmenityService';
import type { ReservationValues } from './reservationForm';

/** Who may book an amenity, and who does. */
export function bookerOf(values: ReservationValues, amenity?: AmenityOptions, occupants: Occupant[] = []) {
  const offered = amenity?.bookerTypeOptions ?? [];
  const types = ['Occupant', 'Employee'].filter((type) => !offered.length || offered.includes(type));
  const type = types.length === 1 ? types[0] : values.bookerType;
  const isOccupant = type === 'Occupant';
  const options = isOccupant
    ? occupants.map(({ id, name, language, unitName }) => ({
        value: id,
        name,
        suffix: ` (${(language ?? '').toUpperCase()}) - ${unitName ?? ''}`,
      }))
    : (amenity?.availableEmployees ?? []).map(({ id, name }) => ({ value: id, name, suffix: '' }));
  const id = isOccupant ? values.tenantId : values.employeeId;
  const chosen = options.find(({ value }) => value === id);
  return { types, type, options, id: chosen?.value ?? null, name: chosen?.name };
}

export type Booker = ReturnType<typeof bookerOf>;
