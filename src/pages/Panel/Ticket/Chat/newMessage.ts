import type { UploadedFile } from '#/components/media/useUploads';
import { UserModel } from '#/core/records/UserModel';
import type { IssueMessage } from '../Issue';
import type { MessageProps } from './MessageProps';

/** A message of this device, which the server has yet to get. */
export const newMessage = (
  text: string,
  files: UploadedFile[],
  visibleForTenants: boolean,
  { id, profile, type }: MessageProps['user'],
): IssueMessage => ({
  id: -Date.now(),
  isLocalGenerated: true,
  isSending: true,
  text,
  messageRenderType: 'Text',
  messageEventType: null,
  visibleForTenants,
  dateSubmitted: new Date().toISOString(),
  creatorId: id,
  creatorName: profile?.name ?? '',
  creatorType: UserModel.isTenant(type) ? 'Tenant' : 'Manager',
  attachments: files.map(({ local, remote, isImage }) => ({
    id: remote!.id,
    url: local.uri,
    fileName: local.fileName,
    messageRenderType: isImage ? 'Image' : 'Document',
  })),
});
