import { pick } from 'es-toolkit';
import { Fragment, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { LoadFailed } from '#/components/lists/LoadFailed';
import { CustomSegmentedControlTab } from '#/components/theme/CustomSegmentedControlTab';
import { Separator } from '#/components/theme/Separator';
import { Spinner } from '#/components/theme/Spinner';
import { constants } from '#/core/constants';
import { readDate } from '#/core/dates';
import { dateToTime } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { errorMessage } from '#/network/errors';
import type { StatusChoice } from '../Detail/StatusConfirmation';
import { StatusConfirmation } from '../Detail/StatusConfirmation';
import type { TicketChange } from '../generalUpdate';
import { generalUpdate, updatedFields } from '../generalUpdate';
import type { Issue, IssuePermissions, TicketPriority, TicketStatus } from '../Issue';
import { canPressProgress, progressTabs, statusConfirmations } from '../progress';
import type { TicketRow } from '../Ticket';
import { Ticket } from '../Ticket';
import { TicketService } from '../TicketService';
import { ticketDetailSelectors } from '../ticketDetailSlice';
import { DatePicker } from './DatePicker';
import { Item } from './Item';
import { RightArrowSelect } from './RightArrowSelect';
import { useDetails } from './useDetails';

const service = new DataService(Ticket('OPEN'));

/** What a ticket's card shows of what can be changed here. */
const onCard = ['status', 'subStatus', 'priority', 'category', 'categoryId', 'dueDate'] as const;

const showOnCard = (ticket: Issue) =>
  // Without a database the card in the list changes all the same.
  service.updateListItem(ticket.id, pick(ticket, [...onCard])).catch(() => {});

const day = 'YYYY-MM-DD';
const timeOf = (date: string) => dateToTime(readDate(date));

/** The ticket's card and a row for each field. A choice is saved by itself and shows at once. */
export function QuickEditForm({ ticket: row, onSaved }: { ticket: TicketRow; onSaved?: () => void }) {
  const loader = useLoader();
  const updateCount = useSelector(ticketDetailSelectors.getUpdateCount(row.id));
  const details = useDetails<Issue, IssuePermissions>(service, row.id, updateCount);
  const { data: ticket, permissions } = details;
  /** The pressed progress tab, while its sub-status is being chosen. */
  const [pressed, setPressed] = useState<TicketStatus | null>(null);
  /** The status that waits for the confirmation. */
  const [chosen, setChosen] = useState<StatusChoice | null>(null);

  const underway = useRef(0);

  const card = <Item ticket={{ ...row, ...ticket }} showBuildingImage={false} />;
  if (!ticket)
    return (
      <>
        {card}
        {details.isLoading ? (
          <Spinner style={{ margin: 30 }} />
        ) : (
          <LoadFailed message={details.error ?? strings.errors.unexpectedError} onRetry={details.load} />
        )}
      </>
    );

  const save = async (change: TicketChange) => {
    const changed = { ...ticket, ...updatedFields(ticket, generalUpdate(ticket, change)) };
    details.change(changed);
    showOnCard(changed);
    underway.current++;
    try {
      await TicketService.updateTicket(ticket, change);
      loader.setStatus(STATUS.SUCCESS, null, strings.common.updateSuccessful);
      onSaved?.();
    } catch (error) {
      loader.setStatus(STATUS.ERROR, null, errorMessage(error));
    }
    underway.current--;
    // The ticket as it is now; before, it would lack the changes that are still on their way.
    if (underway.current) return;
    const { data } = await details.load();
    if (data) showOnCard(data);
  };

  const status = pressed ?? ticket.status!;
  const tabs = progressTabs(ticket, 'OPEN', status);
  const canChangeStatus = canPressProgress(ticket, permissions, false);
  const confirmations = statusConfirmations(ticket, permissions);
  const { row: labels } = strings.ticketDetail;

  const rows = [
    <RightArrowSelect
      key="status"
      title={labels.status}
      value={ticket.subStatus}
      options={Ticket.getSubStatusOptions(status, ticket) ?? []}
      disabled={!canChangeStatus}
      isOpen={!!pressed}
      onDismiss={() => setPressed(null)}
      onValueChange={(subStatus) =>
        confirmations.length ? setChosen({ status, subStatus }) : save({ status, subStatus })
      }
    />,
    <DatePicker
      key="dueDate"
      formTitle={labels.dueDate}
      value={ticket.dueDate}
      onValueChange={(date) => save({ dueDate: date.format(day) })}
    />,
    ticket.dueDate && (
      <DatePicker
        key="dueTime"
        mode="time"
        formTitle={labels.dueTime}
        value={timeOf(ticket.dueDate)}
        onValueChange={(time) => save({ dueDateTimeInMinutes: time })}
      />
    ),
    permissions?.isEnableIssueScheduledDate && (
      <DatePicker
        key="scheduledDate"
        formTitle={labels.scheduledDate}
        value={ticket.scheduledDate}
        onValueChange={(date) => save({ scheduledDate: date.format(day) })}
      />
    ),
    permissions?.isEnableIssueScheduledDate && ticket.scheduledDate && (
      <DatePicker
        key="scheduleTime"
        mode="time"
        formTitle={labels.scheduleTime}
        value={timeOf(ticket.scheduledDate)}
        onValueChange={(time) => save({ scheduledTimeInMinutes: time })}
      />
    ),
    permissions?.canChangeIssueCategory && (
      <RightArrowSelect
        key="category"
        title={labels.category}
        value={ticket.categoryId}
        options={ticket.categoryOptions?.map(({ id, name }) => ({
          name: Ticket.category(name) ?? name,
          value: id,
        }))}
        onValueChange={(categoryId) => save({ categoryId })}
      />
    ),
    permissions?.canChangeIssuePriority && (
      <RightArrowSelect
        key="priority"
        title={labels.priority}
        value={ticket.priority}
        options={constants.priorityOptions.map((value) => ({
          name: getText(`selectValues.ticketPriorities.${value}`) ?? value,
          value: value as TicketPriority,
        }))}
        onValueChange={(priority) => save({ priority })}
      />
    ),
  ].filter((one) => !!one);

  return (
    <>
      {card}
      <CustomSegmentedControlTab
        values={tabs.map(({ name }) => name)}
        selectedIndex={tabs.findIndex((tab) => tab.status === status)}
        onTabPress={(index) => canChangeStatus && setPressed(tabs[index].status)}
        containerStyle={{ width: 'auto', alignSelf: 'stretch', marginHorizontal: 25, marginVertical: 5 }}
      />
      {rows.map((one) => (
        <Fragment key={one.key}>
          {one}
          <Separator styles={{ marginVertical: 0, marginHorizontal: 25 }} />
        </Fragment>
      ))}
      <StatusConfirmation
        chosen={chosen}
        options={confirmations}
        onCancel={() => setChosen(null)}
        onConfirm={(change) => {
          setChosen(null);
          save(change);
        }}
      />
    </>
  );
}
