import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = { tryAnotherNumber: () => void; requestNew: () => void };

export function NoAccountFound({ tryAnotherNumber, requestNew }: Props) {
  const texts = strings.activeAccount.fail.notFound;
  return (
    <View>
      <Text style={{ textAlign: 'center', fontWeight: '700', marginBottom: 20 }}>
        {texts.accountActivation}
      </Text>
      <View
        style={{
          flexDirection: 'row',
          padding: 15,
          marginBottom: 20,
          borderWidth: 1,
          borderRadius: 3,
          borderColor: '#ffe58f',
          backgroundColor: '#fffbe6',
        }}
      >
        <Icon source="information" size={22} color="#faad14" />
        <View style={{ flex: 1, marginLeft: 12 }}>
          <Text style={{ fontWeight: '700' }}>{texts['we-cannot-find-an-account']}</Text>
          <Text>{texts['try-a-different-number-or-contact']}</Text>
        </View>
      </View>
      <PrimaryButton title={texts['try-another-number']} onPress={tryAnotherNumber} />
      <Text style={{ textAlign: 'center' }}>{` - ${strings.common.or.toUpperCase()} -`}</Text>
      <SecondaryButton title={texts['request-a-new-tenant-login']} onPress={requestNew} />
    </View>
  );
}
