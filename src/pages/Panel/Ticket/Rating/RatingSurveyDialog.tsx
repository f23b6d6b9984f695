import { ScrollView, useWindowDimensions } from 'react-native';
import { Divider, Portal } from 'react-native-paper';
import { SubHeading } from '#/components/cards/Heading';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { RatingSurvey } from '../Rating';
import { Rating } from '../Rating';
import { RatingDetails } from './RatingDetails';
import { RatingOverview } from './RatingOverview';

const service = new DataService(Rating('Manager'));

type Props = { ticketId: number; onDismiss: () => void };

/** All ratings of a ticket. It shows as long as it is mounted. */
export function RatingSurveyDialog({ ticketId, onDismiss }: Props) {
  const { height } = useWindowDimensions();
  const record = useRecord<RatingSurvey>(service, ticketId, { isPart: true });
  const texts = strings.ticketChat.rating.manager;
  const { data: survey } = record;
  const ratings = survey?.ratings ?? [];

  return (
    <Portal>
      <Dialog visible onDismiss={onDismiss} style={{ maxHeight: height * 0.75 }}>
        <Dialog.Title>{texts.survey}</Dialog.Title>
        <Dialog.ScrollArea>
          <ScrollView contentContainerStyle={{ paddingVertical: 15 }}>
            {!survey && <NotLoaded {...record} />}
            {survey && ratings.length > 1 && (
              <>
                <SubHeading value={texts.overview} />
                <RatingOverview
                  data={survey}
                  avgTitle={texts.averageRate}
                  ratingScore={survey.summary?.tenantRatingScore}
                  ratingValue={survey.summary?.tenantRatingValue}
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
