import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { ListFooter } from '#/components/lists/ListFooter';
import { Colors } from '#/components/theme/Colors';

/** The cards of a record's page or tab, one under the other. */
export const CardColumn = ({ children }: { children: ReactNode }) => (
  <ScrollView style={{ flex: 1, backgroundColor: Colors.warmerGrey }} keyboardShouldPersistTaps="handled">
    {children}
    <ListFooter />
  </ScrollView>
);
