import { useHeaderHeight } from '@react-navigation/elements';
import { useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import type { RichTextHandle } from '#/components/pickers/RichTextEditor';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import type { Channel, TicketForm } from '../createForm';
import type { RecipientType } from '../Issue';
import type { TicketCreateOptions } from '../IssueCreateOptions';
import { Ticket } from '../Ticket';
import { CategoryCard } from './CategoryCard';
import { FilesUpload } from './FilesUpload';
import { LocationCard } from './LocationCard';
import { MessageCard } from './MessageCard';
import { MessageTypeCard } from './MessageTypeCard';
import { NotificationsCard } from './NotificationsCard';
import { SelectUsersHeader } from './SelectUsersHeader';
import { StepButtons } from './StepButtons';
import { ticketFormRules } from './ticketFormRules';
import { useUploads } from './useUploads';

type Props = {
  currentUserType: 'Manager' | 'Tenant';
  recipientType: RecipientType;
  createOptions: TicketCreateOptions;
  /** HTML. */
  defaultTicketDescription?: string;
  /** Gets this step's part of the request. */
  onNext: (form: object) => void;
};

/** What the ticket is about and where: the manager's first step and the whole form of a tenant. */
export function CreateTicket({
  currentUserType,
  recipientType,
  createOptions,
  defaultTicketDescription = '',
  onNext,
}: Props) {
  const isManager = currentUserType === 'Manager';
  const { create } = strings.tickets;
  const loader = useLoader();
  const headerHeight = useHeaderHeight();
  const editor = useRef<RichTextHandle>(null);
  const scroller = useRef<ScrollView>(null);

  const [form, setForm] = useState<TicketForm>(() => {
    const { showLocation, updateMeByEmail, updateMeBySms, updateMeByVoice } = createOptions;
    const channels = { email: updateMeByEmail, sms: updateMeBySms, voice: updateMeByVoice };
    return {
      message: defaultTicketDescription,
      category: null,
      building: null,
      area: isManager || showLocation === false ? 'None' : null,
      commonArea: null,
      floor: null,
      unit: null,
      notifications: (Object.keys(channels) as Channel[]).filter((channel) => channels[channel]),
      messageType: 'General',
      currentUserType,
    };
  });
  /** The fields say what is wrong with them, until the next change. */
  const [submitted, setSubmitted] = useState(false);
  const [isImageChecked, setIsImageChecked] = useState(false);
  const change = (fields: Partial<TicketForm>) => {
    setForm((current) => ({ ...current, ...fields }));
    setSubmitted(false);
  };

  const uploads = useUploads();
  const { uploadedFiles } = uploads;
  const imagesLength = uploadedFiles.filter(({ isImage }) => isImage).length;
  const isImageRequired = !!createOptions.categoryOptions.find(({ value }) => value === form.category)
    ?.isImageUploadRequired;
  const { tenantDocumentUploadNoteEn, tenantDocumentUploadNoteFr } = createOptions;

  const submit = () => {
    editor.current?.blur();
    const values = { ...form, ...createOptions, imagesLength };
    if (!ticketFormRules.allValid(values)) {
      // What is missing above the place is out of sight from the button.
      if (!ticketFormRules.allValid({ ...values, showLocation: false })) scroller.current?.scrollTo({ y: 0 });
      setSubmitted(true);
      setIsImageChecked(true);
      loader.setStatus(STATUS.ERROR, 0, strings.errors.someFieldsRequired);
      return;
    }
    onNext(Ticket.toCreateForm(form, uploadedFiles, recipientType, !isManager));
  };

  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={headerHeight} style={{ flex: 1 }}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        onScrollBeginDrag={() => editor.current?.blur()}
      >
        {isManager && (
          <View style={{ marginTop: 15, marginHorizontal: 10 }}>
            <SelectUsersHeader step={1} title={create.stepTitle} />
          </View>
        )}
        <MessageCard
          editor={editor}
          message={form.message}
          submitted={submitted}
          canUseTemplate={isManager}
          onMessageChange={(message) => change({ message })}
        />
        <GenericCard title={create.category}>
          <CategoryCard
            options={createOptions}
            category={form.category}
            submitted={submitted}
            onCategoryChange={(category) => change({ category })}
          />
          <FilesUpload
            {...uploads}
            isImageOrFileRequired={isImageRequired}
            imageOrFileErrorVisible={isImageChecked && isImageRequired && !imagesLength}
            documentNote={
              strings.getLanguage() === 'en' ? tenantDocumentUploadNoteEn : tenantDocumentUploadNoteFr
            }
          />
        </GenericCard>
        <LocationCard
          isManager={isManager}
          options={createOptions}
          recipientType={recipientType}
          place={form}
          submitted={submitted}
          onChange={change}
        />
        {isManager && recipientType === 'TenantRecipients' && (
          <MessageTypeCard
            messageType={form.messageType}
            onTypeChange={(messageType) => change({ messageType })}
          />
        )}
        <NotificationsCard
          selectedOptions={form.notifications}
          onSelectedOptionsChange={(notifications) => change({ notifications })}
        />
        <StepButtons
          backTitle={create.cancel}
          nextTitle={isManager ? create.next : create.submit}
          isBusy={uploads.isUploading}
          onBack={NavigationManager.panel.goBack}
          onNext={submit}
        />
      </ScrollView>
    </KeyboardAvoidingView>
  );
}
