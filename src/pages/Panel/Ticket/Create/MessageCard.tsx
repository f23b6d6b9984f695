import { unescape as unescapeHtml } from 'es-toolkit';
import type { RefObject } from 'react';
import { useState } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import type { RichTextHandle } from '#/components/pickers/RichTextEditor';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { InsertMessageButton } from './InsertMessageButton';
import { RichMessageInput } from './RichMessageInput';
import { ticketFormRules } from './ticketFormRules';

type Props = {
  editor: RefObject<RichTextHandle | null>;
  message: string;
  submitted: boolean;
  canUseTemplate: boolean;
  onMessageChange: (html: string) => void;
};

/** What the ticket says. */
export function MessageCard({ editor, message, submitted, canUseTemplate, onMessageChange }: Props) {
  const { create } = strings.tickets;
  // The editor reads its text once; an inserted template needs a new one.
  const [version, setVersion] = useState(0);
  // Once told, it stays said until the text changes.
  const [isTold, setIsTold] = useState(false);
  if (submitted && !isTold) setIsTold(true);
  const change = (html: string) => {
    setIsTold(false);
    onMessageChange(html);
  };

  const pickTemplate = () => {
    editor.current?.blur();
    NavigationManager.panel.push('TicketMessageTemplate', {
      updateMessage: async (template: string) => {
        const current = await editor.current?.getHtml();
        change((current ? `${current}\n` : '') + unescapeHtml(template));
        setVersion((count) => count + 1);
      },
    });
  };

  return (
    <GenericCard title={create.message}>
      {canUseTemplate && <InsertMessageButton onPress={pickTemplate} />}
      <RichMessageInput
        key={version}
        ref={editor}
        value={message}
        label={create.message}
        placeholder={create.placeholder}
        requirements={ticketFormRules.message()}
        submitted={isTold}
        onValueChange={change}
      />
    </GenericCard>
  );
}
