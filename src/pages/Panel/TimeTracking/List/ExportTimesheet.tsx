import { Platform } from 'react-native';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { TextLabel } from '#/components/labels/TextLabel';
import { Select } from '#/components/pickOne/Select';
import { CheckItem } from '#/components/switches/CheckItem';
import { strings } from '#/core/texts/strings';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { RequestError } from '#/network/errors';
import { saveOrOpenFile } from '#/network/files';
import type { TimesheetParts } from '../EmployeeTimeService';
import { EmployeeTimeService } from '../EmployeeTimeService';

type Part = keyof TimesheetParts;

const parts: Part[] = [
  'displaySummaryPage',
  'displayTaskTable',
  'displayWeekGrid',
  'displayEmployeeRawTimeEntries',
];
const figures: Part[] = [
  'includeEmployeeCost',
  'includeBilledHours',
  'includeBilledAmount',
  'includeUnsubmittedHours',
];
const none = Object.fromEntries([...parts, ...figures].map((part) => [part, false])) as Record<Part, boolean>;

type Props = { employeeId: number; firstDay: string; onDismiss: () => void };

/** Exports the week of an employee and opens the file. It shows as long as it is mounted. */
export function ExportTimesheet({ employeeId, firstDay, onDismiss }: Props) {
  const texts = strings.timeSheetExport;
  const { submit, isBusy } = useSubmit();
  const form = useForm(
    { ...none, fileType: 'PDF' as 'PDF' | 'CSV' | 'Excel' },
    {
      displaySummaryPage: (_, values) =>
        values.fileType === 'PDF' && !parts.some((part) => values[part]) && texts.pickAtLeastOne,
    },
  );
  const { fileType, ...chosen } = form.values;
  const hasAll = figures.every((part) => chosen[part]);
  const names: Record<Part, string> = {
    displaySummaryPage: texts.summaryPage,
    displayTaskTable: `${texts.taskTable} (${texts.taskTableDescription})`,
    displayWeekGrid: `${texts.weekGrid} (${texts.weekGridDescription})`,
    displayEmployeeRawTimeEntries: texts.employeeRawTimeEntry,
    includeEmployeeCost: texts.employeeCost,
    includeBilledHours: texts.billedHours,
    includeBilledAmount: texts.billedAmount,
    includeUnsubmittedHours: texts.unSubmittedHours,
  };
  const box = (part: Part) => (
    <CheckItem
      key={part}
      name={names[part]}
      value={chosen[part]}
      // The first part goes along: what was said about all of them stands there.
      onPress={() => form.change({ displaySummaryPage: chosen.displaySummaryPage, [part]: !chosen[part] })}
    />
  );

  const send = () =>
    submit(
      async () => {
        const file = await EmployeeTimeService.exportWeek(employeeId, firstDay, fileType, chosen);
        if (!file?.fileContent) throw new RequestError(strings.errors.noDataAvailable);
        return saveOrOpenFile(file, Platform.OS === 'ios' || fileType === 'PDF');
      },
      { onDone: (isSaved) => isSaved && onDismiss() },
    );

  return (
    <FormModal
      visible
      onDismiss={onDismiss}
      renderTitle={() => <FormModal.Title>{texts.exportTitle}</FormModal.Title>}
    >
      <FormModal.Content>
        <TextLabel title={texts.fileFormat} />
        <Select
          title={texts.fileFormat}
          options={(['PDF', 'CSV', 'Excel'] as const).map((value) => ({ value, name: value }))}
          value={fileType}
          onValueChange={(value: typeof fileType) => form.change({ fileType: value })}
          marginTop={0}
        />
        {fileType === 'PDF' && (
          <>
            <TextLabel title={texts.timeDisplay} />
            {!!form.errors.displaySummaryPage && (
              <MyHelperText type="error">{form.errors.displaySummaryPage}</MyHelperText>
            )}
            {parts.map(box)}
            <TextLabel title={texts.include} />
            <CheckItem
              name={texts.all}
              value={hasAll}
              onPress={() => form.change(Object.fromEntries(figures.map((part) => [part, !hasAll])))}
            />
            {figures.map(box)}
          </>
        )}
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.common.cancel}</DialogButton>
        <DialogButton disabled={isBusy} onPress={() => form.isValid() && send()}>
          {strings.owners.export}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
