import { View } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

export function RequestLoginSuccess({ onBack }: { onBack: () => void }) {
  const texts = strings.activeAccount.fail.requestLogin;
  const line = { textAlign: 'center', color: Colors.label, marginBottom: 12 } as const;
  return (
    <View style={{ margin: 15 }}>
      <Text style={[line, { fontWeight: '700' }]}>
        {strings.activeAccount.fail.notFound['request-a-new-tenant-login']}
      </Text>
      <Text style={line}>
        <Text style={{ fontWeight: '700', color: Colors.label }}>{texts.thankYou}</Text>
        {texts['for-submitting-your-request']}
      </Text>
      <Text style={line}>{texts['helping-you-get-started']}</Text>
      <Text style={line}>{texts['someone-will-contact-you-shortly']}</Text>
      <PrimaryButton title={texts['back-to-login-page']} onPress={onBack} />
    </View>
  );
}
