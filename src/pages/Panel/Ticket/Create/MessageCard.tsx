import { unescape as unescapeHtml } from 'es-toolkit';
import type { RefObject } from 'react';
import { useState } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import type { RichTextHandle } from '#/components/richText/RichTextEditor';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { InsertMessageButton } from './InsertMessageButton';
import { RichMessageInput } from './RichMessageInput';

type Props = {
  editor: RefObject<RichTextHandle | null>;
  canUseTemplate: boolean;
  /** HTML. */
  value: string;
  onValueChange: (html: string) => void;
  error?: string;
};

/** What the ticket says. */
export function MessageCard({ editor, canUseTemplate, value, onValueChange, error }: Props) {
  const { create } = strings.tickets;
  // The editor reads its text once; an inserted template needs a new one.
  const [version, setVersion] = useState(0);

  const pickTemplate = () => {
    editor.current?.blur();
    NavigationManager.panel.push('TicketMessageTemplate', {
      updateMessage: async (template: string) => {
        const current = await editor.current?.getHtml();
        onValueChange((current ? `${current}\n` : '') + unescapeHtml(template));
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
        value={value}
        label={create.message}
        placeholder={create.placeholder}
        onValueChange={onValueChange}
        error={error}
      />
    </GenericCard>
  );
}
