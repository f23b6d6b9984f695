import { JWT } from './JWT';

const token = (claims: unknown) =>
  `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;
const inHours = (hours: number) => Math.round(Date.now() / 1000 + hours * 3600);

test.each([
  [-1, true, true],
  [35, false, true],
  [37, false, false],
])('a token that expires in %i hours', (hours, isExpired, shouldRefresh) => {
  const text = token({ UserId: 7, AccountId: 'é', UserTypeValue: 1, exp: inHours(hours) });
  const claims = { userId: 7, id: 7, accountId: 'é', userType: 1, isExpired, shouldRefresh };
  expect(JWT.parseToken(text)).toEqual(claims);
  expect(JWT.parseToken(`Bearer ${text}`)).toEqual(claims);
});

test('what is no token gives null', () => {
  expect(['', 'no dot', 'a.%%%.c', 'a.YWJj.c', null].map(JWT.parseToken)).toEqual([
    null,
    null,
    null,
    null,
    null,
  ]);
});
