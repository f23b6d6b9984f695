import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { ListFooter } from './ListFooter';

/** The cards of a record's page or tab, one under the other. */
export const CardColumn = ({ children }: { children: ReactNode }) => (
  <ScrollView style={{ flex: 1, backgroundColor: Colors.warmerGrey }} keyboardShouldPersistTaps="handled">
    {children}
    <ListFooter />
  </ScrollView>
);
