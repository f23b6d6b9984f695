import { Fragment } from 'react';
import { Separator } from '#/components/labels/Separator';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { constants } from '#/core/constants';
import { readDate } from '#/core/dates';
import { dateToTime } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { canChangeStatusQuickly } from '../Detail/statusRules';
import { useStatusChoice } from '../Detail/useStatusChoice';
import type { Issue, IssuePermissions, TicketPriority } from '../Issue';
import { Ticket } from '../Ticket';
import { useTicketUpdate } from '../useTicketUpdate';
import { DateRow } from './DateRow';
import { SelectRow } from './SelectRow';

type Props = { ticket: Issue; permissions: IssuePermissions };

const day = 'YYYY-MM-DD';
const timeOf = (date: string) => dateToTime(readDate(date));

/** A row for each field of a ticket. Every choice is saved by itself. */
export function QuickEditRows({ ticket, permissions }: Props) {
  const save = useTicketUpdate(ticket, 'OPEN');
  const canChangeStatus = canChangeStatusQuickly(ticket, permissions);
  const status = useStatusChoice(ticket, permissions, 'OPEN', save, canChangeStatus);
  const { row: labels } = strings.ticketDetail;
  const { dueDate, scheduledDate } = ticket;

  const rows = [
    <SelectRow
      key="status"
      title={labels.status}
      value={ticket.subStatus}
      options={status.reasons ?? []}
      disabled={!canChangeStatus}
      isOpen={status.isAsking}
      onDismiss={status.dismiss}
      onValueChange={status.choose}
    />,
    <DateRow
      key="dueDate"
      formTitle={labels.dueDate}
      value={dueDate}
      onValueChange={(date) => save({ dueDate: date.format(day) })}
    />,
    dueDate && (
      <DateRow
        key="dueTime"
        mode="time"
        formTitle={labels.dueTime}
        value={timeOf(dueDate)}
        onValueChange={(time) => save({ dueDateTimeInMinutes: time })}
      />
    ),
    permissions.isEnableIssueScheduledDate && (
      <DateRow
        key="scheduledDate"
        formTitle={labels.scheduledDate}
        value={scheduledDate}
        onValueChange={(date) => save({ scheduledDate: date.format(day) })}
      />
    ),
    permissions.isEnableIssueScheduledDate && scheduledDate && (
      <DateRow
        key="scheduleTime"
        mode="time"
        formTitle={labels.scheduleTime}
        value={timeOf(scheduledDate)}
        onValueChange={(time) => save({ scheduledTimeInMinutes: time })}
      />
    ),
    permissions.canChangeIssueCategory && (
      <SelectRow
        key="category"
        title={labels.category}
        value={ticket.categoryId}
        options={ticket.categoryOptions?.map(({ id, name }) => ({ name: Ticket.category(name), value: id }))}
        onValueChange={(categoryId) => save({ categoryId })}
      />
    ),
    permissions.canChangeIssuePriority && (
      <SelectRow
        key="priority"
        title={labels.priority}
        value={ticket.priority}
        options={constants.priorityOptions.map((value) => ({
          name: Ticket.priority(value),
          value: value as TicketPriority,
        }))}
        onValueChange={(priority) => save({ priority })}
      />
    ),
  ].filter((one) => !!one);

  return (
    <>
      <CustomSegmentedControlTab
        {...status.tabs}
        containerStyle={{ width: 'auto', alignSelf: 'stretch', marginHorizontal: 25, marginVertical: 5 }}
      />
      {rows.map((one) => (
        <Fragment key={one.key}>
          {one}
          <Separator styles={{ marginVertical: 0, marginHorizontal: 25 }} />
        </Fragment>
      ))}
      {status.confirmation}
    </>
  );
}
