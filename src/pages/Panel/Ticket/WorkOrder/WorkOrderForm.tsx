import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { PageFrame } from '#/components/forms/PageFrame';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { Colors } from '#/components/theme/Colors';
import { toDateDisplayFormat } from '#/core/formats';
import { htmlToLines } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import type { Rules } from '#/frame/useForm';
import { findErrors, useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import type { Issue } from '../Issue';
import { TicketService } from '../TicketService';
import type { WorkOrderOptions } from './suitespotCategory';
import { suitespotCategory } from './suitespotCategory';

type Params = {
  ticketInfo: Pick<Issue, 'createdOn' | 'createdBy'> & {
    ticketId: number;
    /** HTML. */
    ticketDescription?: string | null;
  };
};

/** The request. Whatever was not chosen is null. */
interface Form {
  accessInfo: string | null;
  buildingPropertyId: number | null;
  categoryId: number | null;
  longDescription: string;
  shortDescription: string;
  subCategoryId: number | null;
  unitPropertyId: number | null;
}

const required = (value: unknown) => !value && strings.errors.fieldRequired;
const rules: Rules<Form> = {
  buildingPropertyId: required,
  categoryId: required,
  subCategoryId: required,
  shortDescription: required,
};

function descriptionsOf({ ticketDescription, createdOn, createdBy }: Params['ticketInfo']) {
  const { row } = strings.tickets;
  const shortDescription = htmlToLines(ticketDescription ?? '');
  const creation = [
    `${row.createdOn}: ${toDateDisplayFormat(createdOn)}`,
    `${row.createdBy}: ${createdBy || row.system}`,
  ];
  return { shortDescription, longDescription: `${shortDescription} \n\n ${creation.join(' \n ')}` };
}

const placeOption = ({ externalId, propertyId }: { externalId: string; propertyId: number }) => ({
  name: externalId,
  value: propertyId,
});

/** Hands a ticket to the outside work-order service. */
export default function WorkOrderForm() {
  const { ticketInfo } = useRoute<RouteProp<{ CreateSuitespotWorkOrder: Params }>>().params;
  const { submit } = useSubmit();
  const offer = useAnswer<WorkOrderOptions>(() =>
    TicketService.fetchSuitespotWorkOrderCreateOption(ticketInfo.ticketId),
  );
  const { values, field, change, isValid } = useForm<Form>(
    {
      accessInfo: null,
      buildingPropertyId: null,
      unitPropertyId: null,
      ...descriptionsOf(ticketInfo),
      ...suitespotCategory(offer.answer),
    },
    rules,
  );
  if (!offer.answer) return <NotLoaded {...offer} />;

  const texts = strings.ticketDetail.suitespot;
  const buildings = offer.answer.suitespotBuildings ?? [];
  const categories = offer.answer.suitespotWorkOrderCategories ?? [];
  const building = buildings.find(({ propertyId }) => propertyId === values.buildingPropertyId);
  const category = categories.find(({ id }) => id === values.categoryId);
  const isComplete = !Object.keys(findErrors(rules, values)).length;

  return (
    <PageFrame
      foot={
        <BottomSaveButton
          saveTitle={strings.common.save}
          color={isComplete ? Colors.mountainMeadow : Colors.grey}
          onSave={() =>
            isValid() &&
            submit(() => TicketService.createSuitespotWorkOrder(ticketInfo.ticketId, values), {
              closes: true,
            })
          }
        />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" style={{ backgroundColor: 'rgb(241, 241, 244)' }}>
        <View style={{ margin: 10, padding: 15, borderRadius: 5, backgroundColor: 'white' }}>
          <BottomModalSelect
            isAutoClose
            isRequired
            title={texts.building}
            placeholder={texts.buildingPlaceholder}
            options={buildings.map(placeOption)}
            {...field('buildingPropertyId')}
            onValueChange={(value) => change({ buildingPropertyId: value, unitPropertyId: null })}
          />
          <BottomModalSelect
            isAutoClose
            title={texts.space}
            placeholder={texts.spacePlaceholder}
            options={building ? building.suitespotUnits?.map(placeOption) : []}
            {...field('unitPropertyId')}
            onValueChange={(value) => change({ unitPropertyId: value || null })}
          />
          <FormModalRow
            isRequired
            type={RowType.Note}
            title={texts.shortDescription}
            {...field('shortDescription')}
          />
          <FormModalRow
            type={RowType.Note}
            title={texts.description}
            placeholder={strings.amenities.reservation.placeholder.addText}
            {...field('longDescription')}
          />
          <BottomModalSelect
            isAutoClose
            isRequired
            title={texts.category}
            placeholder={texts.categoryPlaceholder}
            options={categories.map(({ id, categoryReadableName }) => ({
              name: categoryReadableName,
              value: id,
            }))}
            {...field('categoryId')}
            onValueChange={(value) => change({ categoryId: value, subCategoryId: null })}
          />
          <BottomModalSelect
            isAutoClose
            isRequired
            title={texts.subCategory}
            placeholder={texts.subCategoryPlaceholder}
            options={
              category
                ? category.suitespotWorkOrderSubCategories?.map(({ id, subCategoryReadableName }) => ({
                    name: subCategoryReadableName,
                    value: id,
                  }))
                : []
            }
            {...field('subCategoryId')}
          />
          <FormModalRow
            type={RowType.String}
            title={texts.entryGranted}
            placeholder={texts.entryGratedPlaceholder}
            {...field('accessInfo')}
          />
        </View>
      </ScrollView>
    </PageFrame>
  );
}
