import type { ReactNode } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import { AddRichTextButton } from './AddRichTextButton';
import { HtmlText } from './HtmlText';
import { NewerText } from './NewerText';

type Props = {
  title: string;
  /** HTML. */
  message?: string | null;
  /** What others have written there since this one was typed. */
  newer?: string | null | false;
  /** Without it the text can only be read. */
  updateMessage?: (html: string) => void;
  /** Of the editor, where it isn't the card's. */
  modalTitle?: string;
  canUseTemplate?: boolean;
  /** Stands above the text. */
  children?: ReactNode;
};

/** A card with a formatted text, such as the notes of a form, and the way to its editor. */
export const RichTextCard = ({ title, message, newer, updateMessage, children, ...button }: Props) => (
  <GenericCard
    title={title}
    rightBtn={
      updateMessage && (
        <AddRichTextButton modalTitle={title} {...button} message={message} updateMessage={updateMessage} />
      )
    }
  >
    {children}
    {!!newer && newer !== message && <NewerText>{newer}</NewerText>}
    <HtmlText>{message}</HtmlText>
  </GenericCard>
);
