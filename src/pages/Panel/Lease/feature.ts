import { documentsTab } from '#/components/documents/documentsTab';
import { setLeaseField } from '#/components/forms/leaseField';
import { strings } from '#/core/texts/strings';
import type { PageTab, PanelParts } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';
import { leases, tenants } from './leaseSlices';

const TenantInformations = lazyScreen(() => import('./TenantDetails/TenantInformations'));

const tenantTitle = () => strings.tenantDetail.title;
const tenantInformation: PageTab = {
  tabName: 'Informations',
  tabTitle: () => strings.tenantDetail.titleInfo,
  tabComponent: TenantInformations,
};

export const manager: PanelParts = {
  drawer: [
    {
      name: 'Leases',
      title: () => strings.leases.title,
      screen: lazyScreen(() => import('./Leases/ManagerLeaseList')),
    },
    {
      name: 'Tenants',
      title: () => strings.tenants.title,
      screen: lazyScreen(() => import('./Tenants/TenantList')),
    },
  ],
  stack: [
    {
      name: 'LeasesDetails',
      title: ({ id = '' }) => `${strings.leaseDetails.title}${id}`,
      tabs: [
        {
          tabName: 'Informations',
          tabTitle: () => strings.leaseDetails.informations.title,
          when: ({ menu }) => menu.leases.displayDetailInfo,
          tabComponent: lazyScreen(() => import('./LeaseDetails/LeaseInformations')),
        },
        {
          ...documentsTab('LeaseClauseDocument'),
          when: ({ menu }) => menu.leases.displayDetailDocuments,
        },
        {
          tabName: 'Transactions',
          tabTitle: () => strings.leaseDetails.transactions.title,
          when: ({ menu }) => menu.leases.displayDetailTransactions,
          tabComponent: lazyScreen(() => import('./LeaseDetails/LeaseTransactions')),
        },
      ],
    },
    {
      name: 'TenantsDetails',
      title: tenantTitle,
      tabs: [
        tenantInformation,
        {
          tabName: 'LeaseHistory',
          tabTitle: () => strings.tenantDetail.titleLeaseHistory,
          tabComponent: lazyScreen(() => import('./TenantDetails/LeaseHistory')),
        },
        documentsTab('TenantDocument'),
      ],
    },
    { name: 'TenantsDetailsNoDocument', title: tenantTitle, screen: TenantInformations },
  ],
  modals: [
    {
      name: 'LeaseCreate',
      title: () => strings.leases.create.createBtn,
      screen: lazyScreen(() => import('./Leases/LeaseCreate')),
    },
    {
      name: 'EditTenantInformation',
      title: () => strings.tenants.edit.title,
      screen: lazyScreen(() => import('./TenantDetails/EditInformation')),
    },
  ],
};

setLeaseField(lazyScreen(() => import('./LeasePickerInput')));

export const reducers = { lease: leases.reducer, tenant: tenants.reducer };
