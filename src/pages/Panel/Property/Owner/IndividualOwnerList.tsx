import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { strings } from '#/core/texts/strings';
import { IconLine } from '../IconLine';
import type { IndividualOwnerRow } from '../owners';
import { IndividualOwner } from '../owners';
import { GenerateStatement } from './GenerateStatement';
import { OwnerList } from './OwnerList';

export default function IndividualOwnerList() {
  const labels = strings.owners.row;
  return (
    <OwnerList<IndividualOwnerRow>
      model={IndividualOwner}
      menu="individualOwners"
      plusHeader={<GenerateStatement />}
      describe={(owner) => ({
        counts: <Counts {...owner} />,
        rows: [
          [labels.address, owner.address],
          [labels.phone, owner.mobileNumber, 'phone'],
        ],
      })}
    />
  );
}

/** How much somebody owns; what there is none of does not show. */
function Counts({ numberOfBuildings, numberOfUnits, numberOfCompanies }: IndividualOwnerRow) {
  const labels = strings.owners.filters;
  const counts = [
    { icon: 'office-building-outline', label: labels.numberOfBuildings, text: numberOfBuildings },
    { icon: 'home-outline', label: labels.numberOfUnits, text: numberOfUnits },
    { icon: 'city-variant-outline', label: labels.numberOfCompanies, text: numberOfCompanies },
  ].filter(({ text }) => text > 0);
  if (!counts.length) return null;
  return (
    <FactLine>
      {counts.map((count) => (
        <KeyValueRow key={count.icon} viewValue={<IconLine {...count} />} />
      ))}
    </FactLine>
  );
}
