import { UnitList } from './UnitList';

export default function StorageList() {
  return <UnitList spaceType="StorageUnit" />;
}
