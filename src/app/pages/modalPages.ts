import { lazy } from 'react';
import type { Page } from '#/app/pages/Page';
import { strings } from '#/core/texts/strings';

/** Forms and editors that open over both panels, with a button that closes them. */
export const modalPages: Page[] = [
  {
    name: 'MessageModal',
    title: ({ title }) => title ?? strings.inquiryDetail.messageToLead.messageToLead,
    screen: lazy(() => import('#/components/pickers/MessageModal')),
  },
];
