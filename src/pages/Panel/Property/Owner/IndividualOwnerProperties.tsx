import { NotLoaded } from '#/components/loading/NotLoaded';
import type { IndividualOwnerJson } from '../owners';
import { IndividualOwner } from '../owners';
import { OwnedProperties } from './OwnedProperties';
import type { OwnerTabProps } from './useOwner';
import { useOwner } from './useOwner';

export default function IndividualOwnerProperties(props: OwnerTabProps) {
  const owner = useOwner<IndividualOwnerJson>(IndividualOwner, props);
  if (!owner.data) return <NotLoaded {...owner} />;
  return <OwnedProperties items={owner.data.propertyList} />;
}
