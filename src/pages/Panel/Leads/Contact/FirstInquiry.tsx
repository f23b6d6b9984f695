import { GenericCard } from '#/components/cards/GenericCard';
import { TagsField } from '#/components/documents/TagsField';
import { TextLabel } from '#/components/labels/TextLabel';
import { MixedFilesList } from '#/components/media/MixedFilesList';
import type { useUploads } from '#/components/media/useUploads';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import type { Place } from '../PlaceFields';
import { PlaceFields } from '../PlaceFields';

export interface InquiryValues extends Place {
  startsInquiry: boolean;
  sendsMessage: boolean;
  notifiesAgent: boolean;
  tags: string[];
}

type Props = {
  form: Pick<Form<InquiryValues>, 'values' | 'errors' | 'field' | 'change'>;
  uploads: ReturnType<typeof useUploads>;
};

const { maxDocumentsUpload, maxImagesUpload, maxTotalUpload } = constants.files;

/** The first inquiry of a new lead contact, if there is one: about which unit, and who is told. */
export function FirstInquiry({ form, uploads }: Props) {
  const { startsInquiry, sendsMessage } = form.values;
  const { sendMessageBtn, notifyAgent } = strings.inquiryDetail.messageToLead;
  return (
    <GenericCard>
      <SwitchRow label={strings.leadsContact.create.startNewInquiry} {...form.field('startsInquiry')} />
      {startsInquiry && (
        <>
          <PlaceFields
            value={form.values}
            onChange={form.change}
            errors={form.errors}
            buildingLabel={strings.showing.interestedBuilding}
            unitLabel={strings.showing.interestedUnit}
          />
          <SwitchRow label={sendMessageBtn} {...form.field('sendsMessage')} />
          {sendsMessage && <SwitchRow label={notifyAgent} {...form.field('notifiesAgent')} />}
          <TextLabel title={strings.common.Attachments} />
          <MixedFilesList
            {...uploads.list}
            withAddButton
            canUploadDocument
            maxDocuments={maxDocumentsUpload}
            maxImages={maxImagesUpload}
            maxTotal={maxTotalUpload}
          />
          <TagsField showsByDefault {...form.field('tags')} />
        </>
      )}
    </GenericCard>
  );
}
