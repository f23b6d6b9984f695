import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { authActions } from '#/auth/authSlice';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

/** Says what the position is for before Android asks whether the app may read it. */
export default function LocationPermission() {
  const dispatch = useDispatch();
  const { locationTrackingAccess, locationTrackingDescription } = strings.common;
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: 20,
        padding: 30,
        backgroundColor: Colors.governorBay,
      }}
    >
      <Icon source="map-marker" size={80} color="white" />
      <Text accessibilityRole="header" style={{ fontSize: 22, fontWeight: '600', color: 'white' }}>
        {locationTrackingAccess}
      </Text>
      <Text style={{ textAlign: 'center', color: 'white' }}>{locationTrackingDescription}</Text>
      <PrimaryButton
        title="Continue"
        onPress={() => dispatch(authActions.setAndroidAcceptedLocationPermission())}
      />
    </View>
  );
}
