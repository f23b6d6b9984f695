import { strings } from '#/core/texts/strings';
import type { PageTab } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';
import type { DocumentOwnerType } from './documentOwners';
import { ownerOf } from './documentOwners';

const DocumentsList = lazyScreen(() => import('./DocumentsList'));

/** The tab "Documents" of a record's page, for a feature's table of pages: `tabs: […, documentsTab('VendorDocument')]`. */
export function documentsTab(ownerType: DocumentOwnerType): PageTab {
  const { tab = 'Documents', idKey = 'id' } = ownerOf(ownerType)!;
  return {
    tabName: tab,
    tabTitle: () => strings.documents.title,
    tabComponent: ({ route }: { route: { params: Record<string, any> } }) => (
      <DocumentsList ownerType={ownerType} id={route.params[idKey]} />
    ),
  };
}
