import { lazy } from 'react';
import type { Page } from '#/app/pages/Page';
import { strings } from '#/core/texts/strings';

/** The pages of the tenant's side menu. The first one opens first. */
export const tenantDrawer: Page[] = [
  {
    name: 'Profile',
    title: () => strings.profileSettings.title,
    screen: lazy(() => import('#/auth/ProfileSettings')),
  },
];

/** The pages that rows and buttons open on top. */
export const tenantStack: Page[] = [];
