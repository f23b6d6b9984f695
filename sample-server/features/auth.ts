import type { Hono } from 'hono';
import { buildingOf, byId, companyName, employees, tenants, units } from '../company';
import { createToken, readToken, refuse } from '../session';
import { account } from './users';

const PASSWORD = 'sample';

/** One user that a login name can enter as; a name can have several. */
interface Choice {
  userId: number;
  type: 0 | 1 | 2;
  name: string;
  lastName: string;
  companyName?: string;
  buildingName?: string;
  unitName?: string;
  jobTitle?: string;
}

const asEmployee = (index: number): Choice => {
  const { userId, name, jobTitle } = employees[index]!;
  return {
    userId,
    type: 1,
    name,
    lastName: name.split(' ').at(-1)!,
    companyName,
    jobTitle,
  };
};
const asTenant = (index: number): Choice => {
  const { userId, name, unitId } = tenants[index]!;
  const unit = byId(units, unitId)!;
  const [lastName, buildingName] = [name.split(' ').at(-1)!, buildingOf(unit).name];
  return { userId, type: 2, name, lastName, buildingName, unitName: unit.name };
};

/**
 * The login names, all with the same password. "terms" has not accepted the terms of service yet, "news" only
 * older ones.
 */
const logins: Record<string, Choice[]> = {
  'manager@sample.test': [asEmployee(0)],
  // Manages no project, and the company follows his position.
  'caretaker@sample.test': [asEmployee(3)],
  // Books tours on the listing platform.
  'leasing@sample.test': [asEmployee(2)],
  'tenant@sample.test': [asTenant(0)],
  'many@sample.test': [asEmployee(2), asTenant(3), asTenant(4)],
  'terms@sample.test': [asTenant(5)],
  'news@sample.test': [asTenant(6)],
  'uninsured@sample.test': [asTenant(4)],
};

function tokens(choice: Choice) {
  const claims = { UserId: choice.userId, AccountId: 1, UserTypeValue: choice.type };
  return { accessToken: createToken(claims), refreshToken: createToken(claims, 60 * 86_400) };
}

function choicesOf(username: string, password = PASSWORD, language = 'en') {
  const choices = logins[username?.toLowerCase()];
  if (choices && password === PASSWORD) return choices;
  return refuse(
    400,
    language === 'fr'
      ? "Le nom d'utilisateur ou le mot de passe est incorrect."
      : 'The user name or password is incorrect.',
    'InvalidCredentials',
  );
}

const firstStep = (username: string) => ({
  ...tokens({ ...choicesOf(username)[0]!, type: 0 }),
  isTOSAccepted: true,
  users: choicesOf(username),
});

export function addAuth(api: Hono) {
  api.post('/Auth/PreLogin', async (c) => {
    const { username, password } = await c.req.json();
    choicesOf(username, password ?? '', c.req.header('Accept-Language'));
    return c.json({ accessToken: firstStep(username).accessToken });
  });

  api.post('/Auth/LoginMultiUser', async (c) => {
    const { username, password } = await c.req.json();
    choicesOf(username, password ?? '', c.req.header('Accept-Language'));
    return c.json(firstStep(username));
  });

  api.post('/Auth/LoginMultiUser2FA', async (c) => {
    const { username, oneTimeSecurityCode } = await c.req.json();
    if (
      !readToken(c.req.header('Authorization')) ||
      !/^(?!000000)[a-z\d]{6}$/i.test(oneTimeSecurityCode ?? '')
    )
      refuse(400, 'The security code is incorrect or expired.', 'OneTimeSecurityCodeVerificationFailed');
    return c.json(firstStep(username));
  });

  // The development twins of the two outside sign-ins hand over set accounts.
  for (const path of ['/Auth/loginMultiUserWithGoogle', '/Auth/LoginMultiUserWithApple'])
    api.post(path, async (c) => c.json(firstStep((await c.req.json()).username)));

  api.post('/Auth/LoginAs', async (c) => {
    const { username, userId } = await c.req.json();
    const choices = choicesOf(username);
    const choice = choices.find((one) => one.userId === Number(userId));
    const asker = readToken(c.req.header('Authorization'))?.UserId;
    if (!choice || !choices.some((one) => one.userId === asker)) refuse(400, 'This account is not yours.');
    const { isTOSAccepted } = account(choice.userId);
    return c.json({ ...choice, ...tokens(choice), isTOSAccepted });
  });

  api.post('/Auth/RefreshToken', async (c) => {
    const claims = readToken((await c.req.json()).refreshToken);
    if (!claims) return c.json({ errorMessage: 'Access denied', errorKey: 'Unauthorized' }, 401);
    const { UserId, AccountId, UserTypeValue } = claims;
    const fresh = { UserId, AccountId, UserTypeValue };
    return c.json({ accessToken: createToken(fresh), refreshToken: createToken(fresh, 60 * 86_400) });
  });

  api.post('/Auth/Logout', (c) => c.json({}));

  // A tenant without a login gets one by phone. The code is any but "000000".
  api.get('/activation/checkphonenumber', (c) => {
    const phone = c.req.query('PhoneNumber')?.replace(/\D/g, '').slice(-10);
    const tenant = tenants.find((one) => one.phone.endsWith(phone ?? '?'));
    return c.json({ data: { doesPhoneNumberExist: !!tenant, tenantUserId: tenant?.userId } });
  });
  api.post('/activation/confirmCode', async (c) => {
    const { activationCode, tenantUserId } = await c.req.json();
    const email = tenants.find(({ userId }) => userId === tenantUserId)?.email;
    return c.json({ data: { isCodeCorrect: activationCode !== '000000', email } });
  });
  // In place of the link in an e-mail: from now on the address is a login.
  api.post('/activation/SendActivation', async (c) => {
    const { email, tenantUserId } = await c.req.json();
    const index = tenants.findIndex(({ userId }) => userId === tenantUserId);
    if (index < 0) refuse(400, 'This tenant is unknown.');
    logins[email.trim().toLowerCase()] = [asTenant(index)];
    return c.json({ data: { email } });
  });
  for (const path of ['/activation/sendcode', '/activation/loginRequest'])
    api.post(path, (c) => c.json({ data: {} }));
}
