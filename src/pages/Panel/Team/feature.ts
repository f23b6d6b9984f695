import type { Feature } from '#/frame/Feature';
import { later } from '#/frame/lazy';
import { every } from '#/frame/sagas';

export const workers = [
  every(
    'geolocation/SEND_GEOLOCATION',
    later(() => import('./positionReports'), 'reportPosition'),
  ),
];

export const queueEffects: Feature['queueEffects'] = [];
