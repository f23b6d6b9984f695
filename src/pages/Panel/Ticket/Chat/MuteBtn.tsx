import { useState } from 'react';
import { RightBtn } from '#/components/headers/RightBtn';
import { strings } from '#/core/texts/strings';
import type { Issue } from '../Issue';
import { NotificationDialog } from './NotificationDialog';

/** Shows whether the user gets news of the ticket, and changes it. */
export function MuteBtn({ ticket }: { ticket: Issue }) {
  const [isOpen, setIsOpen] = useState(false);
  const hasNews = ticket.updateMeByEmail || ticket.updateMeBySms || ticket.updateMeByVoice;
  return (
    <>
      <RightBtn
        compact
        icon={hasNews ? 'bell-outline' : 'bell-off-outline'}
        label={strings.ticketChat.notificationDialog.title}
        didPress={() => setIsOpen(true)}
      />
      {isOpen && <NotificationDialog ticket={ticket} onDismiss={() => setIsOpen(false)} />}
    </>
  );
}
