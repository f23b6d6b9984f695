import { GenericCard } from '#/components/cards/GenericCard';
import { LoadFailed } from '#/components/loading/LoadFailed';
import { Select } from '#/components/pickOne/Select';
import { SingleSelectPicker } from '#/components/pickOne/SingleSelectPicker';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import type { RecipientType } from '../Issue';
import type { TicketCreateOptions } from './createOptions';
import type { TicketForm } from './ticketForm';
import { UNSPECIFIED } from './ticketForm';
import { useSpaces } from './useSpaces';

const areas = ['None', 'CommonArea', 'Apartment'];

type Props = {
  isTenant: boolean;
  options: TicketCreateOptions;
  recipientType: RecipientType;
  form: Form<TicketForm>;
};

/** Where the ticket belongs. Managers choose a kind of area, tenants the common area or one of their units. */
export function LocationCard({
  isTenant,
  options,
  recipientType,
  form: { values, field, errors, change },
}: Props) {
  const { create } = strings.tickets;
  const { building, area } = values;
  const spaces = useSpaces(building, options, recipientType);
  if (options.showLocation === false) return null;

  const withMark = (label: string) => `${label} ${create.required}`;
  const hasNoUnit = building !== null && !spaces.isLoading && !spaces.error && !spaces.units.length;
  const nowhere = { commonArea: null, floor: null, unit: null };
  const select = { loading: spaces.isLoading, autoSelect: false };

  return (
    <GenericCard title={create.location}>
      {!isTenant && (
        <CustomSegmentedControlTab
          values={[create.unspecified, create.commonArea, create.unit]}
          selectedIndex={areas.indexOf(area as string)}
          onTabPress={(index) => change({ area: areas[index], ...nowhere })}
          containerStyle={{ width: '100%', marginTop: 5 }}
          tabTextStyle={{ fontSize: 14 }}
        />
      )}
      <SingleSelectPicker
        title={create.building}
        placeholder={withMark(create.building)}
        options={options.buildingOptions}
        selectedOptionId={building}
        onSelectedOptionIdChange={(id) =>
          // A tenant's area may be a unit, which the new building does not have.
          change({ building: id, area: areas.includes(area as string) ? area : null, ...nowhere })
        }
        autoClose
        error={errors.building}
      />
      {spaces.error && area !== 'None' && (
        <LoadFailed message={strings.errors.listFailed} onRetry={spaces.reload} />
      )}
      {isTenant && (
        <Select
          {...select}
          title={create.area}
          placeholder={withMark(create.area)}
          options={[{ value: 'CommonArea', name: create.commonArea }, ...spaces.units]}
          {...field('area')}
          onValueChange={(chosen) => change({ area: chosen, ...nowhere })}
        />
      )}
      {area === 'CommonArea' && (
        <>
          <Select
            title={create.commonArea}
            placeholder={withMark(create.commonArea)}
            options={options.commonAreaOptions}
            {...field('commonArea')}
          />
          <Select
            {...select}
            title={create.floor}
            placeholder={create.floor}
            options={[{ value: UNSPECIFIED, name: create.unspecifiedFloor }, ...spaces.floors]}
            {...field('floor')}
          />
        </>
      )}
      {area === 'Apartment' && (
        <Select
          {...select}
          title={create.unit}
          placeholder={hasNoUnit ? create.noUnitFound : withMark(create.unit)}
          options={spaces.units}
          {...field('unit')}
          disabled={hasNoUnit}
        />
      )}
    </GenericCard>
  );
}
