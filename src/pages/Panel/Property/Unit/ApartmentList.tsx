import { UnitList } from './UnitList';

export default function ApartmentList() {
  return <UnitList spaceType="Apartment" />;
}
