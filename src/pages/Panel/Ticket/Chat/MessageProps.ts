import type { RootState } from '#/app/store';
import type { Issue, IssueAttachment, IssueMessage, IssuePermissions, TicketType } from '../Issue';

/** What a message needs to draw itself; its parts take the same. */
export interface MessageProps {
  message: IssueMessage;
  ticket: Issue;
  /** The list that the ticket was opened from. */
  type: TicketType;
  user: RootState['panel']['user'];
  permissions?: IssuePermissions | null;
  /** Heads the message with its author's name. */
  showCreatorName?: boolean;
  /** Offers managers to answer this one message, and shows who has read it. */
  hasActions?: boolean;
  onImagePress?: (url: string) => void;
  onDocumentPress?: (document: Pick<IssueAttachment, 'url' | 'fileName'>) => void;
}
