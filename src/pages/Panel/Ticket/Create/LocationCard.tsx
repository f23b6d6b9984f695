import { GenericCard } from '#/components/cards/GenericCard';
import { Select } from '#/components/forms/Select';
import { LoadFailed } from '#/components/lists/LoadFailed';
import { SingleSelectPicker } from '#/components/pickers/SingleSelectPicker';
import { Colors } from '#/components/theme/Colors';
import { CustomSegmentedControlTab } from '#/components/theme/CustomSegmentedControlTab';
import { strings } from '#/core/texts/strings';
import type { TicketForm } from '../createForm';
import { UNSPECIFIED } from '../createForm';
import type { RecipientType } from '../Issue';
import type { TicketCreateOptions } from '../IssueCreateOptions';
import { ticketFormRules } from './ticketFormRules';
import { useSpaces } from './useSpaces';

const areas = ['None', 'CommonArea', 'Apartment'];

type Place = Pick<TicketForm, 'building' | 'area' | 'commonArea' | 'floor' | 'unit'>;

type Props = {
  isManager: boolean;
  options: TicketCreateOptions;
  recipientType: RecipientType;
  place: Place;
  submitted: boolean;
  onChange: (place: Partial<Place>) => void;
};

/** Where the ticket belongs. Managers choose a kind of area, tenants the common area or one of their units. */
export function LocationCard({ isManager, options, recipientType, place, submitted, onChange }: Props) {
  const { create } = strings.tickets;
  const building = place.building as number | null;
  const spaces = useSpaces(building, options, recipientType);
  if (options.showLocation === false) return null;

  const commonArea = { value: 'CommonArea', name: create.commonArea };
  const withMark = (label: string) => `${label} ${create.required}`;
  const hasNoUnit = building !== null && !spaces.isLoading && !spaces.hasFailed && !spaces.units.length;
  const chooseArea = (area: TicketForm['area']) =>
    onChange({ area, commonArea: null, floor: null, unit: null });
  const chooseBuilding = (id: number) => {
    // A tenant's area may be a unit, which the new building does not have.
    const area = areas.includes(place.area as string) ? place.area : null;
    onChange({ building: id, area, commonArea: null, floor: null, unit: null });
  };

  return (
    <GenericCard title={create.location}>
      {isManager && (
        <CustomSegmentedControlTab
          values={[create.unspecified, create.commonArea, create.unit]}
          selectedIndex={areas.indexOf(place.area as string)}
          onTabPress={(index) => chooseArea(areas[index])}
          containerStyle={{ width: '100%', marginTop: 5 }}
          tabTextStyle={{ fontSize: 14 }}
        />
      )}
      <SingleSelectPicker
        title={create.building}
        placeholder={withMark(create.building)}
        options={options.buildingOptions}
        selectedOptionId={building}
        onSelectedOptionIdChange={chooseBuilding}
        autoClose
        error={submitted && building === null ? strings.errors.fieldRequired : null}
      />
      {spaces.hasFailed && place.area !== 'None' && (
        <LoadFailed message={strings.errors.listFailed} onRetry={spaces.retry} />
      )}
      {!isManager && (
        <Select
          borderColor={Colors.warmererGrey}
          title={create.area}
          placeholder={withMark(create.area)}
          options={[commonArea, ...spaces.units]}
          value={place.area}
          onValueChange={chooseArea}
          requirements={ticketFormRules.area()}
          submitted={submitted}
          autoSelect={false}
          loading={spaces.isLoading}
        />
      )}
      {place.area === 'CommonArea' && (
        <>
          <Select
            borderColor={Colors.warmererGrey}
            title={create.commonArea}
            placeholder={withMark(create.commonArea)}
            options={options.commonAreaOptions}
            value={place.commonArea}
            onValueChange={(id) => onChange({ commonArea: id })}
            requirements={ticketFormRules.commonArea()}
            submitted={submitted}
          />
          <Select
            borderColor={Colors.warmererGrey}
            title={create.floor}
            placeholder={create.floor}
            options={[{ value: UNSPECIFIED, name: create.unspecifiedFloor }, ...spaces.floors]}
            value={place.floor}
            onValueChange={(floor) => onChange({ floor })}
            autoSelect={false}
            loading={spaces.isLoading}
          />
        </>
      )}
      {place.area === 'Apartment' && (
        <Select
          borderColor={Colors.warmererGrey}
          title={create.unit}
          placeholder={hasNoUnit ? create.noUnitFound : withMark(create.unit)}
          options={spaces.units}
          value={place.unit}
          onValueChange={(unit) => onChange({ unit })}
          requirements={ticketFormRules.area()}
          submitted={submitted}
          autoSelect={false}
          loading={spaces.isLoading}
          disabled={hasNoUnit}
        />
      )}
    </GenericCard>
  );
}
