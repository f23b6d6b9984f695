import type { ListRowProps } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toCurrencyWithDollar } from '#/core/formats';
import { IconLine } from '../IconLine';
import { PlaceCard } from '../PlaceCard';
import type { UnitRow } from '../Unit';
import { Unit } from '../Unit';

type Props = ListRowProps<UnitRow> & { onOpen?: (unit: UnitRow) => void; canViewCurrentPrice?: boolean };

export function UnitListItem({ item, isUnavailable, onOpen, canViewCurrentPrice }: Props) {
  const status = Unit.textForVacantStatus(item.vacantStatus);
  const price = canViewCurrentPrice && toCurrencyWithDollar(item.currentPrice);
  return (
    <PlaceCard
      title={item.name}
      titleSuffix={Unit.textForFloor(item.floorName)}
      picture={item.featuredImage?.url}
      isUnavailable={isUnavailable}
      onPress={onOpen && (() => onOpen(item))}
    >
      <IconLine icon="office-building-outline" text={item.buildingName} />
      <IconLine icon="hammer-wrench" text={Unit.textForRenovationStatus(item.renovationStatus)} />
      <Text style={{ fontSize: 15, lineHeight: 20, color: Colors.gunPowder }}>
        {price ? `${status} - ${price}` : status}
      </Text>
    </PlaceCard>
  );
}
