import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HeaderTitle } from '#/components/cards/HeaderTitle';

/** A titled card around `ListItem`s. */
export const ListCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ marginHorizontal: 10, marginTop: 15 }}>
    <HeaderTitle title={title} />
    {children}
  </View>
);
