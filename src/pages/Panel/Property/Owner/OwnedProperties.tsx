import { KeyValueRow } from '#/components/cards/KeyValueRow';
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
        <>
          {!!propertyType && <KeyValueRow title={labels.type} value={propertyType} />}
          {!!address && <KeyValueRow title={labels.address} value={address} />}
        </>
      )}
    />
  );
}
