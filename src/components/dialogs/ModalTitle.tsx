import type { ReactNode } from 'react';
import { Text } from '#/components/theme/Text';

export function ModalTitle({ children }: { children?: ReactNode }) {
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={1}
      style={{ flexShrink: 1, color: 'black', fontWeight: '700', textAlign: 'center' }}
    >
      {children}
    </Text>
  );
}
