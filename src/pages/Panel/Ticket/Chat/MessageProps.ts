import type { RootState } from '#/app/store';
import type { Issue, IssueAttachment, IssueMessage, IssuePermissions } from '../Issue';

/** What a message needs to draw itself; its parts take the same. */
export interface MessageProps {
  message: IssueMessage;
  ticket: Issue;
  user: RootState['panel']['user'];
  permissions?: IssuePermissions | null;
  /** Heads the message with its author's name. */
  showCreatorName?: boolean;
  /** Offers managers to answer this one message. */
  showDirectReply?: boolean;
  hideRecipientsBar?: boolean;
  onImagePress?: (url: string) => void;
  onDocumentPress?: (document: Pick<IssueAttachment, 'url' | 'fileName'>) => void;
  /** Opens who has read the message. */
  onRecipientsPress?: (message: IssueMessage) => void;
  /** Loads the ticket again. */
  onRefresh?: () => void;
}
