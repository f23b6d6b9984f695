import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { CardColumn } from '#/components/cards/CardColumn';
import { TagsField } from '#/components/documents/TagsField';
import { PageFrame } from '#/components/forms/PageFrame';
import { TipsRow } from '#/components/labels/TipsRow';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { RichTextCard } from '#/components/richText/RichTextCard';
import { isSameNote } from '#/core/edit';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { LeadContactService } from '#/pages/Panel/Leads/LeadContactService';
import type { InquiryJson } from '../Inquiry';
import { Inquiry } from '../Inquiry';
import { InquiryService } from '../InquiryService';
import { inquiries } from '../inquirySlices';
import { InquiryFiles } from './InquiryFiles';
import { LeadCards } from './LeadCards';
import { StatusCard } from './StatusCard';

/** All about an inquiry but its conversation: where it stands, who asks and what the team adds to it. */
export default function InquiryInformation({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const record = useRecord<InquiryJson, { canEditInquiryStatus?: boolean }>(new DataService(Inquiry), id, {
    // A new showing joins the lead contact's others.
    reloadOn: useSelector(({ panel }: RootState) => panel.showing.reloadCount),
  });
  const inquiry = record.data;
  const form = useForm<Partial<InquiryJson>>(inquiry ?? {});
  if (!inquiry) return <NotLoaded {...record} />;

  const texts = strings.inquiryDetail;
  /** The team belongs to the lead contact, which takes no changes without a connection; all else may wait. */
  async function send() {
    const { leadContactAssignedTeamMembers, ...changes } = form.changes;
    const answer = await InquiryService.updateInquiry(id, form.shown, changes);
    if (leadContactAssignedTeamMembers) {
      const team = { leadContactAssignedTeamMembers };
      await LeadContactService.saveSummary(inquiry!.leadContactId, inquiry!, team);
      await record.change(team);
    }
    return answer;
  }
  const save = () =>
    submit(send, {
      success: texts.updateSuccessfully,
      onQueued: form.reset,
      onDone() {
        form.reset();
        dispatch(inquiries.actions.reload());
        record.reload();
      },
    });

  return (
    <PageFrame
      foot={
        form.isChanged && (
          <BottomSaveButton saveTitle={strings.common.save} onSave={isBusy ? undefined : save} />
        )
      }
    >
      <CardColumn>
        <StatusCard
          inquiry={inquiry}
          form={form}
          canEditStatus={record.permissions?.canEditInquiryStatus === true}
        />
        <LeadCards inquiry={inquiry} reload={record.reload} />
        <InquiryFiles inquiry={inquiry} reload={record.reload} />
        <RichTextCard
          title={texts.information.notesCard.title}
          message={form.values.internalNotes}
          newer={!isSameNote(inquiry.internalNotes, form.shown.internalNotes) && inquiry.internalNotes}
          updateMessage={(html) => form.change({ internalNotes: html })}
        >
          <TagsField showsByDefault {...form.field('tags')} />
          <TipsRow title={texts.information.notesCard.hidden} />
        </RichTextCard>
      </CardColumn>
    </PageFrame>
  );
}
