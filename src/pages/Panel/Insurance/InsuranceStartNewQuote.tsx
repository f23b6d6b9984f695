import { View } from 'react-native';
import { Portal } from 'react-native-paper';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { Dialog } from '#/components/dialogs/Dialog';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** A new quote erases the one that was begun. */
export function InsuranceStartNewQuote({ startNew, goBack }: { startNew: () => void; goBack: () => void }) {
  const texts = strings.insurance;
  return (
    <Portal>
      <Dialog visible dismissable={false} onDismiss={goBack}>
        <Dialog.Title>{texts.startNewQuote}</Dialog.Title>
        <Dialog.Content>
          <Text style={{ textAlign: 'center', fontWeight: '600' }}>{texts.startNewQuoteConfirmDesc}</Text>
          <View style={{ marginTop: 10 }}>
            <OutlineButton
              title={texts.yesStartNew}
              titleColor={Colors.mountainMeadowOne}
              borderColor={Colors.mountainMeadowOne}
              onPress={startNew}
            />
            <OutlineButton
              title={texts.goBack}
              titleColor={Colors.MONO_1}
              borderColor={Colors.MONO_1}
              onPress={goBack}
            />
          </View>
        </Dialog.Content>
      </Dialog>
    </Portal>
  );
}
