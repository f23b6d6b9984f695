import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import { hasMaps } from './hasMaps';
import type { MapMarker } from './MapMarker';

type Props = { latitude: number; longitude: number; markers: MapMarker[] };

/** A marker that is drawn once. One that went on following its view would be drawn anew with every frame. */
function OwnMarker(props: ComponentProps<typeof Marker>) {
  const [isNew, setIsNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), 2000);
    return () => clearTimeout(timer);
  }, []);
  return <Marker {...props} tracksViewChanges={isNew} />;
}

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
        // One that looks different from now on is a new marker.
        <OwnMarker
          key={`${key} ${icon}`}
          coordinate={place}
          anchor={{ x: 0.5, y: 0.5 }}
          title={title}
          description={description}
        >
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
        </OwnMarker>
      ))}
    </MapView>
  );
}
