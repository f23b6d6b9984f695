import type { Dispatch } from '@reduxjs/toolkit';
import { panelSlice } from '#/frame/panelSlice';

/** The reload signals of the lists, and how many new vendors wait for the connection. */
export const bills = panelSlice('bills');
export const billPayments = panelSlice('billPayments');
export const recurringBills = panelSlice('recurringBills');
export const vendors = panelSlice('vendors');

/** A bill and its payments change together, and what a vendor is owed with them. */
export function reloadBills(dispatch: Dispatch) {
  for (const slice of [bills, billPayments, vendors]) dispatch(slice.actions.reload());
}
