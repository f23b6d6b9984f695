import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { TextLabel } from '#/components/theme/TextLabel';

/** A title over a picker or anything else that has none, with the room that `FormModalRow` leaves below its fields. */
export const Field = ({ children, ...label }: ComponentProps<typeof TextLabel> & { children: ReactNode }) => (
  <View style={{ marginBottom: 10 }}>
    <TextLabel {...label} />
    {children}
  </View>
);
