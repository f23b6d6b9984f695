import type { PayloadAction } from '@reduxjs/toolkit';
import { createAction, createReducer } from '@reduxjs/toolkit';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import type { Loader } from '#/frame/loader';
import type { LatestTools } from '#/frame/workers';
import { latest } from '#/frame/workers';
import { errorMessage } from '#/network/errors';
import { ActivationService } from './ActivationService';

/** Which view of the activation shows (exactly one flag is set), and what the views pass on. */
const initialState = {
  showMobileNumber: true,
  showConfirmCode: false,
  showNotFound: false,
  showTextOrPhone: false,
  showCompleteActivation: false,
  showVerifyDone: false,
  showRequestNewAccountDone: false,
  showRequestNewAccount: false,
  email: '',
  /** Whose number it is: told by the server, sent back with every later step. */
  tenantUserId: undefined as string | number | undefined,
  phoneNumber: undefined as string | undefined,
};

export type ActiveAccountInfo = typeof initialState;

export interface SendCodeRequest {
  isChangingCode: true;
  phoneNumber?: string;
  sendActivationCodeMethod: 'Sms' | 'VoiceCall';
  tenantUserId?: string | number;
}

export interface ConfirmCodeInfo {
  activationCode: string;
  phoneNumber?: string;
  tenantUserId?: string | number;
}

export interface ActivationInfo extends ConfirmCodeInfo {
  email: string;
  language: string;
}

export const activeAccountActions = {
  checkPhoneNumber: createAction<{ phoneNumber: string; verificationToken: string; loader: Loader }>(
    'activeAccount/CHECK_PHONE_NUMBER',
  ),
  requestNewTenantLogin: createAction<{ loginInfo: object; loader: Loader }>(
    'activeAccount/REQUEST_NEW_TENANT_LOGIN',
  ),
  sendCode: createAction<{ requestData: SendCodeRequest; loader: Loader }>('activeAccount/SEND_CODE'),
  confirmCode: createAction<{ confirmCodeInfo: ConfirmCodeInfo; loader: Loader }>(
    'activeAccount/CONFIRM_CODE',
  ),
  sendActivation: createAction<{ activationInfo: ActivationInfo; loader: Loader }>(
    'activeAccount/SEND_ACTIVATION',
  ),
  updateActiveAccountInfo: createAction<Partial<ActiveAccountInfo>>(
    'activeAccount/UPDATE_ACTIVE_ACCOUNT_INFO',
  ),
  resetActiveAccountInfo: createAction('activeAccount/RESET_ACTIVE_ACCOUNT_INFO'),
};

export const activeAccountReducer = createReducer({ activeAccountInfo: initialState }, (on) => {
  on.addCase(activeAccountActions.updateActiveAccountInfo, (state, { payload }) => {
    Object.assign(state.activeAccountInfo, payload);
  });
  on.addCase(activeAccountActions.resetActiveAccountInfo, (state) => {
    state.activeAccountInfo = initialState;
  });
});

/** One step of the activation: asks the server and shows the next view, or the server's refusal. */
const step =
  <P extends { loader: Loader }>(ask: (payload: P) => Promise<Partial<ActiveAccountInfo>>) =>
  async ({ payload }: PayloadAction<P>, { dispatch, signal }: LatestTools) => {
    payload.loader.start();
    try {
      dispatch(activeAccountActions.updateActiveAccountInfo(await ask(payload)));
      if (!signal.aborted) payload.loader.stop();
    } catch (error) {
      if (!signal.aborted) payload.loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  };

export const activeAccountWorkers = [
  latest(
    activeAccountActions.checkPhoneNumber,
    step(async ({ phoneNumber, verificationToken }) => {
      const { data } = await ActivationService.checkPhoneNumber(phoneNumber, verificationToken);
      const shown = { showMobileNumber: false, phoneNumber };
      return data?.doesPhoneNumberExist
        ? { ...shown, showTextOrPhone: true, tenantUserId: data.tenantUserId }
        : { ...shown, showTextOrPhone: false, showConfirmCode: false, showNotFound: true };
    }),
  ),
  latest(
    activeAccountActions.requestNewTenantLogin,
    step(async ({ loginInfo }) => {
      await ActivationService.requestNewTenantLogin(loginInfo);
      return { showRequestNewAccountDone: true, showNotFound: false, showRequestNewAccount: false };
    }),
  ),
  latest(
    activeAccountActions.sendCode,
    step(async ({ requestData }) => {
      await ActivationService.sendCode(requestData);
      return { showConfirmCode: true, showTextOrPhone: false };
    }),
  ),
  latest(
    activeAccountActions.confirmCode,
    step(async ({ confirmCodeInfo }) => {
      const { data } = await ActivationService.confirmCode(confirmCodeInfo);
      if (!data?.isCodeCorrect) throw new Error(strings.activeAccount.confirmCode.incorrect);
      return {
        showConfirmCode: false,
        showTextOrPhone: false,
        showCompleteActivation: true,
        email: data.email,
      };
    }),
  ),
  latest(
    activeAccountActions.sendActivation,
    step(async ({ activationInfo }) => {
      const { data } = await ActivationService.sendActivation(activationInfo);
      return { showCompleteActivation: false, showVerifyDone: true, email: data?.email };
    }),
  ),
];
