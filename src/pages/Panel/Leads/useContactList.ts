import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import { LeadContactDetails } from './LeadContact';

/**
 * One of the lists that belong to a lead contact: its own rows at once when they are kept, then the server's.
 *
 *     const { list, isLoading, error, reload } = useContactList<Showing>('showings', leadContactId);
 */
export const useContactList = <Row>(
  name: Exclude<keyof typeof LeadContactDetails, 'information'>,
  leadContactId: number,
  /** Loads again whenever this changes. */
  reloadOn?: unknown,
) => useRecord<Row>(new DataService(LeadContactDetails[name]), leadContactId, { isPart: true, reloadOn });
