import 'leaflet/dist/leaflet.css';
import { circleMarker, map, tileLayer } from 'leaflet';
import { useEffect, useRef } from 'react';

type Props = { latitude: number; longitude: number; title?: string; height: number };

const tiles = 'https://tile.openstreetmap.org/{z}/{x}/{y}.png';
const attribution = '© <a href="https://www.openstreetmap.org/copyright">OpenStreetMap</a>';

export function LocationMap({ latitude, longitude, title = '', height }: Props) {
  const element = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const view = map(element.current!, {
      center: [latitude, longitude],
      zoom: 14,
      dragging: false,
      scrollWheelZoom: false,
    });
    tileLayer(tiles, { attribution }).addTo(view);
    const marker = circleMarker([latitude, longitude], {
      radius: 9,
      color: 'white',
      fillColor: '#dc3545',
      fillOpacity: 1,
    });
    // As text: a tooltip would take it as HTML.
    marker.bindTooltip(new Option(title).innerHTML).addTo(view);
    return () => {
      view.remove();
    };
  }, [latitude, longitude, title]);

  // Its layers stay below the dialogs of the page.
  return <div ref={element} style={{ height, isolation: 'isolate' }} />;
}
