import { union } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { Titled } from '#/components/forms/Field';
import { Tag } from '#/components/labels/Tag';
import { TextLabel } from '#/components/labels/TextLabel';
import { Select } from '#/components/pickOne/Select';
import { MultiSelectPicker } from '#/components/pickSeveral/MultiSelectPicker';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { constants } from '#/core/constants';
import { SelectValue } from '#/core/records/SelectValue';
import { strings } from '#/core/texts/strings';
import { useToday } from '#/frame/useNow';
import type { Issue, IssuePermissions, MessageType, TicketType } from '../Issue';
import { Ticket } from '../Ticket';
import { useTicketUpdate } from '../useTicketUpdate';
import { DateAndTime } from './DateAndTime';
import { ServiceLevels } from './ServiceLevels';
import { selectLook } from './selectLook';
import { TicketProgress } from './TicketProgress';

type Props = {
  ticket: Issue;
  permissions: IssuePermissions;
  /** The list that the ticket was opened from. */
  type: TicketType;
};

const messageTypes: MessageType[] = ['General', 'Announcement'];
const day = 'YYYY-MM-DD';

/** What can be changed of a ticket. Every choice is saved by itself. */
export function TicketProperties({ ticket, permissions, type }: Props) {
  const save = useTicketUpdate(ticket, type);
  const isTenant = type === 'FOR_TENANT';
  const today = useToday();
  const [newTags, setNewTags] = useState<string[]>([]);
  const { label, row } = strings.ticketDetail;
  const { status, category, categoryId, categoryOptions, priority, messageType, isPast } = ticket;
  const issueTags = ticket.issueTags ?? [];
  const tags = union(union(ticket.availableTags ?? [], issueTags), newTags);

  return (
    <GenericCard
      title={row.ticketProperties}
      rightBtn={
        <Tag
          text={Ticket.status(status)}
          textColor={Ticket.statusTextColor(status)}
          backgroundColor={Ticket.statusBgColor(status)}
        />
      }
    >
      <TicketProgress ticket={ticket} permissions={permissions} type={type} onChange={save} />

      {permissions.canChangeIssueCategory && categoryOptions && (
        <View>
          <Titled title={label.category}>
            <Select<any>
              {...selectLook}
              title={row.category}
              placeholder={row.category}
              options={categoryOptions.map(({ id, name }) => ({ name: Ticket.category(name), value: id }))}
              value={isPast ? Ticket.category(category) : categoryId}
              forceValue={isPast}
              disabled={isPast}
              onValueChange={(chosen) => save({ categoryId: chosen })}
            />
          </Titled>
        </View>
      )}

      {!isTenant && ticket.recipientType === 'TenantRecipients' && (
        <View>
          <TextLabel title={strings.tickets.create.messageType} />
          <CustomSegmentedControlTab
            values={messageTypes.map((one) => strings.tickets.messageType[one])}
            selectedIndex={Math.max(0, messageTypes.indexOf(messageType ?? 'General'))}
            onTabPress={(index) => save({ messageType: messageTypes[index] })}
            containerStyle={{ width: '100%', marginTop: 5 }}
            tabTextStyle={{ fontSize: 14 }}
          />
        </View>
      )}

      {permissions.canViewIssuePriority && (
        <View>
          <Titled title={label.priority}>
            <Select
              {...selectLook}
              title={row.priority}
              placeholder={row.priority}
              options={SelectValue.fromJsonArray(
                constants.priorityOptions,
                SelectValue.DATA_TYPE.ticketPriority,
              )}
              value={priority}
              disabled={isPast || !permissions.canChangeIssuePriority}
              onValueChange={(chosen) => save({ priority: chosen })}
            />
          </Titled>
        </View>
      )}

      {!isTenant && (
        <>
          <DateAndTime
            dateTitle={label.dueDate}
            timeTitle={label.dueTime}
            placeholder={row.dueDatePlaceholder}
            value={ticket.dueDate}
            minDate={today}
            disabled={isPast}
            onDateChange={(date) => save({ dueDate: date.format(day) })}
            onTimeChange={(minutes) => save({ dueDateTimeInMinutes: minutes })}
            onClear={() => save({ dueDate: null, dueDateTimeInMinutes: null })}
          />
          {permissions.isEnableIssueScheduledDate && (
            <DateAndTime
              dateTitle={label.scheduledDate}
              timeTitle={label.scheduledTime}
              placeholder={row.scheduledDatePlaceholder}
              value={ticket.scheduledDate}
              onDateChange={(date) => save({ scheduledDate: date.format(day) })}
              onTimeChange={(minutes) => save({ scheduledTimeInMinutes: minutes })}
              onClear={() => save({ scheduledDate: null, scheduledTimeInMinutes: null })}
            />
          )}
          <ServiceLevels ticket={ticket} isPromised={!!permissions.hasTicketSlaFeature} />
          {permissions.canViewTags && (
            <MultiSelectPicker
              label={strings.tags.tags}
              placeholder={strings.tags.tags}
              options={tags.map((tag) => ({ id: tag, name: tag }))}
              selectedOptionIds={issueTags}
              canCreateTags
              onCreateTag={(tag) => setNewTags([...newTags, tag])}
              onSelectedOptionIdsChange={(chosen) => save({ issueTags: chosen })}
            />
          )}
        </>
      )}
    </GenericCard>
  );
}
