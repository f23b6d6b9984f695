import { CardData } from '#/components/cards/CardData';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import type { OwnedProperty } from '../owners';
import { ItemCards } from './ItemCards';

/** What an owner owns. */
export function OwnedProperties({ items }: { items?: OwnedProperty[] | null }) {
  const labels = strings.individualOwnerDetails.properties;
  return (
    <ItemCards
      items={items}
      titleOf={({ propertyName }) => propertyName}
      rowsOf={({ propertyType, address }) => (
        <CardData
          data={KeyValueCard.rows([
            [labels.type, propertyType],
            [labels.address, address],
          ])}
        />
      )}
    />
  );
}
