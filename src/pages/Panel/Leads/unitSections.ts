import { orderBy } from 'es-toolkit';
import type { SelectSection } from '#/components/pickOne/SelectOption';
import { toCurrencyWithDollar } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { UnitOption } from './LeadContactService';

/** "- 2 BR. - 1 BA. - 850 Sq.ft. - $ 950.00": what isn't known is left out. */
function lineOf({ numberOfBedrooms, numberOfBathrooms, area, price }: UnitOption) {
  const texts = strings.leads.create;
  const parts = [
    [numberOfBedrooms, `${numberOfBedrooms} ${texts['abbr-bedrooms']}`],
    [numberOfBathrooms, `${numberOfBathrooms} ${texts['abbr-bathrooms']}`],
    [area, `${area} ${texts['abbr-square-feet']}`],
    [price, toCurrencyWithDollar(price)],
  ] as const;
  return parts.flatMap(([number, text]) => (Number(number) > 0 ? `- ${text}` : [])).join(' ');
}

const statuses = ['Vacant', 'UpcomingVacancy', 'Occupied', 'UpcomingOccupancy'];

/** The units of a building to choose from: what is free first, the highest floor first. */
export function unitSections(units: UnitOption[] | null | undefined): SelectSection[] {
  const sorted = orderBy(units ?? [], [({ floorNumber }) => floorNumber ?? 0], ['desc']);
  return statuses.flatMap((status) => {
    const data = sorted
      .filter(({ vacantStatus }) => vacantStatus === status)
      .map((unit) => ({ value: unit.id, name: unit.name, secondName: lineOf(unit) }));
    return data.length ? { title: getText(`filterValues.vacantStatus.${status}`) ?? status, data } : [];
  });
}
