import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { later, lazyScreen } from '#/frame/lazy';

export const manager: PanelParts = {
  drawer: [
    {
      name: 'ManagerDocumentList',
      title: () => strings.sideMenu.documents,
      screen: lazyScreen(() => import('./Library/DocumentLibrary')),
    },
    {
      name: 'QueuedExports',
      title: () => strings.sideMenu.queuedExports,
      screen: lazyScreen(() => import('./QueuedExports/QueuedExports')),
    },
  ],
  modals: [
    {
      name: 'EditNote',
      title: () => strings.editNote.title,
      screen: lazyScreen(() => import('./Notes/EditNote')),
    },
  ],
};

export const tenant: PanelParts = {
  drawer: [
    {
      name: 'Documents',
      title: () => strings.documents.title,
      screen: lazyScreen(() => import('#/components/documents/DocumentsList')),
    },
  ],
};

const notes = () => import('./noteService');

export const recordBodies: Feature['recordBodies'] = {
  commentsAlone: later(notes, 'commentsAlone'),
  notedVendor: later(notes, 'notedVendor'),
  notedPolicy: later(notes, 'notedPolicy'),
};
