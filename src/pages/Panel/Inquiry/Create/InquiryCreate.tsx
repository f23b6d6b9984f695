import { useDispatch } from 'react-redux';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { TagsField } from '#/components/documents/TagsField';
import { FormPage } from '#/components/forms/FormPage';
import { TextLabel } from '#/components/labels/TextLabel';
import { TipsRow } from '#/components/labels/TipsRow';
import { MixedFilesList } from '#/components/media/MixedFilesList';
import { useUploads } from '#/components/media/useUploads';
import { AddRichTextButton } from '#/components/richText/AddRichTextButton';
import { HtmlText } from '#/components/richText/HtmlText';
import { RichTextCard } from '#/components/richText/RichTextCard';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { findErrors, useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { Inquiry } from '../Inquiry';
import { InquiryService } from '../InquiryService';
import { inquiries } from '../inquirySlices';
import { LeadFields } from '../LeadFields';
import { inquiryBody, inquiryRules, messageBody, newInquiry } from './inquiryForm';

/** Writes to a lead contact, in one of its conversations or in a new one. */
export default function InquiryCreate() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const uploads = useUploads();
  const form = useForm(newInquiry, inquiryRules);
  const {
    leadContact,
    leadContactEmail,
    conversation,
    buildingId,
    sendsMessage,
    message,
    internalNotes,
    tags,
  } = form.values;

  async function send() {
    const fileIds = await uploads.ids();
    if (!conversation) return InquiryService.createInquiry(inquiryBody(form.values, fileIds));
    const { inquiryId: id } = conversation;
    const shown = { internalNotes: conversation.internalNotes ?? '', tags: conversation.tags ?? [] };
    // Comes first: when it fails, a second try doesn't write to the lead contact twice.
    await InquiryService.updateInquiry(id, shown, { internalNotes, tags }, true);
    await InquiryService.createMessage(id, messageBody(form.values, fileIds));
    return { id };
  }

  function save() {
    if (!form.isValid())
      return loader.setStatus(STATUS.ERROR, 0, Object.values(findErrors(inquiryRules, form.values))[0]);
    submit(send, {
      success: conversation ? strings.inquiryDetail.messageToLead.sentSuccess : undefined,
      closes: true,
      onDone({ id }) {
        dispatch(inquiries.actions.reload());
        return new DataService(Inquiry, loader).navigateToDetails({ id }, true);
      },
    });
  }

  const texts = strings.inquiryCreate;
  const { messageToLead, sendMessageBtn, notifyAgent, aMessageWillSendToLead } =
    strings.inquiryDetail.messageToLead;
  const isComplete = !!leadContact && !!buildingId;
  return (
    <FormPage
      saveTitle={texts.createBtn}
      onSave={isComplete && !isBusy ? save : undefined}
      otherBar={
        isComplete && (
          <BottomSaveButton
            saveTitle={strings.select.cancel}
            color={Colors.MONO_2}
            onSave={NavigationManager.panel.goBack}
          />
        )
      }
    >
      <GenericCard title={texts.leadInfo}>
        <LeadFields
          form={form}
          isEmailRequired
          conversationTitle={texts.recentConversation}
          onConversation={(chosen) =>
            form.change({
              tags: chosen?.tags ?? [],
              internalNotes: chosen?.internalNotes ?? '',
              ...(chosen && { sendsMessage: true }),
            })
          }
        />
      </GenericCard>
      <GenericCard>
        <SwitchRow label={sendMessageBtn} disabled={!!conversation} {...form.field('sendsMessage')} />
        {sendsMessage && <SwitchRow label={notifyAgent} {...form.field('notifiesAgent')} />}
        <TagsField {...form.field('tags')} />
      </GenericCard>
      {sendsMessage && (
        <GenericCard
          title={messageToLead}
          rightBtn={
            <AddRichTextButton
              modalTitle={messageToLead}
              message={message}
              updateMessage={(html) => form.change({ message: html })}
            />
          }
        >
          {!!leadContact && !leadContact.primaryEmail && !leadContactEmail && (
            <TipsRow title={texts.noEmails} color={Colors.orange_6} tintColor={Colors.orange_2} />
          )}
          <TipsRow title={aMessageWillSendToLead} />
          <HtmlText>{message}</HtmlText>
          <TextLabel title={strings.common.Attachments} />
          <MixedFilesList {...uploads.list} withAddButton canUploadDocument />
        </GenericCard>
      )}
      <RichTextCard
        title={strings.common.internalNotes}
        message={internalNotes}
        updateMessage={(html) => form.change({ internalNotes: html })}
      />
    </FormPage>
  );
}
