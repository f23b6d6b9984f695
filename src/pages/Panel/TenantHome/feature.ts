import { config } from '#/core/config';
import { strings } from '#/core/texts/strings';
import type { PanelParts } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';

const OnlineReceipt = lazyScreen(() => import('./Receipts/OnlineReceipt'));
/** Quotes need the mover's page. */
const hasMover = () => !!config.movingQuoteUrl;
const receiptTitle = () => strings.leaseDetails.receipt.paymentReceipt;

export const tenant: PanelParts = {
  drawer: [
    {
      name: 'TenantDashboard',
      title: () => strings.tenantDashboard.title,
      screen: lazyScreen(() => import('./Home/TenantHome')),
    },
    {
      name: 'Leases',
      title: () => strings.leases.title,
      screen: lazyScreen(() => import('./Lease/PaymentPage')),
    },
    {
      name: 'Buildings',
      title: () => strings.buildingInfo.title,
      screen: lazyScreen(() => import('./Buildings/TenantBuildingList')),
    },
    {
      name: 'TenantPerks',
      title: () => strings.tenantPerks.listTitle,
      screen: lazyScreen(() => import('./Perks/PerkList')),
    },
    {
      name: 'TenantMoving',
      title: () => strings.sideMenu.dudaVode,
      when: hasMover,
      screen: lazyScreen(() => import('./Moving/MovingList')),
    },
  ],
  stack: [
    {
      name: 'LeasesDetails',
      title: ({ id = '' }) => `${strings.leaseDetails.title}${id}`,
      screen: lazyScreen(() => import('./Lease/TenantLeaseDetail')),
    },
    {
      name: 'LeasesPaymentInvoice',
      title: () => strings.leaseDetails.invoice.leaseInvoice,
      screen: lazyScreen(() => import('./Receipts/Invoice')),
    },
    {
      name: 'ManuallyPaymentReceipt',
      title: receiptTitle,
      screen: lazyScreen(() => import('./Receipts/ManualReceipt')),
    },
    { name: 'PaymentReceipt', title: receiptTitle, screen: OnlineReceipt },
    { name: 'InsurancePolicyReceipt', title: receiptTitle, screen: OnlineReceipt },
    {
      name: 'BuildingsDetailsNoDocument',
      title: ({ name }) => name,
      screen: lazyScreen(() => import('./Buildings/TenantBuildingDetail')),
    },
    {
      name: 'TenantPerkDetails',
      title: ({ companyName }) => companyName || strings.tenantPerks.perkDetailTitle,
      screen: lazyScreen(() => import('./Perks/PerkDetail')),
    },
  ],
  modals: [
    {
      name: 'GetDudaVodeQuote',
      title: () => strings.dudaVode['on-demand-moving'],
      when: hasMover,
      screen: lazyScreen(() => import('./Moving/MovingQuote')),
    },
  ],
};
