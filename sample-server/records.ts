import type { Context, Hono } from 'hono';
import { byId, nextId, userById } from './company';
import { receiveFile, sendFile, uploadedFile } from './features/files';
import type { Row } from './lists';
import type { Claims } from './session';
import { isTenant, needManager, refuse, whoAsks } from './session';

/** A document or picture of a record. */
export interface RecordFile {
  id: number;
  /** Whose it is: "BuildingDocument" and the building's id. */
  documentType: string;
  entityId: number;
  /** A picture can stand among the documents too. */
  list: 'Documents' | 'Images';
  fileName: string;
  /** Where its contents are. */
  url: string;
  contentType?: string;
  uploaderId: number;
  addedDate: string;
  documentComment: string;
  tags: string[];
  visibleToTenants: boolean;
  isNotifyTenants: boolean;
  isLeaseSigningDocument: boolean;
}

/** The documents and pictures of all records. */
export const recordFiles: RecordFile[] = [];

type NewFile = Pick<RecordFile, 'documentType' | 'entityId' | 'fileName' | 'url' | 'uploaderId'>;

export function addFile(values: NewFile & Partial<RecordFile>) {
  const file: RecordFile = {
    id: nextId(),
    list: 'Documents',
    addedDate: new Date().toISOString(),
    documentComment: '',
    tags: [],
    visibleToTenants: false,
    isNotifyTenants: false,
    isLeaseSigningDocument: false,
    ...values,
  };
  recordFiles.push(file);
  return file;
}

/** Files that were uploaded before become part of a record, as the request that saves documents names them. */
export const saveUploads = (uploaderId: number, { tempDocumentIds, id, ...settings }: Row) =>
  (tempDocumentIds as number[]).map((one) =>
    addFile({ ...(settings as NewFile), ...uploadedFile(one), uploaderId }),
  );

export interface RecordOptions<T extends { id: number }> {
  /** The records that this user may see, themselves and no copies: a change is made in them. */
  rows: (user: Claims) => T[];
  /** The record as its page reads it; without it as it is. Documents and pictures join it by themselves. */
  details?: (record: T, user: Claims, c: Context) => Row;
  permissions?: (record: T, user: Claims) => Row;
  /** Stands behind the id where the details are read and changed: "WithAttachments" in "/Issues/7/WithAttachments". */
  suffix?: string;
  /** The type of its documents: "BuildingDocument". Without it, it has none. */
  documentType?: string;
  /** What the details call them. */
  documentsName?: string;
  /** What a change does, if it is more than taking over what was sent. */
  change?: (record: T, body: any, user: Claims) => void;
}

/**
 * The one handler of every record: details, changes, the note, documents and pictures. The base has ":id" in it
 * where the id isn't last: "Stakeholders/:id/Owner". Only managers change a record; tenants can delete files of
 * their own.
 */
export function addRecord<T extends { id: number }>(api: Hono, base: string, options: RecordOptions<T>) {
  const { rows, details, permissions, suffix, documentType = '', documentsName = 'documents' } = options;
  const { change = (record, body) => Object.assign(record, body) } = options;
  const path = `/${base.includes(':id') ? base : `${base}/:id`}`;
  // A word in the id's place, such as "Metadata", is another path.
  const route = path.replace(':id', ':id{[0-9]+}');
  const find = (c: Context) =>
    byId(rows(whoAsks(c)), c.req.param('id')) ?? refuse(404, 'This record does not exist.');

  function filesOf(c: Context, list: RecordFile['list']) {
    const [user, { id }] = [whoAsks(c), find(c)];
    return recordFiles
      .filter((file) => file.documentType === documentType && file.entityId === id && file.list === list)
      .map((file) => {
        const isOwn = !isTenant(user) || file.uploaderId === user.UserId;
        const uploader = userById(file.uploaderId);
        const { uploaderId, entityId, list: _, ...told } = file;
        const url = list === 'Images' ? file.url : `/api${path.replace(':id', `${id}`)}/${list}/${file.id}`;
        return {
          ...told,
          url,
          previewUrl: url,
          fileExtension: file.fileName.split('.').at(-1),
          isVisibleToTenants: file.visibleToTenants,
          uploadedUserName: uploader?.name,
          uploadedByUserType: uploader?.userType,
          canDelete: isOwn,
          canRemove: isOwn,
          canEdit: !isTenant(user),
        };
      })
      .filter(({ canDelete, visibleToTenants }) => canDelete || visibleToTenants);
  }

  const show = (c: Context) => {
    const [user, record] = [whoAsks(c), find(c)];
    return c.json({
      data: {
        ...(details?.(record, user, c) ?? record),
        ...(documentType && { [documentsName]: filesOf(c, 'Documents'), images: filesOf(c, 'Images') }),
      },
      permissions: permissions?.(record, user) ?? {},
    });
  };
  const update = async (c: Context) => {
    needManager(c);
    const record = find(c);
    const { id } = record;
    change(record, await c.req.json(), whoAsks(c));
    record.id = id;
    return show(c);
  };
  for (const place of suffix ? [route, `${route}/${suffix}`] : [route]) {
    api.get(place, show);
    api.put(place, update);
  }
  api.put(`${route}/Comments`, update);

  for (const list of ['Documents', 'Images'] as const) {
    const place = `${route}/${list}`;
    const findFile = (c: Context) =>
      byId(filesOf(c, list), c.req.param('fileId')) ?? refuse(404, 'This file does not exist.');
    const stored = (c: Context) => byId(recordFiles, findFile(c).id)!;

    api.get(place, (c) => c.json({ list: filesOf(c, list) }));
    // The file itself, or the ids of some that were uploaded before.
    api.post(place, async (c) => {
      needManager(c);
      const isForm = c.req.header('Content-Type')?.startsWith('multipart/');
      const body = isForm ? { tempDocumentIds: [await receiveFile(c)] } : await c.req.json();
      saveUploads(whoAsks(c).UserId, { ...body, documentType, entityId: find(c).id, list });
      return c.json({ list: filesOf(c, list) });
    });
    api.get(`${place}/:fileId{[0-9]+}`, (c) => sendFile(c, stored(c).url));
    api.put(`${place}/:fileId{[0-9]+}`, async (c) => {
      needManager(c);
      Object.assign(stored(c), await c.req.json());
      return c.json({});
    });
    api.delete(`${place}/:fileId{[0-9]+}`, (c) => {
      if (!findFile(c).canDelete) refuse(403, 'Access denied');
      recordFiles.splice(recordFiles.indexOf(stored(c)), 1);
      return c.json({});
    });
  }
}
