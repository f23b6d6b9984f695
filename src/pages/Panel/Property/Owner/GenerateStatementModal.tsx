import { xor } from 'es-toolkit';
import { View } from 'react-native';
import { DatePicker } from '#/components/dates/DatePicker';
import { YearMonthPicker } from '#/components/dates/YearMonthPicker';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Field } from '#/components/forms/Field';
import { FormModal } from '#/components/forms/FormModal';
import { RowType } from '#/components/forms/FormModalRow';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { MultiGroupSingleSelectPicker } from '#/components/pickOne/MultiGroupSingleSelectPicker';
import { MultiSelectSectionPicker } from '#/components/pickSeveral/MultiSelectSectionPicker';
import { CheckItem } from '#/components/switches/CheckItem';
import { dayjs } from '#/core/dates';
import { getText, strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { downloadFile } from '#/network/files';
import { OwnerService } from '../OwnerService';
import type { Statement } from './statement';
import { placeOptions, reportOptions, statementBody } from './statement';

const start = (): Statement => ({
  ownerId: null,
  places: [],
  range: null,
  year: dayjs().year(),
  month: dayjs().month() + 1,
  from: null,
  to: null,
  parts: ['includeSummaryReport', 'includeNonLocationReport', 'includeTaxesInExpenseAccruals'],
});

const filled = <Option,>(sections: { title: string; data: Option[] }[]) =>
  sections.filter(({ data }) => data.length > 0);

/** Orders the statement of one owner and shows the file. It shows as long as it is mounted. */
export function GenerateStatementModal({ onDismiss }: { onDismiss: () => void }) {
  const labels = strings.owners;
  const required = strings.errors.fieldRequired;
  const options = useAnswer(OwnerService.fetchStatementReportOptions);
  const { owners, companies, statementDateRangeOptions } = options.answer?.data ?? {};
  const ranges = statementDateRangeOptions ?? [];
  const rangeOf = (values: Statement) => values.range ?? ranges[0] ?? '';
  const isCustom = (values: Statement) => rangeOf(values) === 'CustomRange';

  const form = useForm(start, {
    ownerId: (ownerId) => !ownerId && required,
    places: (places) => !places.length && required,
    from: (from, values) => isCustom(values) && !from && required,
    to: (to, values) => isCustom(values) && !to && required,
  });
  const { ownerId, places, year, month, from, parts } = form.values;
  const range = rangeOf(form.values);
  const owned = useAnswer(() => OwnerService.fetchOwnerBuildings(ownerId!), { about: ownerId });
  const { buildings, condoUnits } = owned.answer?.data ?? {};
  const { submit, isBusy } = useSubmit();

  const send = () =>
    submit(
      async () => {
        const body = statementBody(form.values, range, dayjs());
        await downloadFile((await OwnerService.exportStatementReport(body, ownerId!)).response);
      },
      { onDone: onDismiss },
    );

  const check = (part: Statement['parts'][number], name: string) => (
    <CheckItem
      key={part}
      name={name}
      value={parts.includes(part)}
      onPress={() => form.change({ parts: xor(parts, [part]) })}
    />
  );
  const [expenseDetails, invoiceDetails] = reportOptions.slice(-2);

  return (
    <FormModal
      visible
      onDismiss={onDismiss}
      renderTitle={() => <FormModal.Title>{labels.generateStatement}</FormModal.Title>}
    >
      <FormModal.Content>
        {options.answer ? (
          <>
            <Field title={labels.title}>
              <MultiGroupSingleSelectPicker
                title={labels.selectOwner}
                placeholder={labels.selectOwner}
                options={filled([
                  { title: labels.individualOwners, data: owners ?? [] },
                  { title: labels.corporateOwners, data: companies ?? [] },
                ])}
                selectedOptionId={ownerId}
                // What the former owner has is nothing to choose any more.
                onSelectedOptionIdChange={(id: number) =>
                  id !== ownerId && form.change({ ownerId: id, places: [] })
                }
                error={form.errors.ownerId}
              />
            </Field>
            <Field title={labels.buildingUnits}>
              <MultiSelectSectionPicker
                title={labels.selectBuildingOrUnits}
                placeholder={labels.selectBuildingOrUnits}
                options={
                  owned.isLoading
                    ? null
                    : filled([
                        { title: labels.buildings, data: placeOptions('building', buildings) },
                        { title: labels.condoUnits, data: placeOptions('condoUnit', condoUnits) },
                      ])
                }
                disabled={!owned.answer}
                selectedOptionIds={places}
                onSelectedOptionIdsChange={(ids) => form.change({ places: ids })}
                error={form.errors.places ?? owned.error}
              />
            </Field>
            <FormModal.Row
              type={RowType.Select}
              title={labels.dateRange}
              options={ranges.map((value) => ({ name: getText(`owners.${value}`) ?? value, value }))}
              value={range}
              onValueChange={(chosen: string) => form.change({ range: chosen })}
            />
            {range === 'CurrentMonth' ? (
              <Field title={labels.CurrentMonth}>
                <DatePicker disabled mode="yearMonth" value={dayjs()} onValueChange={() => {}} />
              </Field>
            ) : range === 'OtherMonth' ? (
              <Field title={labels.OtherMonth}>
                <YearMonthPicker
                  selectedYear={year}
                  selectedMonth={month}
                  startYear={2000}
                  endYear={2040}
                  confirm={(chosenYear, chosenMonth) => form.change({ year: chosenYear, month: chosenMonth })}
                />
              </Field>
            ) : (
              <>
                <FormModal.Row type={RowType.Date} title={strings.common.From} {...form.field('from')} />
                <FormModal.Row
                  type={RowType.Date}
                  title={strings.common.To}
                  minDate={from}
                  {...form.field('to')}
                />
              </>
            )}
            {check('includeSummaryReport', labels.includeSummaryReport)}
            {reportOptions.slice(0, 3).map((part) => check(part, labels.includeReport[part]))}
            {check(expenseDetails, labels.includeReport[expenseDetails])}
            <View style={{ marginLeft: 20 }}>
              <CheckItem disabled value name={labels.includeReport.appendExpenseReport} onPress={() => {}} />
              {check(invoiceDetails, labels.includeReport[invoiceDetails])}
            </View>
          </>
        ) : (
          <NotLoaded {...options} />
        )}
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={onDismiss}>{strings.select.cancel}</DialogButton>
        <DialogButton disabled={isBusy || !options.answer} onPress={() => form.isValid() && send()}>
          {labels.export}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
