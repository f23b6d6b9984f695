import { useState } from 'react';
import { Icon } from 'react-native-paper';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { TagsField } from '#/components/documents/TagsField';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import { usePickTicket } from '#/pages/Panel/Expenses/usePickTicket';
import { LinkedTicket } from '../LinkedTicket';
import { BillTypeField } from './BillTypeField';
import { CreateTaskDialog } from './CreateTaskDialog';
import type { EntryTicket, EntryValues } from './entryForm';
import { linkTicket } from './entryForm';
import type { useEntryChoices } from './useEntryChoices';

type Props = {
  form: Form<EntryValues>;
  choices: ReturnType<typeof useEntryChoices>;
  isSaved: boolean;
  /** Notes and ticket can be changed … */
  isOpen: boolean;
  /** … and nothing else. */
  isLocked: boolean;
  needsBuilding: boolean;
};

/** Who worked on what, where, and who pays. */
export function EntryFields({ form, choices, isSaved, isOpen, isLocked, needsBuilding }: Props) {
  const texts = strings.teamTime.timeEntryCreate;
  const isManager = useSelector(({ global }: RootState) => global.setIsManagerInAtLeastOneProject);
  const { values, options, task } = choices;
  const [isCreatingTask, setIsCreatingTask] = useState(false);

  /** Goes along with another place, whose only project must not take over the hours. */
  const sameProject = { projectId: values.projectId ?? form.values.projectId };

  const pick = usePickTicket({ resumes: true });
  const pickTicket = (ticket: EntryTicket | null) =>
    pick({
      ticket,
      buildingName: options.buildings.find(({ value }) => value === values.buildingId)?.name,
      projectName: options.projects.find(({ value }) => value === values.projectId)?.name,
      unitName: options.units.find(({ value }) => value === values.unitId)?.name,
      onPick: (picked) => form.change({ ...sameProject, ...linkTicket(picked as EntryTicket | null) }),
    });

  /** A choice out of a sheet, and what it takes along when it changes. */
  const select = (
    field: 'employeeId' | 'projectId' | 'taskId' | 'buildingId' | 'unitId',
    title: string,
    list: SelectOption[],
    alongWith: Partial<EntryValues> = {},
  ) => ({
    title,
    options: list,
    value: values[field],
    onValueChange(value: number | '') {
      if ((value || null) !== values[field]) form.change({ [field]: value || null, ...alongWith });
    },
    modalLeftTitle: title,
    isUseCloseIcon: true,
    isAutoClose: true,
    disabled: isLocked,
  });

  return (
    <GenericCard>
      {isManager && (
        <BottomModalSelect
          {...select('employeeId', texts.employeeField, options.employees)}
          isRequired
          optionSuffixView={<Icon source="timer-outline" size={20} color={Colors.MONO_3} />}
        />
      )}
      {values.ticket ? (
        <LinkedTicket ticket={values.ticket} onChange={pickTicket} isChangeDisabled={!isOpen} />
      ) : (
        isOpen && <DashedBlueButton title={texts.linkToATicket} onPress={() => pickTicket(null)} />
      )}
      <BottomModalSelect
        {...select('projectId', texts.projectField, options.projects, {
          taskId: null,
          billableType: null,
          ...(isSaved && { buildingId: null, unitId: null, ticket: null }),
        })}
        isRequired
        onChangeConfirmText={isSaved ? strings.teamTime.timeEntryUpdate.changeProjectConfirm : undefined}
        error={isLocked ? null : choices.error}
      />
      <BottomModalSelect
        {...select('taskId', texts.taskField, options.tasks, { billableType: null })}
        isRequired
        disabled={isLocked || !values.projectId}
        onCreateOption={choices.canCreateTask ? () => setIsCreatingTask(true) : undefined}
        createOptionButtonTitle={strings.teamTime.task.createTask}
      />
      {isCreatingTask && (
        <CreateTaskDialog
          projectId={values.projectId!}
          onCreated={(taskId) => {
            form.change({ taskId, billableType: null });
            choices.reloadTasks();
          }}
          onDismiss={() => setIsCreatingTask(false)}
        />
      )}
      {values.billableType && (
        <BillTypeField
          value={values.billableType}
          onChange={(billableType) => form.change({ billableType })}
          canOverride={!!task?.isAllowBillableOverride}
          disabled={isLocked}
        />
      )}
      <BottomModalSelect
        {...select('buildingId', texts.building, options.buildings, { ...sameProject, unitId: null })}
        isRequired={needsBuilding}
        disabled={isLocked || !!values.ticket?.locationBuildingId}
      />
      <BottomModalSelect
        {...select('unitId', texts.space, options.units)}
        disabled={isLocked || !values.buildingId || !!values.ticket?.locationUnitId}
      />
      {(!isLocked || values.tags.length > 0) && <TagsField {...form.field('tags')} disabled={isLocked} />}
      <FormModalRow type={RowType.Note} title={texts.notes} disabled={!isOpen} {...form.field('notes')} />
    </GenericCard>
  );
}
