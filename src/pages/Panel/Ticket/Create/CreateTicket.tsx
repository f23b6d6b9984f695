import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScrollView, View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { PageFrame } from '#/components/forms/PageFrame';
import { useUploads } from '#/components/media/useUploads';
import { Select } from '#/components/pickOne/Select';
import type { RichTextHandle } from '#/components/richText/RichTextEditor';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { findErrors, useForm } from '#/frame/useForm';
import { dragClosesKeyboard } from '#/platform/dragClosesKeyboard';
import type { RecipientType } from '../Issue';
import { Ticket } from '../Ticket';
import { TicketService } from '../TicketService';
import type { TicketCreateOptions } from './createOptions';
import { FilesUpload } from './FilesUpload';
import { LocationCard } from './LocationCard';
import { MessageCard } from './MessageCard';
import { MessageTypeCard } from './MessageTypeCard';
import { NotificationsCard } from './NotificationsCard';
import { SelectUsersHeader } from './SelectUsersHeader';
import { StepButtons } from './StepButtons';
import type { TicketForm } from './ticketForm';
import { needsPicture, ticketBody, ticketRules } from './ticketForm';

type Props = {
  isTenant?: boolean;
  recipientType: RecipientType;
  createOptions: TicketCreateOptions;
  /** HTML. */
  defaultTicketDescription?: string;
  /** Gets this step's part of the request. */
  onNext: (form: object) => void;
};

/** What the ticket is about and where: the manager's first step and the whole form of a tenant. */
export function CreateTicket({
  isTenant = false,
  recipientType,
  createOptions,
  defaultTicketDescription = '',
  onNext,
}: Props) {
  const { create } = strings.tickets;
  const loader = useLoader();
  const editor = useRef<RichTextHandle>(null);
  const scroller = useRef<ScrollViewInstance>(null);

  const rules = ticketRules(createOptions);
  const form = useForm<TicketForm>(() => {
    const { showLocation, updateMeByEmail, updateMeBySms, updateMeByVoice } = createOptions;
    return {
      category: null,
      message: defaultTicketDescription,
      files: [],
      building: null,
      area: isTenant && showLocation !== false ? null : 'None',
      commonArea: null,
      floor: null,
      unit: null,
      notifications: [
        ...(updateMeByEmail ? (['email'] as const) : []),
        ...(updateMeBySms ? (['sms'] as const) : []),
        ...(updateMeByVoice ? (['voice'] as const) : []),
      ],
      messageType: 'General',
    };
  }, rules);
  const { values, field, errors, change } = form;
  const uploads = useUploads({
    send: TicketService.uploadFile,
    state: [values.files, (edit) => change(({ files }) => ({ files: edit(files) }))],
  });
  const { categoryOptions, isCategoryRequired } = createOptions;

  const submit = () => {
    editor.current?.blur();
    if (form.isValid()) return onNext(ticketBody(values, recipientType, isTenant));
    // What is missing above the place is out of sight from the button.
    const { message, category, files } = findErrors(rules, values);
    if (message || category || files) scroller.current?.scrollTo({ y: 0 });
    loader.setStatus(STATUS.ERROR, 0, strings.errors.someFieldsRequired);
  };

  return (
    <PageFrame>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        {...dragClosesKeyboard}
        onScrollBeginDrag={() => editor.current?.blur()}
      >
        {!isTenant && (
          <View style={{ marginTop: 15, marginHorizontal: 10 }}>
            <SelectUsersHeader step={1} title={create.stepTitle} />
          </View>
        )}
        <MessageCard editor={editor} canUseTemplate={!isTenant} {...field('message')} />
        <GenericCard title={create.category}>
          <Select
            title={create.category}
            placeholder={`${create.category} ${isCategoryRequired ? create.required : ''}`}
            options={categoryOptions.map(({ name, value }) => ({ name: Ticket.category(name), value }))}
            {...field('category')}
            marginTop={5}
          />
          <FilesUpload
            {...uploads.list}
            isPictureRequired={needsPicture(createOptions, values.category)}
            error={errors.files}
            note={
              strings.getLanguage() === 'en'
                ? createOptions.tenantDocumentUploadNoteEn
                : createOptions.tenantDocumentUploadNoteFr
            }
          />
        </GenericCard>
        <LocationCard isTenant={isTenant} options={createOptions} recipientType={recipientType} form={form} />
        {!isTenant && recipientType === 'TenantRecipients' && <MessageTypeCard {...field('messageType')} />}
        <NotificationsCard {...field('notifications')} />
        <StepButtons
          backTitle={create.cancel}
          nextTitle={isTenant ? create.submit : create.next}
          isBusy={uploads.isUploading}
          onBack={NavigationManager.panel.goBack}
          onNext={submit}
        />
      </ScrollView>
    </PageFrame>
  );
}
