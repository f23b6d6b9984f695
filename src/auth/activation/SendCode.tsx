import { View } from 'react-native';
import { Icon, TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { StepTitle } from './StepTitle';

/** Asks how the activation code is to come. */
export function SendCode({ textMessage, phoneCall }: { textMessage: () => void; phoneCall: () => void }) {
  const texts = strings.activeAccount.testOrPhone;
  const ways = [
    {
      icon: 'message-text-outline',
      title: texts.textMessage,
      text: texts['send-you-a-text'],
      press: textMessage,
    },
    { icon: 'phone-outline', title: texts.phoneCall, text: texts['will-call-you'], press: phoneCall },
  ];
  return (
    <View>
      <StepTitle title={strings.activeAccount.activationCode} text={texts['receive-your-activation']} />
      {ways.map(({ icon, title, text, press }) => (
        <TouchableRipple
          key={icon}
          role="button"
          onPress={press}
          style={{
            borderWidth: 1,
            borderColor: Colors.MONO_3,
            borderRadius: 4,
            padding: 15,
            marginBottom: 12,
          }}
        >
          <View style={{ flexDirection: 'row', alignItems: 'center' }}>
            <Icon source={icon} size={28} color={Colors.ceruleanBlue} />
            <View style={{ flex: 1, marginLeft: 15 }}>
              <Text style={{ fontWeight: '700', color: Colors.ceruleanBlue }}>{title}</Text>
              <Text style={{ color: Colors.label }}>{text}</Text>
            </View>
          </View>
        </TouchableRipple>
      ))}
    </View>
  );
}
