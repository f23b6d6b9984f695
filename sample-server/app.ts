import { Hono } from 'hono';
import { addAuth } from './features/auth';
import { addFiles } from './features/files';
import { addLeases } from './features/leases';
import { addTickets } from './features/tickets';
import { addUsers } from './features/users';
import { signedIn } from './session';

/**
 * A small company back-end to run and test the app against. It keeps everything in memory; a restart
 * starts afresh. A feature adds its paths in one file of `features/` and its line here.
 */
export const app = new Hono({ strict: false });
const api = app.basePath('/api');

// Files have full addresses: a phone knows no page that a path could belong to.
api.use('*', async (c, next) => {
  await next();
  if (!c.res.headers.get('Content-Type')?.includes('json')) return;
  const { origin } = new URL(c.req.url);
  const text = await c.res.text();
  c.res = new Response(text.replaceAll('"/api/Resources/', `"${origin}/api/Resources/`), c.res);
});

addAuth(api);
api.use('*', signedIn);
for (const add of [addUsers, addLeases, addFiles, addTickets]) add(api);

api.all('*', (c) => c.json({ errorMessage: `Unknown path ${c.req.path}`, errorKey: 'NotFound' }, 404));
