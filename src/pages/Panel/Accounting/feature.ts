import { strings } from '#/core/texts/strings';
import type { Feature, PanelParts } from '#/frame/Feature';
import { lazyScreen } from '#/frame/lazy';
import { transactions } from './transactionSlice';

const depositCharge = {
  title: () => strings.securityDeposit.createDepositCharge,
  screen: lazyScreen(() => import('./Forms/DepositChargeForm')),
};
const depositPayment = {
  title: () => strings.securityDeposit.receiveDepositPayment,
  screen: lazyScreen(() => import('./Forms/DepositPaymentForm')),
};

export const manager: PanelParts = {
  drawer: [
    {
      name: 'AccountingBalanceList',
      title: () => strings.balance.title,
      screen: lazyScreen(() => import('./Balances/BalanceList')),
    },
    {
      name: 'AccountingTransactionList',
      title: () => strings.transaction.title,
      screen: lazyScreen(() => import('./Transactions/TransactionList')),
    },
    {
      name: 'SecurityDepositBalanceList',
      title: () => strings.balance.title,
      screen: lazyScreen(() => import('./Deposits/DepositBalanceList')),
    },
    {
      name: 'SecurityDepositTransactionList',
      title: () => strings.transaction.title,
      screen: lazyScreen(() => import('./Deposits/DepositTransactionList')),
    },
  ],
  modals: [
    {
      name: 'ReceivePayment',
      title: () => strings.receivePayment.addPayment,
      screen: lazyScreen(() => import('./Forms/ReceivePayment')),
    },
    { name: 'CreateDepositCharge', ...depositCharge },
    { name: 'LeaseDetailDepositCharge', ...depositCharge },
    { name: 'ReceiveDepositPayment', ...depositPayment },
    { name: 'LeaseDetailReceiveDepositPayment', ...depositPayment },
  ],
  tabs: {
    LeasesDetails: [
      {
        tabName: 'SecurityDeposit',
        tabTitle: () => strings.leaseDetails.securityDeposit.tabTitle,
        when: ({ menu }) => menu.leases.displayDetailSecurityDeposit,
        tabComponent: lazyScreen(() => import('./Deposits/LeaseDepositTab')),
      },
    ],
  },
};

export const reducers = { transaction: transactions.reducer };

export const queueEffects: Feature['queueEffects'] = [
  { key: 'ADD_PAYMENT', setCount: transactions.actions.setOfflineCount.type },
];
