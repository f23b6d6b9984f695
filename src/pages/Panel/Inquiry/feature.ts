import type { Feature } from '#/frame/Feature';

export const queueEffects: Feature['queueEffects'] = [];
