import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { errorMessage } from '#/network/errors';
import { TicketService } from '../TicketService';
import { CreateTicket } from './CreateTicket';
import { LoadingOptions } from './LoadingOptions';
import { UnitEntryPermissionDialog } from './UnitEntryPermissionDialog';
import { useNewTicket } from './useNewTicket';

type Params = { defaultTicketDescription?: string };

/** The form in which a tenant reports a problem. */
export default function TenantReportTicket() {
  const { defaultTicketDescription } = useRoute<RouteProp<{ ReportTicket: Params }>>().params ?? {};
  const loader = useLoader();
  const { options, create, open, ...loading } = useNewTicket('FOR_TENANT', 'TenantRecipients');
  /** The created ticket whose question waits for an answer. */
  const [asking, setAsking] = useState<{ issueId: number; confirmMessage?: string } | null>(null);

  if (!options) return <LoadingOptions {...loading} />;

  const show = async (issueId: number) => {
    NavigationManager.panel.goBack();
    await open(issueId);
    loader.setStatus(STATUS.SUCCESS, 0, strings.messages.issueCreated);
  };

  const save = async (form: object) => {
    const ticket = await create(form);
    if (!ticket) return;
    if (!ticket.needUnitEntryRequest) return show(ticket.issueId);
    loader.stop();
    setAsking(ticket);
  };

  const answer = async (isAllow: boolean) => {
    const { issueId } = asking!;
    setAsking(null);
    loader.start();
    const problem = await TicketService.setUnitEntryPermission(issueId, isAllow).then(
      () => null,
      errorMessage,
    );
    await show(issueId);
    if (problem) loader.setStatus(STATUS.ERROR, 0, problem);
  };

  return (
    <View style={{ flex: 1, backgroundColor: Colors.warmerGrey }}>
      <UnitEntryPermissionDialog message={asking?.confirmMessage} onSubmit={answer} />
      <CreateTicket
        currentUserType="Tenant"
        recipientType="TenantRecipients"
        createOptions={options}
        defaultTicketDescription={defaultTicketDescription}
        onNext={save}
      />
    </View>
  );
}
