import { Hono } from 'hono';
import { addAuth } from './features/auth';
import { addLeases } from './features/leases';
import { addUsers } from './features/users';
import { signedIn } from './session';

/**
 * A small company back-end to run and test the app against. It keeps everything in memory; a restart
 * starts afresh. A feature adds its paths in one file of `features/` and its line here.
 */
export const app = new Hono();
const api = app.basePath('/api');

addAuth(api);
api.use('*', signedIn);
for (const add of [addUsers, addLeases]) add(api);

api.all('*', (c) => c.json({ errorMessage: `Unknown path ${c.req.path}`, errorKey: 'NotFound' }, 404));
