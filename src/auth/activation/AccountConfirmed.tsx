import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { StepTitle } from './StepTitle';

/** The rest happens in the e-mail. */
export function AccountConfirmed({ onBack }: { onBack: () => void }) {
  const texts = strings.activeAccount.sendConfirmation;
  return (
    <View>
      <View style={{ alignItems: 'center', marginBottom: 20 }}>
        <Icon source="email-check-outline" size={64} color={Colors.mountainMeadow} />
      </View>
      <StepTitle title={texts['go-to-your-email-inbox']} text={texts['click-the-link-activating-account']} />
      <PrimaryButton title={strings.activeAccount.fail.requestLogin['back-to-login-page']} onPress={onBack} />
    </View>
  );
}
