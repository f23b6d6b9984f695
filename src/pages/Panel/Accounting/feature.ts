import type { Feature } from '#/frame/Feature';
import { transactions } from './transactionSlice';

export const reducers = { transaction: transactions.reducer };

export const queueEffects: Feature['queueEffects'] = [
  {
    key: 'ADD_PAYMENT',
    setCount: transactions.actions.setOfflineCount.type,
    onSuccess: (dispatch, reply) => dispatch(transactions.actions.setLastAdded(reply?.ledgerEntryId)),
  },
];
