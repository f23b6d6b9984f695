import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { BackHandler, ScrollView } from 'react-native';
import { GroupCard } from '#/components/cards/GroupCard';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import type { SelectionStep } from '../createForm';
import type { RecipientType } from '../Issue';
import { IssueUser } from '../IssueUser';
import { createUserPickerModal } from '../People/createUserPickerModal';
import { Ticket } from '../Ticket';
import { DetailsCard } from './DetailsCard';
import { EmergencyCard } from './EmergencyCard';
import { NotificationsCard } from './NotificationsCard';
import { ScheduledTicketCard } from './ScheduledTicketCard';
import { SelectUsersHeader } from './SelectUsersHeader';
import { StepButtons } from './StepButtons';

const UserPicker = createUserPickerModal('MULTIPLE');
const { didUsersSelected } = constants.callBackType;

type State = SelectionStep & { selectedUsers: IssueUser[] };

const empty: State = {
  selectedUsers: [],
  notifications: [],
  emergencyNotifications: [],
  detailData: { dueDate: null, dueTime: null, scheduledDate: null, scheduledTime: null, priority: '' },
  scheduledTicketInfo: {
    isSendingNow: true,
    sendDate: null,
    sendTime: null,
    isRecurringTicket: false,
    endDate: null,
    frequency: 'Daily',
  },
};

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
  const [state, setState] = useState<State>({ ...empty, notifications: ['email'] });
  const [isPicking, setIsPicking] = useState(false);
  const [submitted, setSubmitted] = useState(false);
  const change = (fields: Partial<State>) => setState((current) => ({ ...current, ...fields }));

  const isForTenants = userType === 'Tenant';
  const isChoosingAssignees = recipientType === 'TenantRecipients' && !isForTenants;
  const title = isForTenants ? row.addTenantsStepTitle : row.addEmployeeStepTitle;
  const { selectedUsers, scheduledTicketInfo } = state;
  const { isSendingNow, sendDate, isRecurringTicket, endDate } = scheduledTicketInfo;

  // The next place may have other people.
  const goBack = () => {
    setState(empty);
    setSubmitted(false);
    onBack();
  };
  useEffect(() => {
    if (!isShown) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!navigation.isFocused()) return false;
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isShown]);

  const goOn = () => {
    if (!isChoosingAssignees && !selectedUsers.length) {
      loader.setStatus(STATUS.ERROR, 0, row.recipientsNeeded);
      return;
    }
    const isDateMissing = !isSendingNow && (!sendDate || (isRecurringTicket && !endDate));
    setSubmitted(isDateMissing);
    if (isDateMissing) return;
    const toForm = isChoosingAssignees ? Ticket.toCreateAssigneesForm : Ticket.toCreateRecipientsForm;
    onNext(toForm(state));
  };

  return (
    <>
      <UserPicker
        visible={isPicking}
        title={title}
        type={isChoosingAssignees ? 'CREATE_ISSUE_ASSIGNEES' : 'CREATE_ISSUE_RECIPIENTS'}
        data={{ buildingId, unitId, floorId, recipientType }}
        existingUsers={selectedUsers}
        groupAttribute={isForTenants ? 'floorName' : undefined}
        withUnitName={isForTenants}
        callBackHandler={(type, users) => {
          if (type === didUsersSelected) change({ selectedUsers: users });
          setIsPicking(false);
        }}
      />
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
          data={
            isForTenants
              ? IssueUser.getUsersCardGroupedByAttribute(selectedUsers, 'floorName', row.floor)
              : [IssueUser.getUsersCard(selectedUsers)]
          }
        />
        {shouldShowScheduledDetails && (
          <DetailsCard
            detailData={state.detailData}
            updateDetailData={(detailData) => change({ detailData })}
            isSendingNow={isSendingNow}
            canViewScheduledDate={canViewScheduledDate}
          />
        )}
        <NotificationsCard
          selectedOptions={state.notifications}
          onSelectedOptionsChange={(notifications) => change({ notifications })}
        />
        {!isChoosingAssignees && (
          <EmergencyCard
            selectedOptions={state.emergencyNotifications}
            onSelectedOptionsChange={(emergencyNotifications) => change({ emergencyNotifications })}
          />
        )}
        {shouldShowScheduledDetails && (
          <ScheduledTicketCard
            scheduledTicketInfo={scheduledTicketInfo}
            updateScheduledTicketInfo={(info) => change({ scheduledTicketInfo: info })}
            submitted={submitted}
          />
        )}
        <StepButtons backTitle={row.previous} nextTitle={nextTitle} onBack={goBack} onNext={goOn} />
      </ScrollView>
    </>
  );
}
