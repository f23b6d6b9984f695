import { DataService } from '#/frame/DataService';
import type { QueuedAction } from '#/network/offlineQueue';
import { Inquiry } from './Inquiry';
import { Showing } from './Showing';

const models = { inquiry: Inquiry, showing: Showing };

/** After a change that had waited, taken or refused, its record shows as the server has it. */
export async function readAgain(kind: keyof typeof models, { method, path }: QueuedAction) {
  // "/Inquiries/7"; a new record has none yet.
  if (method === 'PUT') await new DataService(models[kind]).syncDetails(path.split('/')[2]).catch(() => {});
}
