import { View } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { TenantReservationList } from './TenantReservationList';

export default function UpcomingReservations() {
  return (
    <TenantReservationList
      type="CURRENT"
      header={
        <View style={{ paddingHorizontal: 10 }}>
          <PrimaryButton
            title={strings.amenities.reservation.makeNewReservation}
            onPress={() => NavigationManager.panel.goTo('TenantAmenityList')}
          />
        </View>
      }
    />
  );
}
