import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BottomSaveCancelButtons } from '#/components/buttons/BottomSaveCancelButtons';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { CardColumn } from '#/components/cards/CardColumn';
import { PageFrame } from '#/components/forms/PageFrame';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { showConfirm } from '#/platform/dialogs';
import type { LeadContactInformation } from '../LeadContact';
import { LeadContact, LeadContactDetails } from '../LeadContact';
import { LeadContactService } from '../LeadContactService';
import { leadContacts } from '../leadSlices';
import { ContactCard } from './ContactCard';
import { informationChanges, informationRules } from './informationForm';
import { LeadAddressCard } from './LeadAddressCard';
import { LeadInfoCard } from './LeadInfoCard';
import { LeadPicture } from './LeadPicture';
import { LeadProfileFields } from './LeadProfileFields';
import { WebSocialCard } from './WebSocialCard';

/** Who a lead contact is, in all details. Most of it is saved together; e-mails and phone numbers one at a time. */
export default function LeadInformation({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const loader = useLoader();
  const record = useRecord<LeadContactInformation>(new DataService(LeadContactDetails.information), id, {
    hasOwnRights: true,
  });
  const { submit, isBusy } = useSubmit();
  const form = useForm<LeadContactInformation>(record.data ?? {}, informationRules);
  if (!record.data) return <NotLoaded {...record} />;

  const reloadList = () => dispatch(leadContacts.actions.reload());
  function save() {
    if (!form.isValid()) return loader.setStatus(STATUS.ERROR, 0, strings.errors.someFieldsInvalid);
    submit(() => LeadContactService.saveInformation(id, record.data!, informationChanges(form.changes)), {
      success: strings.common.updateSuccessful,
      onDone() {
        reloadList();
        form.reset();
      },
    });
  }
  const remove = () =>
    submit(() => LeadContactService.delete(id), {
      closes: true,
      onDone() {
        reloadList();
        return new DataService(LeadContact).forgetDetails(id);
      },
    });

  const { cancel, save: saveTitle, delete: deleteTitle, onRemoveDateConfirm } = strings.common;
  return (
    <PageFrame
      foot={
        form.isChanged && (
          <BottomSaveCancelButtons
            cancelTitle={cancel}
            saveTitle={saveTitle}
            onCancel={form.reset}
            onSave={isBusy ? undefined : save}
          />
        )
      }
    >
      <CardColumn>
        <LeadAddressCard form={form} />
        <LeadInfoCard form={form} />
        <ContactCard information={record.data} leadContactId={id} />
        <LeadProfileFields form={form} />
        <LeadPicture form={form} />
        <WebSocialCard form={form} />
        <View style={{ marginHorizontal: 10, marginTop: 10 }}>
          <PrimaryButton
            title={deleteTitle}
            color={Colors.error}
            isLoading={isBusy}
            onPress={() => showConfirm('', onRemoveDateConfirm, remove)}
          />
        </View>
      </CardColumn>
    </PageFrame>
  );
}
