import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { LogIntercomEvent } from '#/frame/supportChat';
import type { RecipientType } from '../Issue';
import { CreateTicket } from './CreateTicket';
import { LoadingOptions } from './LoadingOptions';
import { ProgressBar } from './ProgressBar';
import { SelectUsers } from './SelectUsers';
import { useNewTicket } from './useNewTicket';

type Params = { recipientType: RecipientType; canViewScheduledDate?: boolean };

/** The steps in which a manager writes a ticket, to tenants or to colleagues. */
export default function ReportTicket() {
  const { recipientType, canViewScheduledDate } = useRoute<RouteProp<{ ReportTicket: Params }>>().params;
  const dispatch = useDispatch();
  const loader = useLoader();
  const { options, create, open, ...loading } = useNewTicket('OPEN', recipientType);
  const [currentIndex, setCurrentIndex] = useState(0);
  /** What the steps before this one have settled. */
  const [request, setRequest] = useState<Record<string, any>>({});

  if (!options) return <LoadingOptions {...loading} />;

  const save = async (body: Record<string, any>) => {
    const ticket = await create(body);
    if (!ticket) return;
    NavigationManager.panel.goBack();
    if (body.isScheduledIssue) NavigationManager.panel.goTo('ScheduledTickets');
    const { issueId } = ticket;
    if (issueId) await open(issueId);
    LogIntercomEvent(constants.IntercomEvents.Ticket_Create, { issueId });
    loader.setStatus(STATUS.SUCCESS, 0, strings.messages.issueCreated);
  };

  const { row } = strings.reportTicket;
  const isForTenants = recipientType === 'TenantRecipients';
  const lastIndex = isForTenants ? 2 : 1;

  const onNext = (form: object) => {
    const body = { ...request, ...form };
    if (currentIndex === lastIndex) return save(body);
    setRequest(body);
    setCurrentIndex(currentIndex + 1);
  };
  const onBack = () => setCurrentIndex(currentIndex - 1);

  // All steps stay, so that going back shows the form as it was left.
  const page = (index: number) => ({ flex: 1, display: index === currentIndex ? 'flex' : 'none' }) as const;
  const shared = {
    recipientType,
    buildingId: request.locationBuildingId,
    canViewScheduledDate,
    onNext,
    onBack,
  };

  return (
    <View style={{ flex: 1, backgroundColor: Colors.warmerGrey }}>
      <ProgressBar progress={(currentIndex + 1) / (lastIndex + 1)} />
      <View style={page(0)}>
        <CreateTicket
          currentUserType="Manager"
          recipientType={recipientType}
          createOptions={options}
          onNext={onNext}
        />
      </View>
      {isForTenants && (
        <View style={page(1)}>
          <SelectUsers
            {...shared}
            isShown={currentIndex === 1}
            step={2}
            userType="Tenant"
            unitId={request.locationApartmentId}
            floorId={request.locationFloorId}
            nextTitle={row.next}
          />
        </View>
      )}
      <View style={page(lastIndex)}>
        <SelectUsers
          {...shared}
          isShown={currentIndex === lastIndex}
          step={lastIndex + 1}
          userType="Manager"
          nextTitle={row.save}
          shouldShowScheduledDetails
        />
      </View>
    </View>
  );
}
