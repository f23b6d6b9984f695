import { useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { GenericCard } from '#/components/cards/GenericCard';
import { DatePicker } from '#/components/dates/DatePicker';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { TipsRow } from '#/components/labels/TipsRow';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { EmailRegex } from '#/core/constants';
import type { Dayjs } from '#/core/dates';
import { momentToDateTimeObject } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useToday } from '#/frame/useNow';
import { useSubmit } from '#/frame/useSubmit';
import { LeadContactService, nameOfLead } from '#/pages/Panel/Leads/LeadContactService';
import type { TenantOption } from '#/pages/Panel/Lease/LeaseService';
import type { SpaceInfo } from '#/pages/Panel/Lease/SelectSpaceModal';
import { SpacesCard } from '#/pages/Panel/Lease/SpacesCard';
import { ApplicationService } from '../ApplicationService';
import { applications } from '../inquirySlices';
import { TenantPickerModal } from './TenantPickerModal';

const newApplication = {
  isManual: false,
  moveInDate: null as Dayjs | null,
  typeId: null as number | null,
  /** The applicant is this lead contact or this tenant. */
  leadId: null as number | null,
  tenant: null as TenantOption | null,
  /** Typed in place of the applicant's own address. */
  email: null as string | null,
  spaces: [] as SpaceInfo[],
};

/** Starts a rental application: the applicant receives a link to fill it out. */
export default function ApplicationCreate() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  // Rises when a lead contact was made on the way.
  const reloadOn = useSelector(({ panel }: RootState) => panel.leadsContact.reloadCount);
  const leads = useAnswer(LeadContactService.fetchLeadContacts, { reloadOn });
  const types = useAnswer(ApplicationService.fetchTypes);
  const form = useForm(newApplication);
  const today = useToday();
  const { isManual, moveInDate, leadId, tenant, spaces } = form.values;
  // An only type needs no choice, and closing the form no question about it.
  const typeId = form.values.typeId ?? (types.answer?.length === 1 ? types.answer[0].id : null);
  const [isFindingTenant, setIsFindingTenant] = useState(false);

  const lead = leads.answer?.find(({ leadContactId }) => leadContactId === leadId);
  const ownEmail = tenant ? tenant.email : lead?.primaryEmail;
  const email = form.values.email ?? ownEmail ?? '';
  /** What the server has on file is good as it is. */
  const isEmailValid = EmailRegex.test(email) || (!!email && email === ownEmail);

  /** Nothing of the former applicant stays. */
  const choose = (applicant: { leadId: number } | { tenant: TenantOption | null }) =>
    form.change({ leadId: null, tenant: null, email: null, ...applicant });

  function start() {
    if (!spaces.length)
      return loader.setStatus(STATUS.ERROR, 0, strings.application.application.create.errors.spaceRequired);
    submit(
      () =>
        ApplicationService.startApplication({
          createLeadContactFromTenant: !!tenant,
          desiredMoveInDateDto: momentToDateTimeObject(moveInDate!),
          email,
          leadContactId: leadId,
          rentalApplicationFormType: 'sendLinkToApplicants',
          rentalApplicationLeadContactType: 'CoApplicant',
          spaces: spaces.map(({ unitId, price }) => ({ unitId, price: Number(price) })),
          tenantId: tenant?.id ?? null,
          rentalApplicationTypeId: typeId!,
        }),
      {
        success: strings.application.application.create.createSuccess,
        closes: true,
        onDone: () => dispatch(applications.actions.reload()),
      },
    );
  }

  const { create: texts, ...page } = strings.application.application;
  const { sendLinkToApplicants, fillManually } = texts.rentalApplicationFormType;
  const isComplete = !!moveInDate && !!typeId && !!(tenant ?? lead) && isEmailValid;
  return (
    <FormPage
      saveTitle={page.startApplication}
      onSave={isComplete && !isManual && !isBusy ? start : undefined}
    >
      <GenericCard title={page.basicInformation}>
        <SegmentedControlTabWithIcon
          withoutCheckIcon
          values={[sendLinkToApplicants, fillManually]}
          selectedIndex={isManual ? 1 : 0}
          onTabPress={(index) => form.change({ isManual: index === 1 })}
          containerStyle={{ marginVertical: 10 }}
        />
        {isManual ? (
          <TipsRow title={texts.fillManuallyTips} color={Colors.orange_6} tintColor={Colors.orange_2} />
        ) : (
          <TipsRow title={texts.sendLinkTips} />
        )}
        <DatePicker
          isUsingIcon
          isRequired
          formTitle={strings.leadsContact.create.desiredMoveInDate}
          placeholder={strings.common.selectDate}
          minDate={today}
          marginVertical={10}
          {...form.field('moveInDate')}
        />
        <BottomModalSelect
          isRequired
          isAutoClose
          isUseCloseIcon
          title={texts.applicationType}
          placeholder={texts.applicationType}
          options={(types.answer ?? []).map(({ id, typeName }) => ({ value: id, name: typeName }))}
          loading={types.isLoading}
          value={typeId}
          onValueChange={(id) => form.change({ typeId: id || null })}
          error={types.error}
        />
        <BottomModalSelect
          isRequired
          isAutoClose
          isUseCloseIcon
          autoSelect={!tenant}
          title={texts.selectApplicant}
          placeholder={texts.selectApplicant}
          options={(leads.answer ?? []).map((one) => ({ value: one.leadContactId, name: nameOfLead(one) }))}
          loading={leads.isLoading}
          value={leadId}
          selectedName={tenant && [tenant.firstName, tenant.lastName].filter(Boolean).join(' ')}
          // A second tap on the chosen one takes nothing back.
          onValueChange={(id) => id && id !== leadId && choose({ leadId: id })}
          onCreateOption={() =>
            NavigationManager.panel.push('SimpleLeadCreate', {
              onCreated: (id: number) => choose({ leadId: id }),
            })
          }
          createOptionButtonTitle={`+ ${texts.createNewLead}`}
          error={leads.error}
        />
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => setIsFindingTenant(true)}
          style={{ marginBottom: 15 }}
        >
          <Text style={{ color: Colors.governorBay }}>{texts.isApplicantTenant}</Text>
        </TouchableOpacity>
        {(!!tenant || (!!lead && !ownEmail)) && (
          <FormModalRow
            isRequired
            type={RowType.Email}
            title={strings.common.email}
            placeholder={strings.common.email}
            value={email}
            onValueChange={(text) => form.change({ email: text })}
            error={form.values.email !== null && !isEmailValid ? strings.errors.invalidFormat : undefined}
          />
        )}
        <TipsRow title={texts.applicantCanAddLater} />
      </GenericCard>
      <SpacesCard
        showPrice
        title={strings.common.Space}
        spaces={spaces}
        onChange={(chosen) => form.change({ spaces: chosen })}
      />
      {isFindingTenant && (
        <TenantPickerModal
          tenantId={tenant?.id}
          onSave={(found) => {
            setIsFindingTenant(false);
            if (found?.id !== tenant?.id) choose({ tenant: found });
          }}
          onDismiss={() => setIsFindingTenant(false)}
        />
      )}
    </FormPage>
  );
}
