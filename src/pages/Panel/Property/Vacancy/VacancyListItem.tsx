import { CardData } from '#/components/cards/CardData';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { toAmount, toSurface } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { Unit } from '../Unit';
import type { VacantUnitRow } from '../VacantUnit';
import { VacantUnit } from '../VacantUnit';

type Props = ListRowProps<VacantUnitRow> & { onOpen?: (unit: VacantUnitRow) => void };

export function VacancyListItem({ item, isUnavailable, onOpen }: Props) {
  const { filter, row } = strings.vacantUnits;
  const { status, priority, unitType, area, monthlyPrice, estimateMonthlyPrice } = item;
  const price = unitType === 'Commercial' ? estimateMonthlyPrice : monthlyPrice;
  const rows = KeyValueCard.rows([
    [filter.status, VacantUnit.textForStatus(status)],
    [filter.priority, VacantUnit.textForPriority(priority)],
    [strings.units.row.buildingName, item.buildingName],
    [filter.unitType, Unit.textForUnitType(unitType)],
    [filter.area, area && toSurface(area)],
    [strings.units.row.monthlyPrice, !!(monthlyPrice || estimateMonthlyPrice) && toAmount(price)],
    [row.bedroomsCount, item.numberOfBedrooms],
    [row.bathroomsCount, item.numberOfBathrooms],
  ]);
  return (
    <ListItem
      isCard
      title={`${strings.units.name} ${item.name ?? ''}`}
      isUnavailable={isUnavailable}
      callBackHandler={onOpen && (() => onOpen(item))}
      rows={<CardData data={rows} />}
    />
  );
}
