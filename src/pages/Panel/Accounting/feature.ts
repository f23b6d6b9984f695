import type { Feature } from '#/frame/Feature';

export const queueEffects: Feature['queueEffects'] = [
  {
    key: 'ADD_PAYMENT',
    setCount: 'transaction/SET_OFFLINE_COUNT',
    onSuccess: (dispatch, reply) =>
      dispatch({ type: 'transaction/SET_LAST_ADDED', payload: { id: reply?.ledgerEntryId } }),
  },
];
