import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Dialog, Portal } from 'react-native-paper';
import { BodyText, SubHeading } from '#/components/cards/Heading';
import { MultilineInput } from '#/components/forms/MultilineInput';
import { Colors } from '#/components/theme/Colors';
import { DialogButton } from '#/components/theme/DialogButton';
import { KeyboardAwareDialog } from '#/components/theme/KeyboardAwareDialog';
import { strings } from '#/core/texts/strings';
import type { RatingRecord } from '../../Rating';
import { RatingChoices } from '../RatingChoices';

type Props = {
  initialRating: RatingRecord;
  isBusy: boolean;
  onSubmit: (rating: RatingRecord) => void;
  onDismiss: () => void;
};

/** Takes another score and a comment. It shows as long as it is mounted. */
export function RatingFormModal({ initialRating, isBusy, onSubmit, onDismiss }: Props) {
  const [rating, setRating] = useState(initialRating);
  const texts = strings.ticketChat.rating.tenant;
  const change = (fields: Partial<RatingRecord>) => setRating({ ...rating, ...fields });

  return (
    <Portal>
      <KeyboardAwareDialog visible onDismiss={onDismiss}>
        <Dialog.ScrollArea style={{ borderTopWidth: 0, borderBottomWidth: 0 }}>
          <ScrollView contentContainerStyle={{ paddingTop: 20 }} keyboardShouldPersistTaps="handled">
            <SubHeading value={texts.title} styles={{ fontWeight: '800', textAlign: 'center' }} />
            <BodyText value={texts.longDescription} styles={{ textAlign: 'center' }} />
            <RatingChoices chosen={rating.rateScore} onChoose={(rateScore) => change({ rateScore })} />
            <MultilineInput
              value={rating.rateComments}
              onValueChange={(rateComments) => change({ rateComments })}
              placeholder={texts.placeholder}
              borderColor={Colors.warmererGrey}
              style={{ maxHeight: 200 }}
            />
          </ScrollView>
        </Dialog.ScrollArea>
        <Dialog.Actions>
          <DialogButton disabled={isBusy} onPress={() => onSubmit(rating)}>
            {strings.tickets.create.submit}
          </DialogButton>
        </Dialog.Actions>
      </KeyboardAwareDialog>
    </Portal>
  );
}
