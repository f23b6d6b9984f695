import { all } from 'redux-saga/effects';
import { backgroundFetchingSagas } from '#/frame/backgroundFetching';
import { dashboardSagas } from '#/frame/dashboardPermissions';
import { globalSagas } from '#/frame/globalSagas';

/** The workers of the whole app, one row a feature. They run side by side for as long as it does. */
const workers = [...globalSagas, ...backgroundFetchingSagas, ...dashboardSagas];

export function* rootSaga() {
  yield all(workers);
}
