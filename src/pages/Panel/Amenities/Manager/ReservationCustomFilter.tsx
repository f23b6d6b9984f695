import { useState } from 'react';
import { DatePicker } from '#/components/dates/DatePicker';
import { YearMonthPicker } from '#/components/dates/YearMonthPicker';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { DateRangeFilter } from '#/components/filters/DateRangeFilter';
import { FormModal } from '#/components/forms/FormModal';
import { RowType } from '#/components/forms/FormModalRow';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import type { DateOption, ReservationChoices } from './reservationFilters';

type Props = {
  /** Those of the last time. */
  choices: ReservationChoices;
  onFinish: (choices: ReservationChoices) => void;
  hideModal: () => void;
};

const ALL = 'ALL';

/** Narrows the list of reservations by status and date. It shows as long as it is mounted. */
export function ReservationCustomFilter({ choices, onFinish, hideModal }: Props) {
  const { date } = choices;
  const today = dayjs().format('YYYY-MM-DD');
  const [status, setStatus] = useState(choices.status ?? ALL);
  const [subStatus, setSubStatus] = useState(choices.subStatus ?? ALL);
  const [option, setOption] = useState<DateOption | typeof ALL>(date?.option ?? ALL);
  const [day, setDay] = useState(date?.day ?? today);
  const [to, setTo] = useState(date?.to ?? today);
  const [isRange, setIsRange] = useState(!!date?.to);

  const texts = strings.customFilters;
  const labels = strings.amenities.reservation.filters;
  const all = { name: texts.all, value: ALL };

  function finish() {
    hideModal();
    onFinish({
      ...(status !== ALL && { status }),
      ...(subStatus !== ALL && { subStatus }),
      ...(option !== ALL && {
        date: { option, day, ...(option === 'CUSTOM' && isRange && { to }) },
      }),
    });
  }

  return (
    <FormModal
      visible
      onDismiss={hideModal}
      renderTitle={() => <FormModal.Title>{strings.inquiry.customFilters.customFilters}</FormModal.Title>}
    >
      <FormModal.Content>
        <FormModal.Row
          type={RowType.Select}
          title={labels.subStatus}
          options={[
            all,
            { name: texts.Pending, value: 'Pending' },
            { name: texts.ConfirmedOrPending, value: 'ConfirmedOrPending' },
          ]}
          value={subStatus}
          onValueChange={setSubStatus}
        />
        <FormModal.Row
          type={RowType.Select}
          title={labels.status}
          options={[all, { name: texts.InProgressOrUpcoming, value: 'InProgressOrUpcoming' }]}
          value={status}
          onValueChange={setStatus}
        />
        <FormModal.Row
          type={RowType.Select}
          title={labels.reservationDate}
          options={[
            all,
            { name: texts.date.day, value: 'DAY' },
            { name: texts.date.week, value: 'WEEK' },
            { name: texts.date.month, value: 'MONTH' },
            { name: texts.custom, value: 'CUSTOM' },
          ]}
          value={option}
          onValueChange={(next) => {
            setOption(next);
            if (next === 'DAY') setDay(today);
          }}
        />
        {(option === 'DAY' || option === 'WEEK') && (
          <DatePicker
            label={labels.reservationDate}
            value={day}
            onValueChange={(date) => setDay(date.format('YYYY-MM-DD'))}
          />
        )}
        {option === 'MONTH' && (
          <YearMonthPicker
            selectedYear={Number(day.slice(0, 4))}
            selectedMonth={Number(day.slice(5, 7))}
            startYear={dayjs().year() - 5}
            endYear={dayjs().year() + 1}
            confirm={(year, month) => setDay(`${year}-${String(month).padStart(2, '0')}-01`)}
          />
        )}
        {option === 'CUSTOM' && (
          <DateRangeFilter
            isRange={isRange}
            fromDate={day}
            toDate={to}
            setRange={setIsRange}
            onChange={(end, date) => (end === 'from' ? setDay : setTo)(date.format('YYYY-MM-DD'))}
          />
        )}
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={hideModal}>{strings.modal.cancel}</DialogButton>
        <DialogButton onPress={finish}>{strings.modal.done}</DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
