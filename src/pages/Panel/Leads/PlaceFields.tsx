import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import type { UnitOption } from './LeadContactService';
import { LeadContactService } from './LeadContactService';
import { unitSections } from './unitSections';

export interface Place {
  buildingId: number | null;
  unitId: number | null;
}

type List<Item> = Promise<{ list?: Item[] | null }>;

type Props = {
  value: Place;
  /** `form.change`: a new building brings no unit along. */
  onChange: (place: Partial<Place>) => void;
  errors?: Partial<Record<keyof Place, string>>;
  buildingLabel?: string;
  unitLabel?: string;
  isUnitRequired?: boolean;
  disabled?: boolean;
  /** Where the choices come from, if not from those of the leads. */
  fetchBuildings?: () => List<IdNameOption<number>>;
  fetchUnits?: (buildingId: number) => List<UnitOption>;
};

/** Asks for a building and then for one of its units. */
export function PlaceFields({
  value: { buildingId, unitId },
  onChange,
  errors = {},
  buildingLabel = strings.leads.create.building,
  unitLabel = strings.leads.create.unit,
  isUnitRequired,
  disabled,
  fetchBuildings = LeadContactService.fetchBuildings,
  fetchUnits = LeadContactService.fetchUnits,
}: Props) {
  const buildings = useAnswer(fetchBuildings);
  const units = useAnswer(() => fetchUnits(buildingId!), { about: buildingId });
  const sections = unitSections(units.answer?.list);
  const unit = sections.flatMap(({ data }) => data).find(({ value }) => value === unitId);
  const common = { isAutoClose: true, isUseCloseIcon: true };
  return (
    <>
      <BottomModalSelect
        {...common}
        isRequired
        title={buildingLabel}
        placeholder={strings.leads.create.building}
        options={(buildings.answer?.list ?? []).map(({ id, name }) => ({ value: id, name }))}
        loading={buildings.isLoading}
        disabled={disabled}
        value={buildingId}
        onValueChange={(id) => id !== buildingId && onChange({ buildingId: id || null, unitId: null })}
        error={errors.buildingId ?? buildings.error}
      />
      <BottomModalSelect
        {...common}
        isSectionList
        itemName="LeadUnit"
        isRequired={isUnitRequired}
        title={unitLabel}
        placeholder={strings.leads.create.unit}
        options={sections}
        loading={units.isLoading}
        disabled={disabled || !buildingId}
        value={unitId}
        selectedName={unit && [unit.name, unit.secondName].filter(Boolean).join(' ')}
        onValueChange={(id) => onChange({ unitId: id || null })}
        error={errors.unitId ?? units.error}
      />
    </>
  );
}
