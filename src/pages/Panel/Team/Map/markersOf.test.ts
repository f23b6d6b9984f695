import { markersOf } from './markersOf';

test('only what has a position stands on the map', () => {
  const building = { buildingName: 'Elm Court', unitsCount: 12, latitude: 45.5, longitude: -73.6 };
  const person = { id: 1, latitude: 45.4, longitude: -73.5, created: '2026-03-04T10:00:00' };
  const positions = {
    buildingGeolocations: [
      { ...building, buildingId: 1 },
      { ...building, buildingId: 2, latitude: null, longitude: null },
    ],
    employeeGeolocations: [{ employeeName: null, locations: [person] }],
  };
  expect(markersOf(positions as never, false).map(({ key }) => key)).toEqual(['building-1', 'position-1']);
});
