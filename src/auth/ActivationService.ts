import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';

const { activeAccount } = endpoints;

const post = (path: string) => (data: object) =>
  new NetworkRequest(path).prepare({ method: 'POST', data }).execute();

/** The requests by which a registered tenant gets a login. */
export const ActivationService = {
  checkPhoneNumber: (phoneNumber: string, verificationToken: string) =>
    new NetworkRequest(activeAccount.checkPhoneNumber(phoneNumber, verificationToken)).prepare().execute(),
  requestNewTenantLogin: post(activeAccount.loginRequest),
  sendCode: post(activeAccount.sendCode),
  confirmCode: post(activeAccount.confirmCode),
  sendActivation: post(activeAccount.sendActivation),
};
