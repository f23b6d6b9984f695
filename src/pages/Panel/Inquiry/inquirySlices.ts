import type { CustomFields } from '#/core/filters/customFilters';
import { toCustomFilters } from '#/core/filters/customFilters';
import { panelSlice } from '#/frame/panelSlice';

/** What the own filter dialog of the inquiries is about. */
export const inquiryFields: CustomFields = { status: 'inquiryStatus', date: 'dateCreated' };

/** The reload signals of the three lists, and what the dialog has chosen. */
export const inquiries = panelSlice('inquiry', {
  customFilters: toCustomFilters({ date: 'LAST_120_DAYS' }, inquiryFields),
});
export const showings = panelSlice('showing');
export const applications = panelSlice('application');
