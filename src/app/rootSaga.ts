import { all } from 'redux-saga/effects';
import { activeAccountSagas } from '#/auth/activationSlice';
import { loginSagas } from '#/auth/loginSagas';
import { sessionSagas } from '#/auth/sessionSagas';
import { userSagas } from '#/auth/userSagas';
import { backgroundFetchingSagas } from '#/frame/backgroundFetching';
import { dashboardSagas } from '#/frame/dashboardPermissions';
import { documentsSagas } from '#/frame/documents';
import { globalSagas } from '#/frame/globalSagas';
import { ticketDetailSagas } from '#/pages/Panel/Ticket/ticketDetailSagas';
import { userPickerSagas } from '#/pages/Panel/Ticket/userPickerSlice';

/** The workers of the whole app, one row a feature. They run side by side for as long as it does. */
const workers = [
  ...loginSagas,
  ...sessionSagas,
  ...userSagas,
  ...documentsSagas,
  ...globalSagas,
  ...backgroundFetchingSagas,
  ...dashboardSagas,
  ...activeAccountSagas,
  ...ticketDetailSagas,
  ...userPickerSagas,
];

export function* rootSaga() {
  yield all(workers);
}
