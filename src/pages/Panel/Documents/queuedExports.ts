import type { FileContent } from '#/core/records/FileContent';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkRequest } from '#/network/NetworkRequest';

const { ScheduledTasks, downloadUrl } = endpoints.queuedExports;

/** A file that the server makes while the user goes on working. */
export interface QueuedExport {
  id: number;
  scheduledTaskStatus: 'Pending' | 'Processing' | 'Failed' | 'Cancelled' | 'Succeed' | (string & {});
  scheduledTaskType: string;
  scheduledTaskDisplayName?: string | null;
  responseEntityName?: string | null;
  responseEntityId?: number | null;
  errorMessage?: string | null;
  createdTime?: string | null;
  estimatedRemoveTime?: string | null;
}

const ask = <Reply>(path: string) => new NetworkRequest(path).prepare().execute<Reply>();

export const fetchQueuedExports = () => ask<{ list?: QueuedExport[] | null }>(ScheduledTasks);
export const fetchExportedFile = ({ id, responseEntityId }: QueuedExport) =>
  ask<FileContent>(downloadUrl(id, responseEntityId!));
