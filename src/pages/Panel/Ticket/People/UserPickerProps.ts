import type { constants } from '#/core/constants';
import type { RecipientType } from '../Issue';
import type { IssueUser } from '../IssueUser';

type Id = number | string;

/** What both user pickers take. */
export interface UserPickerProps {
  visible: boolean;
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
  /** Gets "didUsersSelected" with the users, and "didCloseDialog". */
  callBackHandler?: (kind: string, value: any) => void;
  /** Called in place of "didCloseDialog" when there is no handler. */
  onDismiss?: () => void;
}
