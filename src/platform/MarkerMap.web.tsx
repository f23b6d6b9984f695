import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import 'leaflet/dist/leaflet.css';
import type { LayerGroup } from 'leaflet';
import { divIcon, layerGroup, map, marker, tileLayer } from 'leaflet';
import { useEffect, useRef } from 'react';
import type { MapMarker } from './MapMarker';

type Props = { latitude: number; longitude: number; markers: MapMarker[] };

const tiles = 'https://tile.openstreetmap.org/{z}/{x}/{y}.png';
const attribution = '© <a href="https://www.openstreetmap.org/copyright">OpenStreetMap</a>';

/** A disc with a picture, or a small dot. */
function draw({ icon, color }: MapMarker) {
  const size = icon ? 28 : 12;
  const disc = document.createElement('div');
  // Screen readers say the marker's title.
  disc.ariaHidden = 'true';
  disc.textContent = icon ? String.fromCodePoint(Number(MaterialCommunityIcons.glyphMap[icon])) : '';
  disc.style.cssText = `height: 100%; box-sizing: border-box; border: 2px solid white; border-radius: 50%;
    background: ${color}; color: white; text-align: center; font: 16px/24px ${MaterialCommunityIcons.getFontFamily()}`;
  return divIcon({ html: disc, className: '', iconSize: [size, size] });
}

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
    for (const one of markers) {
      const { title, description, latitude, longitude } = one;
      const zIndexOffset = one.icon ? 1000 : 0;
      const place = marker([latitude, longitude], { icon: draw(one), title, zIndexOffset });
      // As text: a popup would take it as HTML.
      const text = new Option([title, description].filter(Boolean).join(' · ')).innerHTML;
      place.bindPopup(text).addTo(layer.current!);
    }
  }, [markers]);

  // Its layers stay below the dialogs of the page.
  return <div ref={element} style={{ flex: 1, isolation: 'isolate', fontFamily: 'MuktaMahee-Regular' }} />;
}
