import { xor } from 'es-toolkit';
import { Platform } from 'react-native';
import { DatePicker } from '#/components/dates/DatePicker';
import { YearMonthPicker } from '#/components/dates/YearMonthPicker';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Field } from '#/components/forms/Field';
import { FormModal } from '#/components/forms/FormModal';
import { RowType } from '#/components/forms/FormModalRow';
import { MyHelperText } from '#/components/labels/MyHelperText';
import { TipsRow } from '#/components/labels/TipsRow';
import { MultiSelectSectionPicker } from '#/components/pickSeveral/MultiSelectSectionPicker';
import { CheckItem } from '#/components/switches/CheckItem';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { saveOrOpenFile } from '#/network/files';
import { LeaseService } from '../LeaseService';
import type { RentRoll } from './rentRoll';
import { changeRentRoll, hasManyBuildings, isCsvOnly, partsFor, rentRollBody, tickedParts } from './rentRoll';

/** The first boxes ticked, this month, PDF. */
const start = (): RentRoll => ({
  buildingIds: [],
  isCurrentMonth: true,
  year: dayjs().year(),
  month: dayjs().month() + 1,
  parts: ['unitRentRoll', 'parkingRentRoll', 'upcomingPayments', 'buildingInformation'],
  format: 'PDF',
  useLinkedChargeDueDate: false,
});

/** Orders the rent roll of some buildings and hands over the file. It shows as long as it is mounted. */
export function ExportRentRollModal({ onDismiss }: { onDismiss: () => void }) {
  const labels = strings.leases.rentRollExport;
  const buildings = useAnswer(LeaseService.fetchRentRollCreateOptions);
  const { submit, isBusy } = useSubmit();
  const form = useForm(start, {
    buildingIds: (ids) => !ids.length && strings.errors.fieldRequired,
    parts: (_, values) => !tickedParts(values).length && labels.selectOneReport,
  });
  const { buildingIds, isCurrentMonth, year, month, parts, format, useLinkedChargeDueDate } = form.values;
  const change = (changes: Partial<RentRoll>) => form.change((values) => changeRentRoll(values, changes));
  const hasTooManyParts = format === 'CSV' && tickedParts(form.values).length > 1;

  const send = () =>
    submit(
      async () => {
        const file = await LeaseService.exportRentRollReport(rentRollBody(form.values, dayjs()));
        // Android has no viewer for the others.
        return saveOrOpenFile(file, Platform.OS === 'ios' || format === 'PDF');
      },
      { onDone: (isSaved) => isSaved && onDismiss() },
    );

  return (
    <FormModal
      visible
      onDismiss={onDismiss}
      renderTitle={() => <FormModal.Title>{labels.exportTitle}</FormModal.Title>}
    >
      <FormModal.Content>
        <Field title={labels.buildings}>
          <MultiSelectSectionPicker
            title={labels.buildings}
            options={buildings.answer && [{ data: buildings.answer.list ?? [] }]}
            selectedOptionIds={buildingIds}
            onSelectedOptionIdsChange={(ids) => change({ buildingIds: ids })}
            canSelectAll
            error={form.errors.buildingIds ?? buildings.error}
          />
        </Field>
        <Field title={labels.month}>
          <CustomSegmentedControlTab
            values={[labels.currentMonth, labels.otherMonths]}
            selectedIndex={isCurrentMonth ? 0 : 1}
            onTabPress={(index) => change({ isCurrentMonth: index === 0 })}
            containerStyle={{ width: '100%' }}
          />
        </Field>
        <Field title={labels.chooseMonth}>
          {isCurrentMonth ? (
            <DatePicker disabled mode="yearMonth" value={dayjs()} onValueChange={() => {}} />
          ) : (
            <YearMonthPicker
              selectedYear={year}
              selectedMonth={month}
              startYear={2000}
              endYear={2040}
              confirm={(chosenYear, chosenMonth) => change({ year: chosenYear, month: chosenMonth })}
            />
          )}
        </Field>
        <Field title={labels.include}>
          {partsFor(format).map((part) => (
            <CheckItem
              key={part}
              name={labels[part]}
              value={parts.includes(part)}
              onPress={() => change({ parts: xor(parts, [part]) })}
            />
          ))}
          {hasTooManyParts && <MyHelperText type="error">{labels.onlyCSVSupported}</MyHelperText>}
          {!!form.errors.parts && <MyHelperText type="error">{form.errors.parts}</MyHelperText>}
        </Field>
        <FormModal.Row
          type={RowType.Select}
          title={labels.fileFormat}
          options={[
            { name: labels.pdf, value: 'PDF' },
            { name: labels.csv, value: 'CSV' },
            { name: labels.excel, value: 'Excel' },
          ]}
          value={format}
          onValueChange={(chosen: RentRoll['format']) => change({ format: chosen })}
          disabled={isCsvOnly(form.values)}
        />
        {hasManyBuildings(form.values) && <TipsRow title={labels.csvAlert} />}
        <CheckItem
          name={labels.useLinkedChargeDueDate}
          value={useLinkedChargeDueDate}
          onPress={() => change({ useLinkedChargeDueDate: !useLinkedChargeDueDate })}
        />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.documents.cancel}</DialogButton>
        <DialogButton disabled={isBusy || hasTooManyParts} onPress={() => form.isValid() && send()}>
          {strings.common.ok}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
