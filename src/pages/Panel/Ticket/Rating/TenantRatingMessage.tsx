import { useState } from 'react';
import { View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { DataService } from '#/frame/DataService';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useSubmit } from '#/frame/useSubmit';
import type { RatingRecord } from '../Rating';
import { Rating } from '../Rating';
import { TicketService } from '../TicketService';
import { EmptyRatingMessage } from './EmptyRatingMessage';
import { RatingForm } from './RatingForm';
import { SubmittedRatingMessage } from './SubmittedRatingMessage';

type Props = {
  /** The tenant. */
  rateFromUserId: number;
  /** The ticket. */
  rateToEntityId: number;
  rateScore?: number | null;
  rateComments?: string | null;
  /** False inside a row of the ticket list. */
  asMessage?: boolean;
};

const frames = {
  message: { margin: 10, borderWidth: 2, borderColor: Colors.shamrock, backgroundColor: 'white' },
  row: { marginVertical: 4, padding: 8, backgroundColor: Colors.iconShade },
};

/** Asks a tenant how a ticket was handled: a tap on a face counts at once, a form then takes a comment. */
export function TenantRatingMessage({
  rateFromUserId,
  rateToEntityId: ticketId,
  rateScore,
  rateComments,
  asMessage = true,
}: Props) {
  const { submit } = useSubmit();
  const [edited, setEdited] = useState<RatingRecord | null>(null);

  const openForm = async () => {
    const { data } = await new DataService(Rating('Tenant')).syncDetails(ticketId);
    setEdited(data ?? null);
  };

  const choose = (score: number) => {
    const logEvent = () =>
      LogIntercomEvent(constants.IntercomEvents.Mobile_Ticket_Rating, { ticketId }, false);
    submit(() => TicketService.createRating(ticketId, rateFromUserId, score), {
      onQueued: logEvent,
      onDone: () => {
        logEvent();
        // The score counts also when there is no form for a comment.
        return openForm().catch(() => {});
      },
    });
  };

  return (
    <View style={[{ padding: 15, borderRadius: 5 }, asMessage ? frames.message : frames.row]}>
      {rateScore ? (
        <SubmittedRatingMessage
          rateScore={rateScore}
          rateComments={rateComments}
          onEdit={() => submit(openForm)}
        />
      ) : (
        <EmptyRatingMessage onChoose={choose} />
      )}
      {edited && <RatingForm ticketId={ticketId} rating={edited} onClose={() => setEdited(null)} />}
    </View>
  );
}
