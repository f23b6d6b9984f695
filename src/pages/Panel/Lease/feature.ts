import { setLeaseField } from '#/components/forms/leaseField';
import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';
import { leases, tenants } from './leaseSlices';

export const manager: PanelParts = {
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
      ],
    },
  ],
};

setLeaseField(lazyScreen(() => import('./LeasePickerInput')));

export const reducers = { lease: leases.reducer, tenant: tenants.reducer };

export const queueEffects: Feature['queueEffects'] = [
  // A tenant made offline has arrived.
  { key: 'CREATE_TENANT_', onSuccess: (dispatch) => dispatch(tenants.actions.reload()) },
];
