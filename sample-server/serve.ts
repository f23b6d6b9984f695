import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { app } from './app';

/**
 * Serves the finished browser build and the sample company on one address, as the browser tests use it, and says
 * which one. PORT 0 takes any that is free.
 */
const port = Number(process.env.PORT ?? 8090);
const root = process.env.DIST ?? 'dist/test';
app.use('*', serveStatic({ root }));
app.use('*', serveStatic({ path: `${root}/index.html` }));
serve({ fetch: app.fetch, port }, (info) => console.log(`http://localhost:${info.port}`));
