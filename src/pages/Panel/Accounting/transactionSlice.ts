import { panelSlice } from '#/frame/panelSlice';

type EntryId = number | string | null;

/**
 * The ledger entries that were made last. Lists and lease pages that show such entries load again when one of
 * these changes. Of the offline count only payments are part.
 */
export const transactions = panelSlice('transaction', {
  lastAdded: null as EntryId,
  lastAddedDepositCharge: null as EntryId,
  lastAddedDepositPayment: null as EntryId,
});
