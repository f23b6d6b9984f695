import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { closePage } from '#/frame/navigationRef';
import { usePage } from '#/frame/page';
import { useAnswer } from '#/frame/useAnswer';
import { useSubmit } from '#/frame/useSubmit';
import { Ticket } from '../Ticket';
import { TicketService } from '../TicketService';
import { CreateTicket } from './CreateTicket';
import { getCreateOptions } from './createOptions';
import { UnitEntryPermissionDialog } from './UnitEntryPermissionDialog';

type Params = { defaultTicketDescription?: string };

/** The form in which a tenant reports a problem. */
export default function TenantReportTicket() {
  const { defaultTicketDescription } = useRoute<RouteProp<{ ReportTicket: Params }>>().params ?? {};
  const page = usePage();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const options = useAnswer(() => getCreateOptions('TenantRecipients', isConnected));
  const { submit } = useSubmit();
  /** Whether staff may enter the unit, while it waits for its answer. */
  const [question, setQuestion] = useState<{ text?: string | null; answer: (isAllow: boolean) => void }>();

  if (!options.answer) return <NotLoaded {...options} />;

  const ask = async (text?: string | null) => {
    loader.stop();
    const isAllow = await new Promise<boolean>((answer) => setQuestion({ text, answer }));
    setQuestion(undefined);
    loader.start();
    return isAllow;
  };

  const save = (form: object) =>
    submit(() => TicketService.createTicket(form, 'FOR_TENANT'), {
      success: strings.messages.issueCreated,
      onQueued: () => closePage(page?.key),
      async onDone([{ issueId, needUnitEntryRequest, confirmMessage }]) {
        try {
          if (needUnitEntryRequest)
            await TicketService.setUnitEntryPermission(issueId, await ask(confirmMessage));
        } finally {
          // The ticket is there, whatever becomes of the answer.
          closePage(page?.key);
          await new DataService(Ticket('FOR_TENANT')).navigateToDetails({ id: issueId }, true);
        }
      },
    });

  return (
    <View style={{ flex: 1, backgroundColor: Colors.warmerGrey }}>
      {question && <UnitEntryPermissionDialog message={question.text} onSubmit={question.answer} />}
      <CreateTicket
        isTenant
        recipientType="TenantRecipients"
        createOptions={options.answer}
        defaultTicketDescription={defaultTicketDescription}
        onNext={save}
      />
    </View>
  );
}
