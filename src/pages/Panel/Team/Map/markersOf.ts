import { Colors } from '#/components/theme/Colors';
import { stringToColour } from '#/components/theme/stringToColour';
import { strings } from '#/core/texts/strings';
import type { MapMarker } from '#/platform/MapMarker';
import type { TeamPositions } from '../positions';
import { reportTime } from '../positions';

/** The buildings and the last position of everybody; of a single person all positions, the older ones small. */
export function markersOf(positions: TeamPositions, isTrail: boolean): MapMarker[] {
  const { buildingGeolocations, employeeGeolocations } = positions;
  const last = strings.teamMap.teamMap.lastKnowLocation;
  const markers: MapMarker[] = [
    ...(buildingGeolocations ?? []).map(({ buildingId, buildingName, unitsCount, latitude, longitude }) => ({
      key: `building-${buildingId}`,
      latitude,
      longitude,
      title: `${buildingName} ${unitsCount} ${strings.units.title}`,
      color: Colors.gunPowder,
      icon: 'office-building' as const,
    })),
    ...(employeeGeolocations ?? []).flatMap(({ employeeName, locations }) =>
      (locations ?? [])
        .slice(0, isTrail ? undefined : 1)
        .map(({ id, latitude, longitude, created }, index) => {
          const time = reportTime(created);
          return {
            key: `position-${id}`,
            latitude,
            longitude,
            title: employeeName ?? '',
            description: index ? time : `${time} (${last})`,
            color: stringToColour(employeeName ?? ''),
            icon: index ? undefined : ('account' as const),
          };
        }),
    ),
  ];
  // Some buildings have no position, and one marker without it would take the whole map down.
  return markers.filter(({ latitude, longitude }) => latitude && longitude);
}
