import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { NavigationManager } from '#/frame/NavigationManager';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useAnswer } from '#/frame/useAnswer';
import { useSubmit } from '#/frame/useSubmit';
import { showInAppReview } from '#/network/showInAppReview';
import type { RecipientType } from '../Issue';
import { Ticket } from '../Ticket';
import { TicketService } from '../TicketService';
import { CreateTicket } from './CreateTicket';
import { getCreateOptions } from './createOptions';
import { ProgressBar } from './ProgressBar';
import { SelectUsers } from './SelectUsers';

type Params = { recipientType: RecipientType; canViewScheduledDate?: boolean };

/** The steps in which a manager writes a ticket, to tenants or to colleagues. */
export default function ReportTicket() {
  const { recipientType, canViewScheduledDate } = useRoute<RouteProp<{ ReportTicket: Params }>>().params;
  const isConnected = useSelector(globalSelectors.isConnected);
  const options = useAnswer(() => getCreateOptions(recipientType, isConnected));
  const { submit } = useSubmit();
  const [currentIndex, setCurrentIndex] = useState(0);
  /** What the steps before this one have settled. */
  const [request, setRequest] = useState<Record<string, any>>({});

  if (!options.answer) return <NotLoaded {...options} />;

  const save = async (body: Record<string, any>) => {
    const isTaken = await submit(() => TicketService.createTicket(body, 'OPEN'), {
      closes: true,
      success: strings.messages.issueCreated,
      async onDone([ticket]) {
        LogIntercomEvent(constants.IntercomEvents.Ticket_Create, { issueId: ticket?.issueId });
        if (body.isScheduledIssue) NavigationManager.panel.goTo('ScheduledTickets');
        if (ticket?.issueId)
          await new DataService(Ticket('OPEN')).navigateToDetails({ id: ticket.issueId }, true);
      },
    });
    if (isTaken) setTimeout(showInAppReview, 1500);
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

  // All steps stay, so that going back shows the form as it was left.
  const page = (index: number) => ({ flex: 1, display: index === currentIndex ? 'flex' : 'none' }) as const;
  const shared = {
    recipientType,
    buildingId: request.locationBuildingId,
    canViewScheduledDate,
    onNext,
    onBack: () => setCurrentIndex(currentIndex - 1),
  };

  return (
    <View style={{ flex: 1, backgroundColor: Colors.warmerGrey }}>
      <ProgressBar progress={(currentIndex + 1) / (lastIndex + 1)} />
      <View style={page(0)}>
        <CreateTicket recipientType={recipientType} createOptions={options.answer} onNext={onNext} />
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
