import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyScreen } from '#/frame/lazy';
import type { PhoneProps } from './PhoneField';

const PhoneField = lazyScreen(() => import('./PhoneField'));

/** A phone number of any country: the country, its calling code and the national number. */
export const PhoneNumber = (props: PhoneProps) => (
  <Suspense fallback={<View style={{ height: 50 }} />}>
    <PhoneField {...props} />
  </Suspense>
);
