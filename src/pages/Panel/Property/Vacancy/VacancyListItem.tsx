import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { StateTag } from '#/components/labels/StateTag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { toAmount, toSurface } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { Unit } from '../Unit';
import type { VacantUnitRow } from '../VacantUnit';
import { VacantUnit } from '../VacantUnit';

type Props = ListRowProps<VacantUnitRow> & { onOpen?: (unit: VacantUnitRow) => void };

export function VacancyListItem({ item, isUnavailable, onOpen }: Props) {
  const { filter, row } = strings.vacantUnits;
  const { status, priority, unitType, area, monthlyPrice, estimateMonthlyPrice } = item;
  const price = unitType === 'Commercial' ? estimateMonthlyPrice : monthlyPrice;
  return (
    <ListItem
      isCard
      title={`${strings.units.name} ${item.name ?? ''}`}
      isUnavailable={isUnavailable}
      callBackHandler={onOpen && (() => onOpen(item))}
      rightItem={<StateTag label={filter.status} state={status} text={VacantUnit.textForStatus(status)} />}
      rows={
        <>
          <KeyValueRow title={filter.priority} value={VacantUnit.textForPriority(priority)} />
          <KeyValueRow isPlain title={strings.units.row.buildingName} value={item.buildingName} />
          <FactLine>
            <KeyValueRow isPlain title={filter.unitType} value={Unit.textForUnitType(unitType)} />
            <KeyValueRow isPlain title={filter.area} value={area ? toSurface(area) : null} />
            <KeyValueRow
              isPlain
              isAmount
              isBold
              title={strings.units.row.monthlyPrice}
              value={monthlyPrice || estimateMonthlyPrice ? toAmount(price) : null}
            />
          </FactLine>
          <KeyValueRow title={row.bedroomsCount} value={item.numberOfBedrooms || null} />
          <KeyValueRow title={row.bathroomsCount} value={item.numberOfBathrooms || null} />
        </>
      }
    />
  );
}
