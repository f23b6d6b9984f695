import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import type { PaperProvider } from 'react-native-paper';

/** Screen readers pass over icons: the button or the text beside them has the name. */
export const paperSettings: ComponentProps<typeof PaperProvider>['settings'] = {
  icon: ({ name, color, size, testID }) => (
    <MaterialCommunityIcons
      aria-hidden
      name={name}
      color={color}
      size={size}
      testID={testID}
      selectable={false}
      style={{ lineHeight: size, pointerEvents: 'none' }}
    />
  ),
};
