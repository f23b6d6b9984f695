import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { useTap } from '#/components/buttons/useTap';
import { cardStyles } from '#/components/cards/cardStyles';
import { NavigationManager } from '#/frame/NavigationManager';
import type { TenantLease } from '../LeaseForTenant';
import { LeaseSummary } from '../LeaseSummary';

type Props = { lease: TenantLease; children?: ReactNode };

/** A lease on the home page; a tap beside its buttons opens it. */
export function LeaseCard({ lease, children = <LeaseSummary lease={lease} /> }: Props) {
  const open = useTap(() => NavigationManager.panel.push('LeasesDetails', { id: lease.id }));
  return (
    <Pressable testID="lease-card" onPress={open} style={[cardStyles.container, { padding: 20 }]}>
      {children}
    </Pressable>
  );
}
