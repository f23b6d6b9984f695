import type { ReactNode } from 'react';
import { Text } from '#/components/theme/Text';

export function ModalTitle({ children }: { children?: ReactNode }) {
  return (
    <Text accessibilityRole="header" style={{ color: 'black', fontWeight: '700', textAlign: 'center' }}>
      {children}
    </Text>
  );
}
