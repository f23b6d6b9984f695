import { NotLoaded } from '#/components/loading/NotLoaded';
import { Text } from '#/components/theme/Text';
import type { IndividualOwnerJson } from '../owners';
import { IndividualOwner } from '../owners';
import { ItemCards } from './ItemCards';
import { shareText } from './shareText';
import type { OwnerTabProps } from './useOwner';
import { useOwner } from './useOwner';

/** The companies that a person owns a part of. */
export default function CompanyShare(props: OwnerTabProps) {
  const owner = useOwner<IndividualOwnerJson>(IndividualOwner, props);
  if (!owner.data) return <NotLoaded {...owner} />;
  return (
    <ItemCards
      items={owner.data.companyShareList}
      titleOf={({ name }) => name}
      rightOf={({ sharePercentage }) => <Text>{shareText(sharePercentage)}</Text>}
    />
  );
}
