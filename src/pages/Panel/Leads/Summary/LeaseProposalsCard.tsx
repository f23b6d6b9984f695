import { View } from 'react-native';
import { TagOutline } from '#/components/labels/TagOutline';
import { toDateDisplayFormat } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import { LeadStatusDot } from '../LeadStatusDot';
import { ContactTable } from './ContactTable';

interface Proposal {
  leaseStatus: string;
  documentStatus?: string | null;
  units?: string[] | null;
  start?: string | null;
}

/** Every other status is green. */
const colors: Record<string, string> = { Inprogress: 'blue', Draft: 'grey', Cancelled: 'red' };

/** How far the signing of a lease is; nothing while there is nothing to sign. */
export function DocumentStatusTag({ documentStatus: status }: { documentStatus?: string | null }) {
  if (!status || status === 'None') return null;
  const text = getText(`document.documentStatus.${status}`) ?? getText(`enums.status.${status}`) ?? status;
  return <TagOutline color={colors[status] ?? 'green'} text={text} />;
}

/** The leases that a lead contact has or may sign. */
export function LeaseProposalsCard({ leadContactId }: { leadContactId: number }) {
  const texts = strings.leadsContact;
  return (
    <ContactTable<Proposal>
      title={texts.leaseProposalAndLease}
      leadContactId={leadContactId}
      name="leaseProposals"
      headers={[
        { name: texts.leaseStatus, width: '30%' },
        { name: texts.documentStatus, width: '35%' },
        { name: texts.unitStartDate, width: '35%' },
      ]}
      toCells={({ leaseStatus, documentStatus, units, start }) => ({
        status: {
          render: () => (
            <View style={{ padding: 10 }}>
              <LeadStatusDot status={leaseStatus} />
            </View>
          ),
        },
        document: {
          render: () => (
            <View style={{ padding: 10 }}>
              <DocumentStatusTag documentStatus={documentStatus} />
            </View>
          ),
        },
        unit: { value: [units?.[0], toDateDisplayFormat(start)].filter(Boolean).join(' ') },
      })}
    />
  );
}
