import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { hasMaps } from './hasMaps';

type Props = { latitude: number; longitude: number; title?: string; height: number };

/** A map with one marked place; nothing in a build without a key for maps. A drag on it scrolls the page. */
export function LocationMap({ latitude, longitude, title, height }: Props) {
  if (!hasMaps) return null;
  const place = { latitude, longitude };
  return (
    <MapView
      provider={PROVIDER_GOOGLE}
      scrollEnabled={false}
      initialRegion={{ ...place, latitudeDelta: 0.0922, longitudeDelta: 0.0421 }}
      style={{ height }}
    >
      <Marker coordinate={place} title={title} tracksViewChanges={false} />
    </MapView>
  );
}
