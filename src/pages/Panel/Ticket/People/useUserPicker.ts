import { useState } from 'react';
import type { constants } from '#/core/constants';
import { useAnswer } from '#/frame/useAnswer';
import type { RecipientType } from '../Issue';
import type { IssueUser } from '../IssueUser';
import { TicketService } from '../TicketService';

type Id = number | string;

/** What both user pickers take. They show as long as they are mounted. */
export interface UserPickerProps {
  title: string;
  /** Whose people are offered; `data` tells the ticket, or the place of one that is being created. */
  type: keyof typeof constants.USER_PICKER_MODAL_TYPE;
  data: {
    recipientType: RecipientType;
    ticketId?: Id;
    buildingId?: Id | null;
    unitId?: Id | null;
    floorId?: Id | null;
  };
  /** Picked already when the dialog opens. */
  existingUsers?: IssueUser[];
  onPicked: (users: IssueUser[]) => void;
  onDismiss: () => void;
}

const questions: Record<UserPickerProps['type'], (data: UserPickerProps['data']) => Promise<IssueUser[]>> = {
  ISSUE_RECIPIENTS: ({ ticketId, recipientType }) =>
    TicketService.fetchPossibleRecipients(ticketId!, recipientType),
  ISSUE_ASSIGNEES: ({ ticketId, recipientType }) =>
    TicketService.fetchPossibleAssignees(ticketId!, recipientType),
  CREATE_ISSUE_RECIPIENTS: ({ buildingId = null, unitId = null, floorId = null, recipientType }) =>
    TicketService.fetchPossibleRecipientsForCreate(buildingId, unitId, floorId, recipientType),
  CREATE_ISSUE_ASSIGNEES: ({ buildingId = null, recipientType }) =>
    TicketService.fetchPossibleAssigneesForCreate(buildingId, recipientType),
};

/** The users on offer, the search among them, and which are picked. */
export function useUserPicker({ type, data, existingUsers = [] }: UserPickerProps) {
  const { answer: users, ...question } = useAnswer(() => questions[type](data));
  const [picked, setPicked] = useState(existingUsers);
  const [search, setSearch] = useState('');
  const isPicked = ({ id }: IssueUser) => picked.some((one) => one.id === id);
  return {
    /** Undefined until they are there. */
    users,
    ...question,
    search,
    setSearch,
    picked,
    setPicked,
    isPicked,
    toggle: (user: IssueUser) =>
      setPicked(isPicked(user) ? picked.filter(({ id }) => id !== user.id) : [...picked, user]),
  };
}
