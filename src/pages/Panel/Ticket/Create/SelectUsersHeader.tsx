import { View } from 'react-native';
import { Button } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { useAppTheme } from '#/components/theme/theme';

type Props = {
  step: number;
  title?: string;
  /** With it the header has a button, in the colour of these users. */
  userType?: 'Tenant' | 'Manager';
  btnTitle?: string;
  onPress?: () => void;
};

/** The number and title of a step. */
export function SelectUsersHeader({ step, title, userType, btnTitle, onPress }: Props) {
  const { primary } = useAppTheme().colors;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 }}>
      <View
        style={{
          width: 26,
          height: 26,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: 13,
          backgroundColor: primary,
        }}
      >
        <Text style={{ color: 'white', fontWeight: '700' }}>{step}</Text>
      </View>
      <Text
        accessibilityRole="header"
        style={{ flexGrow: 1, flexShrink: 1, color: primary, fontSize: 18, fontWeight: '600' }}
      >
        {title}
      </Text>
      {userType && (
        <Button
          mode="contained"
          uppercase={false}
          buttonColor={userType === 'Tenant' ? Colors.mountainMeadow : Colors.governorBay}
          textColor="white"
          labelStyle={{ letterSpacing: 0 }}
          onPress={onPress}
        >
          {btnTitle}
        </Button>
      )}
    </View>
  );
}
