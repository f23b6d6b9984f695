import type { Feature } from '#/frame/Feature';

export const queueEffects: Feature['queueEffects'] = [
  { key: 'CREATE_VENDOR', setCount: 'vendors/SET_OFFLINE_COUNT' },
  { key: 'ADD_VENDOR_BUILDING', setCount: 'vendors/SET_OFFLINE_BUILDING_COUNT' },
];
