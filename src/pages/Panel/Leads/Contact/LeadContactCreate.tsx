import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { GenericCard } from '#/components/cards/GenericCard';
import { FormPage } from '#/components/forms/FormPage';
import { TipsRow } from '#/components/labels/TipsRow';
import { useUploads } from '#/components/media/useUploads';
import { RichTextCard } from '#/components/richText/RichTextCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { LeadContact } from '../LeadContact';
import { LeadContactService } from '../LeadContactService';
import { LeadRequestsDetail } from '../LeadRequestsDetail';
import { leadContacts } from '../leadSlices';
import { ContactFields } from './ContactFields';
import { createBody, createRules, newLeadContact } from './createBody';
import { FirstInquiry } from './FirstInquiry';
import { RequestFields } from './RequestFields';
import { wrongRanges } from './requestRules';

/** Makes a lead contact: who it is, what it looks for and, if it asks already, its first inquiry. */
export default function LeadContactCreate() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const uploads = useUploads();
  const form = useForm(newLeadContact, createRules);
  const { internalNotes, message, sendsMessage, startsInquiry } = form.values;
  const [isOpen, setIsOpen] = useState(false);

  function save() {
    // All rules run, so that every field says what is wrong.
    if (!form.isValid() || wrongRanges(form.values).length)
      return loader.setStatus(STATUS.ERROR, 0, strings.errors.someFieldsInvalid);
    submit(
      async () =>
        LeadContactService.create(createBody(form.values, startsInquiry ? await uploads.ids() : [])),
      {
        success: strings.leads.create.successful,
        closes: true,
        onDone({ id }) {
          dispatch(leadContacts.actions.reload());
          return new DataService(LeadContact, loader).navigateToDetails({ id }, true);
        },
      },
    );
  }

  const texts = strings.leadsContact.create;
  const { messageToLead, sendMessageBtn } = strings.inquiryDetail.messageToLead;
  return (
    <FormPage saveTitle={texts.createBtn} onSave={isBusy ? undefined : save}>
      <GenericCard title={strings.leads.create.leadInfo}>
        <ContactFields form={form} />
      </GenericCard>
      <GenericCard title={texts.leadRequest}>
        <RequestFields value={form.values} onChange={form.change} />
      </GenericCard>
      <RichTextCard
        title={texts.internalNote}
        message={internalNotes}
        updateMessage={(html) => form.change({ internalNotes: html })}
      />
      <FirstInquiry form={form} uploads={uploads} />
      {sendsMessage && (
        <RichTextCard
          title={messageToLead}
          modalTitle={sendMessageBtn}
          message={message}
          updateMessage={(html) => form.change({ message: html })}
          canUseTemplate
        >
          <TipsRow title={texts.aMessageWillBeSentToLead} />
        </RichTextCard>
      )}
      <GenericCard title={texts.leadRequestDetailed} isCollapse isOpen={isOpen} onCollapseClick={setIsOpen}>
        {isOpen && (
          <LeadRequestsDetail leadRequestDetails={form.values} updateLeadRequestDetails={form.change} />
        )}
      </GenericCard>
    </FormPage>
  );
}
