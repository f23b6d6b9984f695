import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { GroupCard } from '#/components/cards/GroupCard';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { isSending } from '#/frame/navigationRef';
import { usePage } from '#/frame/page';
import { useForm } from '#/frame/useForm';
import { onBackPress } from '#/platform/backPress';
import type { RecipientType } from '../Issue';
import { MultipleUserPicker } from '../People/MultipleUserPicker';
import { DetailsCard } from './DetailsCard';
import { EmergencyCard } from './EmergencyCard';
import { NotificationsCard } from './NotificationsCard';
import { emptyStep, peopleBody, peopleRules } from './peopleForm';
import { ScheduleCard } from './ScheduleCard';
import { SelectUsersHeader } from './SelectUsersHeader';
import { StepButtons } from './StepButtons';
import { userGroups } from './userGroups';

type Props = {
  /** Steps that are not shown keep what was chosen in them. */
  isShown: boolean;
  step: number;
  userType: 'Tenant' | 'Manager';
  recipientType: RecipientType;
  buildingId?: number | null;
  unitId?: number | null;
  floorId?: number | null;
  nextTitle: string;
  shouldShowScheduledDetails?: boolean;
  canViewScheduledDate?: boolean;
  /** Gets this step's part of the request. */
  onNext: (form: object) => void;
  onBack: () => void;
};

/** Whom the ticket goes to, or who works on it; the last step also asks for its dates. */
export function SelectUsers({
  isShown,
  step,
  userType,
  recipientType,
  buildingId = null,
  unitId = null,
  floorId = null,
  nextTitle,
  shouldShowScheduledDetails = false,
  canViewScheduledDate,
  onNext,
  onBack,
}: Props) {
  const { row } = strings.reportTicket;
  const loader = useLoader();
  const navigation = useNavigation();
  const page = usePage();
  const form = useForm(emptyStep, peopleRules);
  const [isPicking, setIsPicking] = useState(false);

  const { values, field, change } = form;
  const isForTenants = userType === 'Tenant';
  const isForAssignees = recipientType === 'TenantRecipients' && !isForTenants;
  const title = isForTenants ? row.addTenantsStepTitle : row.addEmployeeStepTitle;

  // The next place may have other people.
  const goBack = () => {
    form.reset();
    change({ notifications: [] });
    onBack();
  };
  useEffect(() => {
    if (!isShown) return;
    return onBackPress(() => {
      if (!navigation.isFocused()) return false;
      if (!isSending(page?.key)) goBack();
      return true;
    });
  }, [isShown]);

  const goOn = () => {
    if (!isForAssignees && !values.users.length) loader.setStatus(STATUS.ERROR, 0, row.recipientsNeeded);
    else if (form.isValid()) onNext(peopleBody(values, isForAssignees));
  };

  return (
    <>
      {isPicking && (
        <MultipleUserPicker
          title={title}
          type={isForAssignees ? 'CREATE_ISSUE_ASSIGNEES' : 'CREATE_ISSUE_RECIPIENTS'}
          data={{ buildingId, unitId, floorId, recipientType }}
          existingUsers={values.users}
          isByFloor={isForTenants}
          onDismiss={() => setIsPicking(false)}
          onPicked={(users) => {
            change({ users });
            setIsPicking(false);
          }}
        />
      )}
      <ScrollView>
        <GroupCard
          headerView={
            <SelectUsersHeader
              step={step}
              title={title}
              userType={userType}
              btnTitle={isForTenants ? row.addTenants : row.addEmployee}
              onPress={() => setIsPicking(true)}
            />
          }
          data={userGroups(values.users, isForTenants)}
        />
        {shouldShowScheduledDetails && (
          <DetailsCard form={form} canViewScheduledDate={canViewScheduledDate} />
        )}
        <NotificationsCard {...field('notifications')} />
        {!isForAssignees && <EmergencyCard {...field('isEmergency')} />}
        {shouldShowScheduledDetails && <ScheduleCard form={form} />}
        <StepButtons backTitle={row.previous} nextTitle={nextTitle} onBack={goBack} onNext={goOn} />
      </ScrollView>
    </>
  );
}
