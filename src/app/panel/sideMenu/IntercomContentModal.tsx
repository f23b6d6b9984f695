import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Portal } from 'react-native-paper';
import type { ConsentRecord } from '#/auth/consents';
import { toConsentRecord } from '#/auth/consents';
import { UserService } from '#/auth/UserService';
import { Colors } from '#/components/theme/Colors';
import { Dialog } from '#/components/theme/Dialog';
import { PrimaryButton } from '#/components/theme/PrimaryButton';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { errorMessage } from '#/network/errors';

type Props = {
  lng: string;
  /** Called once the server has the consent. */
  onAgree: () => void;
  onDisagree: () => void;
};

/** Asks for the consent to the support chat. */
export function IntercomContentModal({ lng, onAgree, onDisagree }: Props) {
  const [record, setRecord] = useState<ConsentRecord | null>(null);
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState('');
  const fail = (failure: unknown) => setError(errorMessage(failure));

  useEffect(() => {
    UserService.getIntercomUsageConsent(lng).then(
      (document) => document && setRecord(toConsentRecord(document, lng, 2)),
      fail,
    );
  }, [lng]);

  const agree = async () => {
    setIsBusy(true);
    setError('');
    try {
      await UserService.addCustomConsent(record!);
      onAgree();
    } catch (failure) {
      fail(failure);
    }
    setIsBusy(false);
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
        {!!error && <Text style={{ color: Colors.error, paddingHorizontal: 24 }}>{error}</Text>}
        <Dialog.Actions style={{ gap: 10 }}>
          <View style={{ flex: 1 }}>
            <PrimaryButton title={strings.common.Disagree} color={Colors.red} onPress={onDisagree} />
          </View>
          <View style={{ flex: 1 }}>
            <PrimaryButton
              title={strings.common.Agree}
              isLoading={isBusy}
              disabled={!record}
              onPress={agree}
            />
          </View>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
