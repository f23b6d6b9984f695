import { config } from '#/core/config';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { supportChat } from '#/platform/supportChat';
import { LogIntercomEvent } from './supportChat';

jest.replaceProperty(config, 'supportDomains', ['staff.example']);

const manager = {
  isShowIntercom: true,
  userType: 1,
  email: 'ann@client.example',
  intercomUserType: 'Employee',
};
const staff = { ...manager, email: 'bob@staff.example' };
const tenant = { isShowIntercom: true, userType: 2, email: 'eve@home.example', intercomUserType: 'Tenant' };

test.each([
  ['a manager without being asked', manager, undefined, true, true],
  ['no manager of another category', { ...manager, intercomUserType: 'Owner' }, undefined, true, false],
  ['no staff who never answered', staff, undefined, true, false],
  ['staff who agreed', staff, true, true, true],
  ['no tenant who declined', tenant, false, false, false],
  ['a tenant who agreed, for events of everybody', tenant, true, false, true],
  ['no tenant for events of employees', tenant, true, true, false],
  ['nobody without the chat', { ...manager, isShowIntercom: false }, true, false, false],
])('events tell of %s', async (_, user, consent, employeesOnly, isLogged) => {
  const logEvent = jest.spyOn(supportChat, 'logEvent').mockReset();
  await AsyncStorageService.setItem('USER_DATA', JSON.stringify(user));
  if (consent === undefined) await AsyncStorageService.removeItem('INTERCOM_CONTENT_ACCEPT');
  else await AsyncStorageService.setItem('INTERCOM_CONTENT_ACCEPT', consent);

  await LogIntercomEvent('Mobile_Ticket_Rating', { ticketId: 5 }, employeesOnly);
  expect(logEvent).toHaveBeenCalledTimes(isLogged ? 1 : 0);
});
