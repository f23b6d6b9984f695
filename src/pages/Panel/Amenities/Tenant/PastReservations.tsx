import { TenantReservationList } from './TenantReservationList';

export default function PastReservations() {
  return <TenantReservationList type="PAST" />;
}
