import { GenericCard } from '#/components/cards/GenericCard';
import { TagsField } from '#/components/documents/TagsField';
import { TipsRow } from '#/components/labels/TipsRow';
import { RichTextCard } from '#/components/richText/RichTextCard';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { isSameNote } from '#/core/edit';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import { TeamMembersField } from '#/pages/Panel/Leads/TeamMembersField';
import type { ShowingJson } from '../Showing';
import type { ShowingValues } from './showingForm';

type Props = {
  form: Pick<Form<ShowingValues>, 'values' | 'shown' | 'change' | 'field'>;
  leadContactId?: number;
  /** A booked visit: who was assigned stays so. */
  showing?: ShowingJson;
  isReadOnly?: boolean;
  /** Its time and place are those of a booking elsewhere. */
  isLocked?: boolean;
};

/** Who hears of a visit and who shows the place, with the tags and notes. */
export function ShowingCards({ form, leadContactId, showing, isReadOnly, isLocked }: Props) {
  const { notifiesLead, message, internalNotes, tags } = form.values;
  const { messageToLead, notifyAgent, sendMessageBtn } = strings.inquiryDetail.messageToLead;
  const { create, notesCard } = strings.showing;
  const isFixed = isReadOnly || isLocked;
  return (
    <>
      <GenericCard>
        <SwitchRow label={notifyAgent} disabled={isFixed} {...form.field('notifiesTeam')} />
        <SwitchRow label={sendMessageBtn} disabled={isFixed} {...form.field('notifiesLead')} />
      </GenericCard>
      {notifiesLead && (
        <RichTextCard
          title={messageToLead}
          message={message}
          updateMessage={(html) => form.change({ message: html })}
        >
          <TipsRow title={strings.leadsContact.messageWillBeSentToLead} />
        </RichTextCard>
      )}
      <GenericCard>
        {leadContactId && (
          <TeamMembersField
            title={create.showingAssignedTo}
            leadContactId={leadContactId}
            others={showing?.leadContactAssignedTeamMembers}
            fixed={showing?.showingAssignedTeamMembers}
            disabled={isReadOnly}
            {...form.field('team')}
          />
        )}
        <TagsField
          showsByDefault
          value={tags}
          onValueChange={(chosen) => form.change({ tags: chosen })}
          fixed={isLocked ? showing?.tags : null}
          disabled={isReadOnly}
        />
      </GenericCard>
      <RichTextCard
        title={notesCard.title}
        message={internalNotes}
        newer={
          showing && !isSameNote(showing.internalNotes, form.shown.internalNotes) && showing.internalNotes
        }
        updateMessage={isFixed ? undefined : (html) => form.change({ internalNotes: html })}
      >
        <TipsRow title={notesCard.hidden} />
      </RichTextCard>
    </>
  );
}
