import 'leaflet/dist/leaflet.css';
import type { LayerGroup } from 'leaflet';
import { circleMarker, layerGroup, map, tileLayer } from 'leaflet';
import { useEffect, useRef } from 'react';
import type { MapMarker } from './MapMarker';

type Props = { latitude: number; longitude: number; markers: MapMarker[] };

const tiles = 'https://tile.openstreetmap.org/{z}/{x}/{y}.png';
const attribution = '© <a href="https://www.openstreetmap.org/copyright">OpenStreetMap</a>';

export function MarkerMap({ latitude, longitude, markers }: Props) {
  const element = useRef<HTMLDivElement>(null);
  const layer = useRef<LayerGroup>(null);

  useEffect(() => {
    const view = map(element.current!, { center: [latitude, longitude], zoom: 10 });
    tileLayer(tiles, { attribution }).addTo(view);
    layer.current = layerGroup().addTo(view);
    return () => {
      view.remove();
    };
  }, [latitude, longitude]);

  useEffect(() => {
    layer.current!.clearLayers();
    for (const { title, description, color, isSmall, ...place } of markers) {
      const dot = circleMarker([place.latitude, place.longitude], {
        radius: isSmall ? 5 : 10,
        color: 'white',
        fillColor: color,
        fillOpacity: 1,
      });
      // As text: a popup would take it as HTML.
      const text = new Option([title, description].filter(Boolean).join(' · ')).innerHTML;
      dot.bindPopup(text).addTo(layer.current!);
    }
  }, [markers]);

  // Its layers stay below the dialogs of the page.
  return <div ref={element} style={{ flex: 1, isolation: 'isolate' }} />;
}
