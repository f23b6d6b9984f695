import { strings } from '#/core/texts/strings';
import type { Issue } from '../Issue';

/** Such as "3 floor Unit 301" or "Gym, Common area". */
export function placeInBuilding({ locationType, locationCommonArea, locationFloor, locationUnit }: Issue) {
  const { apartment, commonArea } = strings.tickets.row;
  if (locationType === 'CommonArea') return locationCommonArea ? `${locationCommonArea}, ${commonArea}` : '';
  return [
    locationFloor && strings.formatString(strings.ticketDetail.row.floor, locationFloor),
    locationType === 'Apartment' && apartment,
    locationUnit,
  ]
    .filter(Boolean)
    .join(' ');
}
