import { Hono } from 'hono';
import { TrieRouter } from 'hono/router/trie-router';
import { addAccounting } from './features/accounting';
import { addAmenities } from './features/amenities';
import { addApplications } from './features/applications';
import { addAuth } from './features/auth';
import { addDocuments } from './features/documents';
import { addExpenses } from './features/expenses';
import { addFiles } from './features/files';
import { addInquiries } from './features/inquiries';
import { addInsurance } from './features/insurance';
import { addLeads } from './features/leads';
import { addLeases } from './features/leases';
import { addProperties } from './features/properties';
import { addShowings } from './features/showings';
import { addTeam } from './features/team';
import { addTenantHome, paymentPage } from './features/tenantHome';
import { addTickets } from './features/tickets';
import { addTimeTracking } from './features/timeTracking';
import { addUsers } from './features/users';
import { signedIn } from './session';

const features = [
  addUsers,
  addFiles,
  addTickets,
  addDocuments,
  addLeases,
  addProperties,
  addAccounting,
  addExpenses,
  addTimeTracking,
  addTeam,
  addLeads,
  addInquiries,
  addShowings,
  addApplications,
  addAmenities,
  addInsurance,
  addTenantHome,
];

/** "/leases/7/" is "/Leases/7": the app writes its paths in several ways. */
class AnyCase<T> extends TrieRouter<T> {
  override add(method: string, path: string, handler: T) {
    super.add(
      method,
      path.replace(/\/[^:/]+/g, (part) => part.toLowerCase()),
      handler,
    );
  }
  override match(method: string, path: string) {
    return super.match(method, path.toLowerCase().replace(/(.)\/+$/, '$1'));
  }
}

/**
 * A small company back-end to run and test the app against. It keeps everything in memory; a restart
 * starts afresh. A feature adds its paths in one file of `features/` and its line here.
 */
export const app = new Hono({ router: new AnyCase() });
const api = app.basePath('/api');

// Files have full addresses: a phone knows no page that a path could belong to.
api.use('*', async (c, next) => {
  await next();
  if (!c.res.headers.get('Content-Type')?.includes('json')) return;
  const { origin } = new URL(c.req.url);
  const text = await c.res.text();
  c.res = new Response(text.replaceAll('"/api/', `"${origin}/api/`), c.res);
});

app.get('/t/leases/*', paymentPage);
addAuth(api);
api.use('*', signedIn);
for (const add of features) add(api);

api.all('*', (c) => c.json({ errorMessage: `Unknown path ${c.req.path}`, errorKey: 'NotFound' }, 404));
