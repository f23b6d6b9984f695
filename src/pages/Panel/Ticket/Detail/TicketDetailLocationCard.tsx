import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { GenericCard } from '#/components/cards/GenericCard';
import { BodyText } from '#/components/cards/Heading';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { LocationMap } from '#/platform/LocationMap';
import type { Issue } from '../Issue';
import { placeInBuilding } from './placeInBuilding';

/** The building and the place in it that the ticket is about. */
export function TicketDetailLocationCard({ ticket }: { ticket: Issue }) {
  const { locationBuilding, locationAddress, buildingImageUrl, buildingOwnerName, latitude, longitude } =
    ticket;
  const place = placeInBuilding(ticket);
  return (
    <GenericCard title={strings.ticketDetail.row.location}>
      <View style={{ flexDirection: 'row', gap: 15 }}>
        {!!buildingImageUrl && (
          <AuthFastImage
            source={{ uri: buildingImageUrl }}
            style={{ width: 100, height: 100, borderRadius: 5 }}
          />
        )}
        <View style={{ flex: 1 }}>
          <BodyText value={locationBuilding} fontWeight="500" styles={{ color: Colors.MONO_1 }} />
          <View style={{ flexDirection: 'row', gap: 5 }}>
            <View style={{ paddingTop: 4 }}>
              <Icon source="map-marker-outline" size={18} color={Colors.MONO_2} />
            </View>
            <BodyText value={locationAddress} styles={{ flex: 1 }} />
          </View>
          {!!place && <BodyText value={place} />}
          {!!buildingOwnerName && <BodyText value={`${strings.tickets.row.owner} ${buildingOwnerName}`} />}
        </View>
      </View>
      {!!latitude && !!longitude && (
        <View style={{ marginTop: 10 }}>
          <LocationMap
            latitude={latitude}
            longitude={longitude}
            title={locationBuilding ?? undefined}
            height={150}
          />
        </View>
      )}
    </GenericCard>
  );
}
