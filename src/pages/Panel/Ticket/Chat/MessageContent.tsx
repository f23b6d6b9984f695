import { partition } from 'es-toolkit';
import { DocumentMessage } from '#/components/chat/DocumentMessage';
import { MessageBubble } from '#/components/chat/MessageBubble';
import { strings } from '#/core/texts/strings';
import type { IssueMessage } from '../Issue';
import { eventTitle } from './events';
import { HeaderMessage } from './HeaderMessage';
import { ImageMessage } from './ImageMessage';
import { LateReminderPaymentMessage } from './LateReminderPaymentMessage';
import type { MessageProps } from './MessageProps';
import { SlaMessage, slaEvents } from './SlaMessage';
import { ValueChangedMessage } from './ValueChangedMessage';

type Props = Pick<MessageProps, 'message' | 'ticket' | 'user' | 'onImagePress' | 'onDocumentPress'> & {
  isInMessage?: boolean;
  isReferenceMessage?: boolean;
};

const changeEvents = [
  'StatusChanged',
  'DueDateChanged',
  'PriorityChanged',
  'CategoryChanged',
  'ScheduledDateChange',
];
const headedEvents = ['Image', 'Document', 'SystemError'];

const isFile = ({ messageRenderType }: IssueMessage) => /^(Image|Document)/.test(messageRenderType);

/** The files that came with a text, pictures first, or the one file that is the message itself. */
const filesOf = (message: IssueMessage) =>
  isFile(message)
    ? [
        {
          ...message,
          fileName: message.fileName ?? '',
          url: message.text,
          isAttachmentDeletedOrHidden: false,
        },
      ]
    : partition(message.attachments ?? [], (file) => file.messageRenderType === 'Image').flat();

/** What a message says. Events of the ticket have their own forms. */
export function MessageContent({
  message,
  ticket,
  user,
  onImagePress,
  onDocumentPress,
  isInMessage,
  isReferenceMessage,
}: Props) {
  const { messageEventType, messageRenderType, creatorType, visibleForTenants, text } = message;
  const event = messageEventType ?? '';
  const title = eventTitle(event);
  const isFromTenant = creatorType === 'Tenant';
  const bubble = {
    isInMessage,
    look: isReferenceMessage
      ? 'quoted'
      : isFromTenant && event !== 'IssueCreated'
        ? 'fromTenant'
        : isFromTenant || visibleForTenants
          ? 'shared'
          : 'internal',
  } as const;

  if (event === 'IssueCreated') return <MessageBubble {...bubble} title={title} text={ticket.description} />;
  if (changeEvents.includes(event) && messageRenderType !== 'Text')
    return (
      <MessageBubble {...bubble} title={text}>
        <ValueChangedMessage message={message} />
      </MessageBubble>
    );
  if (slaEvents.includes(event))
    return (
      <MessageBubble {...bubble} title={title}>
        <SlaMessage message={message} />
      </MessageBubble>
    );
  if (event === 'LateRentReminder')
    return (
      <MessageBubble {...bubble} title={title}>
        <LateReminderPaymentMessage message={message} ticket={ticket} user={user} />
      </MessageBubble>
    );
  if (headedEvents.includes(event)) return <HeaderMessage message={message} />;

  const files = filesOf(message);
  const hasText = !isFile(message);
  return (
    <MessageBubble
      {...bubble}
      title={hasText && files.length ? strings.messages.attachmentsAdded : null}
      text={hasText ? text : null}
    >
      {files.map(({ id, url, fileName, messageRenderType: type, isAttachmentDeletedOrHidden }) => {
        const hidden = !!(message.isImageDeletedOrHidden || isAttachmentDeletedOrHidden);
        return type === 'Document' ? (
          <DocumentMessage
            key={id}
            fileName={fileName}
            hidden={hidden}
            onPress={() => onDocumentPress?.({ url, fileName })}
          />
        ) : (
          <ImageMessage key={id} url={url} hidden={hidden} onPress={() => onImagePress?.(url)} />
        );
      })}
    </MessageBubble>
  );
}
