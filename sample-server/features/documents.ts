import type { Hono } from 'hono';
import { recordFiles, saveUploads } from '../records';
import { needManager, whoAsks } from '../session';

export function addDocuments(api: Hono) {
  api.post('/Documents/action/SaveDocuments', async (c) => {
    needManager(c);
    saveUploads(whoAsks(c).UserId, await c.req.json());
    return c.json({});
  });
  api.get('/Documents/CreateOptions/Tags', (c) =>
    c.json({
      list: [...new Set(recordFiles.flatMap(({ tags }) => tags))],
      permissions: { canViewTags: true, canCreateTags: true },
    }),
  );
}
