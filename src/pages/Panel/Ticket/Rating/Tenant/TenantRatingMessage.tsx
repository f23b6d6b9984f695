import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { LogIntercomEvent } from '#/frame/supportChat';
import { errorMessage } from '#/network/errors';
import { QUEUED } from '#/network/NetworkService';
import { showInAppReview } from '#/network/showInAppReview';
import type { RatingRecord } from '../../Rating';
import { Rating } from '../../Rating';
import { createRating, updateRating } from '../../ratingRequests';
import { ticketDetailActions } from '../../ticketDetailSlice';
import { keepRating } from '../keepRating';
import { EmptyRatingMessage } from './EmptyRatingMessage';
import { RatingFormModal } from './RatingFormModal';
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
  message: { margin: 10, borderWidth: 2, borderColor: Colors.mountainMeadow, backgroundColor: 'white' },
  row: { marginVertical: 10, backgroundColor: Colors.iconShade },
};

/** Asks a tenant how a ticket was handled: a tap on a face counts at once, a form then takes a comment. */
export function TenantRatingMessage({
  rateFromUserId,
  rateToEntityId,
  rateScore,
  rateComments,
  asMessage = true,
}: Props) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const [form, setForm] = useState<RatingRecord | null>(null);
  const [isBusy, setIsBusy] = useState(false);

  /** The pages that show the ticket load its new rating. */
  const reload = () => dispatch(ticketDetailActions.setTicketUpdated(rateToEntityId, true));

  /** One request at a time, and a refused one says so. */
  const run = async (work: () => Promise<void>) => {
    if (isBusy) return;
    setIsBusy(true);
    try {
      await work();
    } catch (error) {
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
    setIsBusy(false);
  };

  const keepQueued = async (rating: Pick<RatingRecord, 'rateScore' | 'rateComments'>) => {
    await keepRating(rateToEntityId, rating);
    loader.setStatus(STATUS.SUCCESS, 0, strings.offline.action);
  };

  const fetchRating = async (): Promise<RatingRecord | undefined> =>
    (await new DataService(Rating('Tenant')).syncDetails(rateToEntityId))?.data;

  const choose = (score: number) =>
    run(async () => {
      const answer = await createRating({
        rateFromUserId,
        rateScore: score,
        rateToEntityId,
        rateToEntityType: 'Issue',
      });
      LogIntercomEvent(constants.IntercomEvents.Mobile_Ticket_Rating, { ticketId: rateToEntityId }, false);
      if (answer === QUEUED) await keepQueued({ rateScore: score });
      const rating = answer === QUEUED ? undefined : await fetchRating().catch(() => undefined);
      if (rating) setForm(rating);
      else reload();
    });

  const edit = () => run(async () => setForm((await fetchRating()) ?? null));

  const submit = (rating: RatingRecord) =>
    run(async () => {
      const { ratingId, rateScore: score, rateComments: comment } = rating;
      const answer = await updateRating({ ratingId, rateScore: score, rateComments: comment });
      if (answer === QUEUED) await keepQueued({ rateScore: score, rateComments: comment });
      setForm(null);
      reload();
      if (score === 5) setTimeout(showInAppReview, 1000);
    });

  const dismiss = () => {
    setForm(null);
    if (!rateScore) reload();
  };

  return (
    <View style={[{ padding: 15, borderRadius: 5 }, asMessage ? frames.message : frames.row]}>
      {rateScore ? (
        <SubmittedRatingMessage rateScore={rateScore} rateComments={rateComments} onEdit={edit} />
      ) : (
        <EmptyRatingMessage onChoose={choose} />
      )}
      {form && <RatingFormModal initialRating={form} isBusy={isBusy} onSubmit={submit} onDismiss={dismiss} />}
    </View>
  );
}
