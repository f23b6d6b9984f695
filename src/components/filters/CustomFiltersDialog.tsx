import { useState } from 'react';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { RowType } from '#/components/forms/FormModalRow';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import { dayjs } from '#/core/dates';
import type { CustomChoices, CustomFields } from '#/core/filters/customFilters';
import { toCustomFilters } from '#/core/filters/customFilters';
import type { CustomFilters } from '#/core/filters/filterBody';
import { strings } from '#/core/texts/strings';
import { DateRangeFilter } from './DateRangeFilter';

type Props = {
  /** The `plainFilters` of the last time. */
  choices: CustomChoices;
  fields: CustomFields;
  /** Asks for a status too. */
  statusOptions?: SelectOption<string>[];
  dateLabel: string;
  /** Such as "LAST_90_DAYS", each with its name. */
  datePresets: SelectOption<string>[];
  onFinish: (customFilters: CustomFilters<CustomChoices>) => void;
  hideModal: () => void;
};

const ALL = 'ALL';
const CUSTOM = 'CUSTOM';

/**
 * Narrows a list of leads or inquiries by what its filter bar leaves out. It shows as long as it is mounted.
 *
 *     <CustomFiltersDialog choices={custom.plainFilters} onFinish={setCustom} … />
 */
export function CustomFiltersDialog({
  choices,
  fields,
  statusOptions,
  dateLabel,
  datePresets,
  onFinish,
  hideModal,
}: Props) {
  const { date } = choices;
  const days = [date].flat().filter((day) => day && /^\d/.test(day));
  const today = dayjs().format('YYYY-MM-DD');
  const [status, setStatus] = useState(choices.status ?? ALL);
  const [dateOption, setDateOption] = useState(days.length ? CUSTOM : ((date as string) ?? ALL));
  const [isRange, setIsRange] = useState(days.length > 1);
  const [from, setFrom] = useState(days[0] ?? today);
  const [to, setTo] = useState(days[1] ?? today);
  const [isConverted, setIsConverted] = useState<boolean | string>(choices.isConverted ?? ALL);

  const texts = strings.customFilters;
  const all = { name: texts.all, value: ALL };

  const finish = () => {
    const chosen: CustomChoices = {};
    if (status !== ALL) chosen.status = status;
    if (dateOption === CUSTOM) chosen.date = isRange ? [from, to] : from;
    else if (dateOption !== ALL) chosen.date = dateOption;
    if (typeof isConverted === 'boolean') chosen.isConverted = isConverted;
    hideModal();
    onFinish(toCustomFilters(chosen, fields));
  };

  const { customFilters, convertedStatus, inquiryStatus } = strings.inquiry.customFilters;
  return (
    <FormModal
      visible
      onDismiss={hideModal}
      renderTitle={() => <FormModal.Title>{customFilters}</FormModal.Title>}
    >
      <FormModal.Content>
        {statusOptions && (
          <FormModal.Row
            type={RowType.Select}
            title={inquiryStatus}
            options={[all, ...statusOptions]}
            value={status}
            onValueChange={setStatus}
          />
        )}
        <FormModal.Row
          type={RowType.Select}
          title={dateLabel}
          options={[all, ...datePresets, { name: texts.custom, value: CUSTOM }]}
          value={dateOption}
          onValueChange={setDateOption}
        />
        {dateOption === CUSTOM && (
          <DateRangeFilter
            isRange={isRange}
            fromDate={from}
            toDate={to}
            setRange={setIsRange}
            onChange={(end, day) => (end === 'from' ? setFrom : setTo)(day.format('YYYY-MM-DD'))}
          />
        )}
        <FormModal.Row
          type={RowType.Select}
          title={convertedStatus}
          options={[all, { name: texts.Converted, value: true }, { name: texts.NotConverted, value: false }]}
          value={isConverted}
          onValueChange={setIsConverted}
        />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={hideModal}>{strings.modal.cancel}</DialogButton>
        <DialogButton onPress={finish}>{strings.modal.done}</DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
