import { waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { NoteSourceType } from '#/components/documents/noteSources';
import { noteSources } from '#/components/documents/noteSources';
import { constants } from '#/core/constants';
import { DataService } from '#/frame/DataService';
import { http } from '#/network/http';
import { recordBodies } from '#/network/writes';
import * as leads from '#/pages/Panel/Leads/feature';
import * as connection from '#/platform/connection';
import * as documents from './feature';
import { saveNote, toNote } from './noteService';

const record = {
  id: 7,
  name: 'Zoé',
  status: 'Open',
  vendorName: 'Gravel',
  startDate: '2026-01-05',
  comments: 'Old',
};
Object.assign(recordBodies, documents.recordBodies, leads.recordBodies);
const sent: { path: string; body: any }[] = [];
http.client.defaults.adapter = async (config) => {
  if (config.method === 'put')
    sent.push({ path: config.url!.replace(constants.network.BASE_URL, ''), body: JSON.parse(config.data) });
  return { data: { data: record }, status: 200, statusText: '', headers: {}, config };
};
jest
  .spyOn(connection, 'getConnection')
  .mockResolvedValue({ isConnected: true, isInternetReachable: true, isWiFi: true });

const StartDateDto = { year: 2026, month: 1, day: 5, hour: 0, minute: 0, second: 0 };

test.each<[NoteSourceType, path: string, body: object]>([
  ['TENANT', '/Tenants/7/Comments', { comments: 'New' }],
  ['UNIT', '/Units/7/Comments', { comments: 'New' }],
  ['BUILDING', '/Buildings/7/Comments', { comments: 'New' }],
  ['LEASE', '/Leases/7/Comments', { comments: 'New' }],
  ['LEAD', '/Leads/7', { status: 'Open', comments: 'New' }],
  ['VENDOR', '/Vendors/7', { vendorName: 'Gravel', internalNotes: 'New' }],
  ['EMPLOYEE', '/Employees/7', { ...record, comments: 'New' }],
  ['POLICY', '/Insurance/7', { ...record, StartDateDto, notes: 'New' }],
  ['IndividualOwner', '/Stakeholders/7/Owner', { ...record, internalNotes: 'New' }],
  ['CorporateOwner', '/Stakeholders/7/Company', { ...record, internalNotes: 'New' }],
  ['CondoAssociation', '/Stakeholders/7/Association', { ...record, internalNotes: 'New' }],
])('the note of a %s is written, with what the server takes beside it', async (type, path, body) => {
  const { record: source, field } = noteSources[type];
  const service = new DataService(source);
  const { data } = await service.syncDetails(7);
  await saveNote(type, 7, '<p>New</p>', data);
  expect(sent.at(-1)).toEqual({ path, body });
  expect((await service.getDetails(7)).data[field]).toBe('New');
});

test('a note that a colleague has changed is read before it is replaced', async () => {
  const question = jest.spyOn(Alert, 'alert').mockImplementation();
  const answer = async (choice: number) => {
    const saving = saveNote('LEASE', 7, 'New', { comments: 'Older' });
    await waitFor(() => expect(question).toHaveBeenCalled());
    const [, newer, buttons] = question.mock.lastCall!;
    question.mockClear();
    expect(newer).toBe('Old');
    buttons![choice].onPress!();
    return saving;
  };
  sent.length = 0;
  await expect(answer(0)).rejects.toThrow('Not saved');
  expect(sent).toEqual([]);
  await answer(1);
  expect(sent).toEqual([{ path: '/Leases/7/Comments', body: { comments: 'New' } }]);
});

test.each([
  ['<p>Has two cats.</p><p>Call her first.</p>', 'Has two cats.<br>Call her first.'],
  ['<p>One</p><p></p><p>Three</p>', 'One<br><br>Three'],
  ['<div>One</div>\n<DIV>Two</DIV>', 'One<br>Two'],
  [
    '<p>One</p><p style="color: red">Two</p><div align="right"><p>Three</p><p>Four</p></div>',
    'One<p style="color: red">Two</p><div align="right">Three<br>Four</div>',
  ],
  [
    '<p>Keys:</p><ul><li><p><b>A</b></p></li><li><p>B</p></li></ul>',
    'Keys:<ul><li><b>A</b></li><li>B</li></ul>',
  ],
  ['<pre>kept</pre>', '<pre>kept</pre>'],
])('%j is kept as %j', (html, note) => expect(toNote(html)).toBe(note));
