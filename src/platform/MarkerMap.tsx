import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { View } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { hasMaps } from './hasMaps';
import type { MapMarker } from './MapMarker';

type Props = { latitude: number; longitude: number; markers: MapMarker[] };

/** A map that fills its place. New markers never move it; nothing in a build without a key for maps. */
export function MarkerMap({ latitude, longitude, markers }: Props) {
  if (!hasMaps) return null;
  return (
    <MapView
      provider={PROVIDER_GOOGLE}
      initialRegion={{ latitude, longitude, latitudeDelta: 0.5, longitudeDelta: 0.5 }}
      style={{ flex: 1 }}
    >
      {markers.map(({ key, title, description, color, icon, ...place }) => (
        <Marker key={key} coordinate={place} title={title} description={description}>
          <View
            style={{
              width: icon ? 28 : 12,
              height: icon ? 28 : 12,
              alignItems: 'center',
              justifyContent: 'center',
              borderRadius: 14,
              borderWidth: 2,
              borderColor: 'white',
              backgroundColor: color,
            }}
          >
            {icon && <MaterialCommunityIcons name={icon} size={16} color="white" />}
          </View>
        </Marker>
      ))}
    </MapView>
  );
}
