import { UnitList } from './UnitList';

export default function ParkingList() {
  return <UnitList spaceType="Parking" />;
}
