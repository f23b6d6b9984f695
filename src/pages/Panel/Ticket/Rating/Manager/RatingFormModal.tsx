import { useEffect, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { Dialog, Divider, Portal } from 'react-native-paper';
import { SubHeading } from '#/components/cards/Heading';
import { DialogButton } from '#/components/theme/DialogButton';
import { LoadingIndicator } from '#/components/theme/LoadingIndicator';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { errorMessage } from '#/network/errors';
import type { RatingSurvey } from '../../Rating';
import { Rating } from '../../Rating';
import { RatingOverview } from '../RatingOverview';
import { RatingDetails } from './RatingDetails';

type Props = { rateToEntityId: number; onDismiss: () => void };

/** All ratings of a ticket. It asks for them each time it opens, and shows as long as it is mounted. */
export function RatingFormModal({ rateToEntityId, onDismiss }: Props) {
  const { height } = useWindowDimensions();
  const [survey, setSurvey] = useState<Partial<RatingSurvey> | null>(null);
  const [error, setError] = useState('');
  const texts = strings.ticketChat.rating.manager;

  useEffect(() => {
    new DataService(Rating('Manager')).syncDetails(rateToEntityId).then(
      (reply) => setSurvey(reply?.data ?? {}),
      (failure) => setError(errorMessage(failure)),
    );
  }, []);

  const { ratings = [], summary } = survey ?? {};
  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss} style={{ maxHeight: height * 0.75 }}>
        <Dialog.Title>{texts.survey}</Dialog.Title>
        <Dialog.ScrollArea>
          <ScrollView contentContainerStyle={{ paddingVertical: 15 }}>
            {!!error && <Text>{error}</Text>}
            {!survey && !error && <LoadingIndicator />}
            {ratings.length > 1 && (
              <>
                <SubHeading value={texts.overview} />
                <RatingOverview
                  data={survey ?? {}}
                  avgTitle={texts.averageRate}
                  ratingScore={summary?.tenantRatingScore}
                  ratingValue={summary?.tenantRatingValue}
                />
                <Divider style={{ marginVertical: 10 }} />
              </>
            )}
            {!!ratings.length && <SubHeading value={texts.ratings} />}
            {ratings.map((rating) => (
              <RatingDetails key={rating.ratingId} rating={rating} />
            ))}
          </ScrollView>
        </Dialog.ScrollArea>
        <Dialog.Actions>
          <DialogButton onPress={onDismiss}>{strings.modal.ok}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
