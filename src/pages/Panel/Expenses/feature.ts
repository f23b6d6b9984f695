import { documentsTab } from '#/components/documents/documentsTab';
import { strings } from '#/core/texts/strings';
import type { Feature, Page, PageTab, PanelParts } from '#/frame/Feature';
import { later, lazyScreen } from '#/frame/lazy';
import { billPayments, bills, recurringBills, vendors } from './expenseSlices';

const BillList = lazyScreen(() => import('./Bills/BillList'));
const PaymentList = lazyScreen(() => import('./Payments/PaymentList'));
const OwnerExpenseList = lazyScreen(() => import('./Owners/OwnerExpenseList'));

const details: PageTab = {
  tabName: 'BillDetail',
  tabTitle: () => strings.expensesBillDetails.billDetailTabTitle,
  tabComponent: lazyScreen(() => import('./Bills/BillDetails')),
};
const hours: PageTab = {
  tabName: 'WorkedHours',
  tabTitle: () => strings.expensesBillDetails.workedHoursTabTitle,
  tabComponent: lazyScreen(() => import('./Bills/WorkedHours')),
};
const related: PageTab = {
  tabName: 'RelatedExpense',
  tabTitle: () => strings.expensesBillDetails.relatedExpenseTabTitle,
  tabComponent: lazyScreen(() => import('./Bills/RelatedExpenses')),
};
const fees: PageTab = {
  tabName: 'AdditionalFees',
  tabTitle: () => strings.expensesBillDetails.additionalExpenseAndDiscountTabTitle,
  tabComponent: lazyScreen(() => import('./Bills/AdditionalFees')),
};
const payments: PageTab = {
  tabName: 'BillPayments',
  tabTitle: () => strings.expensesBillDetails.billPaymentTabTitle,
  tabComponent: PaymentList,
};

/** One page for each set of tabs that a bill can have; `Bill` says which of them a bill opens. */
const billPages: Page[] = [[], [hours], [related], [hours, related]].flatMap((some) =>
  [[], [fees]].map((more) => {
    const tabs = [...some, ...more];
    const part = (tab: PageTab) => (tabs.includes(tab) ? tab.tabName : `NO${tab.tabName}`);
    return {
      name: `Detail_${[hours, related, fees].map(part).join('_')}_BillPayments`,
      title: ({ billNumber }) => `${strings.expensesBillDetails.title} ${billNumber ?? ''}`,
      tabs: [details, ...tabs, payments],
    };
  }),
);

const expensePage = (name: string): Page => ({ name, title: ({ title }) => title, screen: OwnerExpenseList });

const ownerBills = (before: string): PageTab[] => [
  {
    tabName: 'Bills',
    tabTitle: () => strings.sideMenu.bills,
    tabComponent: lazyScreen(() => import('./Owners/OwnerBills')),
    before,
  },
];

export const manager: PanelParts = {
  drawer: [
    {
      name: 'ExpensesBillList',
      title: () => strings.bills.title,
      tabs: [
        {
          tabName: 'BillList',
          tabTitle: () => strings.bills.title,
          when: ({ menu }) => menu.expensesBills.displayList,
          tabComponent: BillList,
        },
        {
          tabName: 'RecurringBillList',
          tabTitle: () => strings.recurringBills.title,
          when: ({ menu }) => menu.expensesRecurringBills.displayList,
          tabComponent: lazyScreen(() => import('./Recurring/RecurringBillList')),
        },
      ],
    },
    { name: 'ExpensesBillsPayments', title: () => strings.billPayments.title, screen: PaymentList },
    {
      name: 'VendorList',
      title: () => strings.vendors.title,
      screen: lazyScreen(() => import('./Vendors/VendorList')),
    },
  ],
  stack: [
    {
      name: 'ExpensesBillListWithoutRecurringBill',
      title: () => strings.sideMenu.expenses,
      screen: BillList,
    },
    {
      name: 'ExpensesBillDetails',
      title: () => strings.expensesBillDetails.title,
      tabs: [details, fees, payments],
    },
    ...billPages,
    {
      name: 'ExpensesRecurringBillsDetail',
      title: ({ id }) => `${strings.expensesRecurringBills.title}${id}`,
      screen: lazyScreen(() => import('./Recurring/RecurringBillDetails')),
    },
    {
      name: 'ExpensesBillsPaymentsDetail',
      title: ({ billPaymentName }) => billPaymentName,
      screen: lazyScreen(() => import('./Payments/PaymentDetails')),
    },
    {
      name: 'VendorDetail',
      title: ({ vendorName, name }) => vendorName ?? name,
      tabs: [
        {
          tabName: 'Information',
          tabTitle: () => strings.vendors.details.information,
          tabComponent: lazyScreen(() => import('./Vendors/VendorInformation')),
        },
        {
          tabName: 'Bills',
          tabTitle: () => strings.bills.title,
          tabComponent: lazyScreen(() => import('./Vendors/VendorBills')),
        },
        documentsTab('VendorDocument'),
      ],
    },
    ...['BilledExpense', 'UnBilledNonProjectExpense', 'UnBilledProjectExpense'].map(expensePage),
  ],
  modals: [
    {
      name: 'BillCreate',
      title: () => strings.bills.create.createTitle,
      screen: lazyScreen(() => import('./Create/CreateBill')),
    },
    {
      name: 'BilledTimeEntries',
      title: () => strings.expensesBillDetails.details.detailedBillTimeEntries,
      screen: lazyScreen(() => import('./Bills/BilledTimeEntries')),
    },
    {
      name: 'VendorCreate',
      title: () => strings.vendors.create.button,
      screen: lazyScreen(() => import('./Vendors/VendorCreate')),
    },
  ],
  tabs: {
    OwnersIndividualOwnersDetail: ownerBills('Properties'),
    OwnersCorporateOwnersDetail: ownerBills('CompanyBuildings'),
    OwnersCondoAssociationsDetail: ownerBills('AssociationBoard'),
  },
};

export const reducers = {
  bills: bills.reducer,
  billPayments: billPayments.reducer,
  recurringBills: recurringBills.reducer,
  vendors: vendors.reducer,
};

export const queueEffects: Feature['queueEffects'] = [
  { key: 'CREATE_VENDOR', setCount: vendors.actions.setOfflineCount.type },
];

export const recordBodies: Feature['recordBodies'] = {
  savedBill: later(() => import('./BillService'), 'savedBill'),
  vendorBuildings: later(() => import('./VendorService'), 'vendorBuildings'),
};

export const prefetch = later(() => import('./VendorService'), 'prefetch');
