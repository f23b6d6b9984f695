import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { BottomModalSelect } from '#/components/pickers/BottomModalSelect';
import { BottomSaveButton } from '#/components/theme/BottomSaveButton';
import { Colors } from '#/components/theme/Colors';
import { toDateDisplayFormat } from '#/core/formats';
import { decodeHTMLEntities, stripHtml } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { errorMessage } from '#/network/errors';
import { TicketService } from '../TicketService';
import type { WorkOrderOptions } from './suitespotCategory';
import { suitespotCategory } from './suitespotCategory';

type Params = {
  ticketInfo: {
    ticketId: number;
    /** HTML. */
    ticketDescription?: string;
    createdOn?: string;
    createdBy?: string;
  };
  reloadDetail?: () => void;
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

const required = ['buildingPropertyId', 'categoryId', 'subCategoryId', 'shortDescription'] as const;

/** Hands a ticket to the outside work-order service. */
export default function CreateSuitespotWorkOrder() {
  const { ticketInfo, reloadDetail } = useRoute<RouteProp<{ CreateSuitespotWorkOrder: Params }>>().params;
  const { ticketId, ticketDescription = '', createdOn, createdBy } = ticketInfo;
  const loader = useLoader();
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();
  const texts = strings.ticketDetail.suitespot;

  const [options, setOptions] = useState<WorkOrderOptions | null>(null);
  const [missing, setMissing] = useState<string[]>([]);
  const [form, setForm] = useState<Form>(() => {
    const shortDescription = stripHtml(decodeHTMLEntities(ticketDescription));
    const { row } = strings.tickets;
    const creation = `${row.createdOn}: ${toDateDisplayFormat(createdOn)} \n ${row.createdBy}: ${createdBy}`;
    return {
      accessInfo: null,
      buildingPropertyId: null,
      categoryId: null,
      longDescription: `${shortDescription} \n\n ${creation}`,
      shortDescription,
      subCategoryId: null,
      unitPropertyId: null,
    };
  });
  const change = (fields: Partial<Form>) => setForm((current) => ({ ...current, ...fields }));

  useEffect(() => {
    // Without options the fields stay empty, and saving says so.
    TicketService.fetchSuitespotWorkOrderCreateOption(ticketId).then(
      (reply: WorkOrderOptions) => {
        setOptions(reply);
        change(suitespotCategory(reply));
      },
      () => {},
    );
  }, [ticketId]);

  const buildings = options?.suitespotBuildings ?? [];
  const categories = options?.suitespotWorkOrderCategories ?? [];
  const building = buildings.find(({ propertyId }) => propertyId === form.buildingPropertyId);
  const category = categories.find(({ id }) => id === form.categoryId);
  const toOption = (one: { externalId: string; propertyId: number }) => ({
    name: one.externalId,
    value: one.propertyId,
  });
  const error = (field: keyof Form) => (missing.includes(field) ? strings.errors.fieldRequired : null);

  const empty = required.filter((field) => !form[field]);
  const save = async () => {
    setMissing(empty);
    if (empty.length) return;
    loader.start();
    try {
      await TicketService.createSuitespotWorkOrder(ticketId, form);
      reloadDetail?.();
      loader.stop();
      NavigationManager.panel.goBack();
    } catch (problem) {
      loader.setStatus(STATUS.ERROR, 0, errorMessage(problem));
    }
  };

  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={headerHeight} style={{ flex: 1 }}>
      <ScrollView keyboardShouldPersistTaps="handled" style={{ backgroundColor: 'rgb(241, 241, 244)' }}>
        <View style={{ margin: 10, padding: 15, borderRadius: 5, backgroundColor: 'white' }}>
          <BottomModalSelect
            isAutoClose
            isRequired
            title={texts.building}
            placeholder={texts.buildingPlaceholder}
            options={buildings.map(toOption)}
            value={form.buildingPropertyId}
            onValueChange={(value) => change({ buildingPropertyId: value, unitPropertyId: null })}
            error={error('buildingPropertyId')}
          />
          <BottomModalSelect
            isAutoClose
            title={texts.space}
            placeholder={texts.spacePlaceholder}
            options={building ? building.suitespotUnits?.map(toOption) : []}
            value={form.unitPropertyId}
            onValueChange={(value) => change({ unitPropertyId: value || null })}
          />
          <FormModalRow
            isRequired
            type={RowType.Note}
            title={texts.shortDescription}
            value={form.shortDescription}
            onValueChange={(shortDescription) => change({ shortDescription })}
            error={error('shortDescription')}
          />
          <FormModalRow
            type={RowType.Note}
            title={texts.description}
            placeholder={strings.amenities.reservation.placeholder.addText}
            value={form.longDescription}
            onValueChange={(longDescription) => change({ longDescription })}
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
            value={form.categoryId}
            onValueChange={(value) => change({ categoryId: value, subCategoryId: null })}
            error={error('categoryId')}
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
            value={form.subCategoryId}
            onValueChange={(value) => change({ subCategoryId: value })}
            error={error('subCategoryId')}
          />
          <FormModalRow
            type={RowType.String}
            title={texts.entryGranted}
            placeholder={texts.entryGratedPlaceholder}
            value={form.accessInfo}
            onValueChange={(accessInfo) => change({ accessInfo })}
          />
        </View>
      </ScrollView>
      <View style={{ flexDirection: 'row', paddingBottom: bottom }}>
        <BottomSaveButton
          saveTitle={strings.common.save}
          color={empty.length ? Colors.grey : Colors.mountainMeadow}
          onSave={save}
        />
      </View>
    </KeyboardAvoidingView>
  );
}
