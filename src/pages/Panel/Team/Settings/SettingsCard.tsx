import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HeaderTitle } from '#/components/cards/HeaderTitle';

/** A titled part of a project's settings. */
export const SettingsCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ margin: 10, marginBottom: 5, borderRadius: 5, backgroundColor: 'white' }}>
    <HeaderTitle title={title} />
    <View style={{ paddingHorizontal: 15, paddingVertical: 10 }}>{children}</View>
  </View>
);
