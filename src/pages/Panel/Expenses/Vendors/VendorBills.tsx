import BillList from '../Bills/BillList';

/** What is paid to the vendor on whose page it stands. */
export default function VendorBills({ route }: { route: { params: { id: number } } }) {
  return <BillList route={{}} vendorId={route.params.id} />;
}
