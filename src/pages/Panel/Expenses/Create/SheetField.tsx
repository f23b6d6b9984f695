import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';

/** A choice out of many, which a sheet offers. A tap on the chosen one takes it back, unless it is required. */
export const SheetField = (props: ComponentProps<typeof BottomModalSelect>) => (
  // As far from the field above it as any other row.
  <View style={{ marginTop: -10 }}>
    <BottomModalSelect isAutoClose {...props} />
  </View>
);
