import type { ComponentType } from 'react';

export interface LeaseFieldProps {
  /** The name of the chosen lease. */
  value?: string;
  onValueChange: (lease: { id: number; name: string }) => void;
  error?: string | null;
  placeholder?: string;
}

let field: ComponentType<LeaseFieldProps> | undefined;

/** The field that picks a lease belongs to the leases, which stand above these forms: they bring it at start. */
export function setLeaseField(component: ComponentType<LeaseFieldProps>) {
  field = component;
}

export const getLeaseField = () => field;
