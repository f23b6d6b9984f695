import { useState } from 'react';
import type { WorkedTime } from './ApprovalBar';

/** The totals of a week, which its list brings along. Those of another week don't stay under it. */
export function useTotals(firstDay: string) {
  const [held, setHeld] = useState<{ firstDay: string; time: WorkedTime }>();
  const totals = held?.firstDay === firstDay ? held.time : undefined;
  return [totals, (time: WorkedTime) => setHeld({ firstDay, time })] as const;
}
