import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Portal } from 'react-native-paper';
import { toConsentRecord } from '#/auth/consents';
import { UserService } from '#/auth/UserService';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { Dialog } from '#/components/dialogs/Dialog';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { reportError } from '#/platform/crashReports';

type Props = { lng: string; onAnswer: (isGiven: boolean) => Promise<void> };

/** Asks for the consent to the support chat. */
export function IntercomContentModal({ lng, onAnswer }: Props) {
  // Without the document the user agrees all the same.
  const [consent] = useState(() =>
    UserService.getIntercomUsageConsent(lng)
      .then((document) => document && toConsentRecord(document, lng, 2))
      .catch(() => undefined),
  );
  const agree = async () => {
    await onAnswer(true);
    // Nobody waits for the company's copy.
    await consent.then(UserService.addCustomConsent).catch(reportError);
  };

  return (
    <Portal>
      <Dialog visible dismissable={false}>
        <Dialog.ScrollArea style={{ maxHeight: 420, paddingVertical: 20 }}>
          <ScrollView>
            <Text style={{ marginBottom: 15 }}>{strings.common.IntercomConsent_1}</Text>
            <Text>{strings.common.IntercomConsent_2}</Text>
          </ScrollView>
        </Dialog.ScrollArea>
        <Dialog.Actions style={{ gap: 10 }}>
          <View style={{ flex: 1 }}>
            <PrimaryButton
              title={strings.common.Disagree}
              color={Colors.red}
              onPress={() => onAnswer(false)}
            />
          </View>
          <View style={{ flex: 1 }}>
            <PrimaryButton title={strings.common.Agree} onPress={agree} />
          </View>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
