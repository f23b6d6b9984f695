/*
 * Shows one space of a lease as a list row with its status, type, building, lease period and, for
 * apartments, rooms and area. The lines are built as data for `CardData`: label and value pairs,
 * with one entry among them that renders itself. Lines that don't suit the kind of space get
 * `false` as their value.
 */
import { CardData } from '#/components/cards/CardData';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { getTimeRange, toCurrency } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import type { Space } from '#/core/records/SpaceModel';
import { SpaceModel } from '#/core/records/SpaceModel';
import { strings } from '#/core/texts/strings';
import { Lease } from '../Lease';

type Props = { space: Space; isLast: boolean; onOpen?: (space: Space) => void };

export function SpaceListItem({ space, isLast, onOpen }: Props) {
  const labels = strings.leaseDetails.spaces;
  const { type, appartmentSubType: subType, area } = space;
  const isUnit = type === 'Apartment';
  // A commercial apartment gives `false` for bedrooms and bathrooms but keeps its area line, which
  // depends on `isUnit` alone.
  const hasRooms = isUnit && space.apartmentType !== 'Commercial';
  // The type line joins only the parts that exist, so a space without a sub type gets no stray
  // brackets, and a sub type without a text shows its raw value. Room counts are made into strings
  // because the number 0 would count as no value. A missing or zero area of an apartment shows
  // "?".
  const rows = [
    ...KeyValueCard.rows([
      [strings.leases.row.status, Lease.textForStatus(space.status)],
      [strings.leases.row.renewalStatus, Lease.subTextForStatus(space.subStatus)],
      [
        labels.spaceType,
        [
          SpaceModel.textForType(type),
          subType && `(${SpaceModel.textForApartmentSubType(subType) || subType})`,
        ]
          .filter(Boolean)
          .join(' '),
      ],
      [labels.buildingName, space.buildingName],
    ]),
    {
      // Draws its own row in order to hand `isPlain` to `KeyValueRow`. It stands between the two
      // `rows` calls to keep its place in the order.
      render: () => (
        <KeyValueRow isPlain title={labels.leaseStartEnd} value={getTimeRange(space.start, space.end)} />
      ),
    },
    ...KeyValueCard.rows([
      // A studio has 0.
      [labels.bedrooms, hasRooms && `${space.numberOfBedrooms ?? ''}`],
      [labels.bathrooms, hasRooms && `${space.numberOfBathrooms ?? ''}`],
      [labels.area, isUnit && (area ? `${toCurrency(area)} ${labels['abbr-square-feet']}` : '?')],
    ]),
  ];
  return (
    <ListItem
      withoutMargin
      isLast={isLast}
      title={space.name}
      callBackHandler={onOpen && (() => onOpen(space))}
      rows={<CardData data={rows} />}
    />
  );
}
