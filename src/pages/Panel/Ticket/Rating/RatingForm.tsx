import { ScrollView } from 'react-native';
import { Portal } from 'react-native-paper';
import { BodyText, SubHeading } from '#/components/cards/Heading';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { MultilineInput } from '#/components/inputs/MultilineInput';
import { strings } from '#/core/texts/strings';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { showInAppReview } from '#/network/showInAppReview';
import type { RatingRecord } from '../Rating';
import { TicketService } from '../TicketService';
import { RatingChoices } from './RatingChoices';

type Props = { ticketId: number; rating: RatingRecord; onClose: () => void };

/** Takes another score and a comment. It shows as long as it is mounted. */
export function RatingForm({ ticketId, rating, onClose }: Props) {
  const { values, field, isChanged } = useForm(rating);
  const { submit, isBusy } = useSubmit();
  const texts = strings.ticketChat.rating.tenant;

  const save = async () => {
    if (isChanged && !(await submit(() => TicketService.updateRating(ticketId, values)))) return;
    onClose();
    if (values.rateScore === 5) setTimeout(showInAppReview, 1000);
  };

  return (
    <Portal>
      <Dialog visible onDismiss={onClose} style={{ maxHeight: '88%' }}>
        <Dialog.ScrollArea style={{ borderTopWidth: 0, borderBottomWidth: 0, paddingHorizontal: 0 }}>
          <ScrollView
            contentContainerStyle={{ paddingTop: 20, paddingHorizontal: 24 }}
            keyboardShouldPersistTaps="handled"
          >
            <SubHeading value={texts.title} styles={{ fontWeight: '800', textAlign: 'center' }} />
            <BodyText value={texts.longDescription} styles={{ textAlign: 'center' }} />
            <RatingChoices chosen={values.rateScore} onChoose={field('rateScore').onValueChange} />
            <MultilineInput {...field('rateComments')} placeholder={texts.placeholder} />
          </ScrollView>
        </Dialog.ScrollArea>
        <Dialog.Actions>
          <DialogButton disabled={isBusy} onPress={save}>
            {strings.tickets.create.submit}
          </DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
