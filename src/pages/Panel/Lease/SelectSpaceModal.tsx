import { DialogButton } from '#/components/dialogs/DialogButton';
import { Field } from '#/components/forms/Field';
import { FormModal } from '#/components/forms/FormModal';
import { RowType } from '#/components/forms/FormModalRow';
import { MultiGroupSingleSelectPicker } from '#/components/pickOne/MultiGroupSingleSelectPicker';
import { SingleSelectPicker } from '#/components/pickOne/SingleSelectPicker';
import { numberFormatter } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import type { SpaceKind, SpaceOption } from './LeaseService';
import { LeaseService } from './LeaseService';

/** A space that somebody has chosen. */
export interface SpaceInfo {
  buildingId: number;
  buildingName: string;
  /** Of the unit, parking or storage. */
  unitId: number;
  unitName: string;
  spaceType: SpaceKind;
  /** With two decimals. */
  price: string;
  /** The same for the same space. */
  key: string;
}

type Props = {
  spaceType: SpaceKind;
  showPrice?: boolean;
  onSave: (space: SpaceInfo) => void;
  onDismiss: () => void;
};

/** "101 - 2 BR. - 1 BA. - 850 Sq.ft. - $ 1,200.00 - A1": what is not known is left out. */
function spaceLabel({ name, ...space }: SpaceOption, kind: SpaceKind) {
  const texts = strings.leads.create;
  const size = (value: number | null | undefined, unit: string) => !!value && value > 0 && `${value} ${unit}`;
  const price = `$\u00a0${numberFormatter(space.price)}`;
  const parts =
    kind === 'Unit'
      ? [
          size(space.numberOfBedrooms, texts['abbr-bedrooms']),
          size(space.numberOfBathrooms, texts['abbr-bathrooms']),
          size(space.area, texts['abbr-square-feet']),
          price,
          space.spaceCode,
        ]
      : [price];
  return [name, ...parts].filter(Boolean).join(' - ');
}

/** Asks for one space of a building and its price. It shows as long as it is mounted. */
export function SelectSpaceModal({ spaceType, showPrice = true, onSave, onDismiss }: Props) {
  const { fieldRequired } = strings.errors;
  const texts = strings.application.application.create;
  const form = useForm(
    { buildingId: null as number | null, unitId: null as number | null, price: '0' },
    {
      buildingId: (id) => !id && fieldRequired,
      unitId: (id) => !id && fieldRequired,
      price: (price) => showPrice && !(Number(price) > 0) && texts.spacePriceMinimum,
    },
  );
  const { buildingId, unitId, price } = form.values;
  const buildings = useAnswer(LeaseService.fetchCreateOptionsBuildings);
  const spaces = useAnswer(() => LeaseService.fetchCreateOptionsSpaces(spaceType, buildingId!), {
    about: buildingId,
  });

  const groups = spaces.answer?.list ?? [];
  const findSpace = (id: number | null) =>
    groups.flatMap(({ units }) => units ?? []).find((one) => one.id === id);
  const section = (title: string, isVacant: boolean) => ({
    title,
    data: groups
      .filter(({ vacantStatus }) => (vacantStatus === 'Vacant') === isVacant)
      .flatMap(({ units }) =>
        (units ?? []).map((space) => ({ id: space.id, name: spaceLabel(space, spaceType) })),
      ),
  });

  function chooseSpace(id: number | null) {
    const found = findSpace(id)?.price;
    form.change({ unitId: id, ...(found && { price: found.toFixed(2) }) });
  }

  function save() {
    const building = buildings.answer?.list?.find(({ id }) => id === buildingId);
    const space = findSpace(unitId);
    if (!form.isValid() || !building || !space) return;
    onSave({
      buildingId: building.id,
      buildingName: building.name,
      unitId: space.id,
      unitName: space.name,
      spaceType,
      price,
      key: `${building.id}${spaceType}${space.id}`,
    });
    onDismiss();
  }

  const spaceTitle = texts.spaceType[spaceType];
  return (
    <FormModal visible renderTitle={() => <FormModal.Title>{texts.pleaseSelectSpace}</FormModal.Title>}>
      <FormModal.Content>
        <Field title={strings.common.Buildings} isRequired>
          <SingleSelectPicker
            title={strings.common.Buildings}
            placeholder={strings.common.Buildings}
            options={buildings.answer?.list}
            selectedOptionId={buildingId}
            onSelectedOptionIdChange={(id) => id && form.change({ buildingId: id, unitId: null })}
            error={form.errors.buildingId ?? buildings.error}
            autoClose
          />
        </Field>
        <Field title={spaceTitle} isRequired>
          <MultiGroupSingleSelectPicker
            title={texts.pleaseSelectSpace}
            placeholder={spaceTitle}
            options={[section(strings.documents.vacant, true), section(strings.documents.occupied, false)]}
            selectedOptionId={unitId}
            onSelectedOptionIdChange={chooseSpace}
            error={form.errors.unitId ?? spaces.error}
            autoClose
          />
        </Field>
        {showPrice && (
          <FormModal.Row
            type={RowType.MoneyDollarSignSuffix}
            title={strings.common.Price}
            isRequired
            currencyText="CAD"
            {...form.field('price')}
          />
        )}
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.documents.cancel}</DialogButton>
        <DialogButton onPress={save}>{strings.documents.save}</DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
