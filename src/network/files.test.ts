import { fileStore } from '#/platform/fileStore';
import {
  bytesToSize,
  checkSize,
  compressFile,
  downFileByUrl,
  getFileType,
  openFile,
  saveOrOpenFile,
} from './files';

jest.mock('#/core/config', () => ({
  config: { REACT_APP_SERVER_URL: 'https://api.sample.test/api', trustedHosts: ['files.sample.test'] },
}));
jest.mock('./credentials', () => ({ getAccessToken: async () => 'Bearer secret' }));
jest.mock('#/platform/fileStore', () => ({
  fileStore: {
    download: jest.fn(async (uri, _headers, name, type) => ({ uri, name, type })),
    write: jest.fn(async (uri, name, type) => ({ uri, name, type })),
    open: jest.fn(),
    save: jest.fn(),
    size: async () => 1234,
  },
}));
jest.mock('#/platform/images', () => ({ shrinkToJpeg: jest.fn(async () => 'file:///cache/small') }));

const lastDownload = () => jest.mocked(fileStore.download).mock.lastCall!;

test.each([
  ['https://api.sample.test/api/Documents/1', true],
  ['https://files.sample.test/lease.pdf', true],
  ['http://files.sample.test/lease.pdf', false],
  ['http://api.sample.test/api/Documents/1', false],
  ['https://api.sample.test:8443/api', false],
  ['https://api.sample.test.evil.test/api', false],
  ['https://api.sample.test@evil.test/api', false],
  ['https://api.sample.test\\@evil.test/api', false],
  ['//evil.test/api', false],
])('a download from %s carries the token: %s', async (url, isSent) => {
  await downFileByUrl(url, 'a.pdf');
  expect(lastDownload()[1]).toEqual(isSent ? { Authorization: 'Bearer secret' } : {});
});

test.each([
  ['../../databases/cache.db', undefined, 'cache.db'],
  ['..\\..\\bail signé.pdf', '.pdf', 'bail signé.pdf'],
  ['a\u0000b\n#1?.pdf', 'pdf', 'ab1.pdf'],
  ['report', 'pdf', 'report.pdf'],
  ['..', '../x', 'file'],
])('a document named %j is stored within our folder', async (fileName, fileExtension, stored) => {
  await openFile({ url: 'https://api.sample.test/1', fileName, fileExtension });
  expect(lastDownload()[2]).toBe(stored);
});

test('a name in quotes loses them, and each returned file gets a name of its own', async () => {
  const content = { fileContent: 'QQ==', fileName: '"rent-roll.csv"', contentType: 'text/csv' };
  await saveOrOpenFile(content);
  expect(jest.mocked(fileStore.write).mock.lastCall![1]).toMatch(/^_[a-z0-9]{9}rent-roll\.csv$/);
});

const picture = { uri: 'file:///a', fileName: 'roof.png', type: 'image/png' };

test('a shrunk picture is a JPEG by name and type', async () => {
  const jpeg = { uri: 'file:///cache/small', fileName: 'roof.jpg', type: 'image/jpeg', fileSize: 1234 };
  expect(await compressFile(picture)).toEqual(jpeg);
  expect(await compressFile({ ...picture, fileSize: 5000000 })).toEqual(jpeg);
  expect(await compressFile({ ...picture, fileSize: 4999999 })).toMatchObject(picture);
});

test.each([
  [{ type: 'image/png', fileSize: 5000000 }, true],
  [{ type: 'image/png', fileSize: 5000001 }, false],
  [{ fileName: 'photo.jpg', fileSize: 5000001 }, false],
  [{ type: 'application/pdf', fileSize: 40000000 }, true],
  [{ type: 'application/pdf', fileSize: 60000000 }, false],
  [{ type: 'image/png' }, true],
])('%j may be uploaded: %s', (file, isAllowed) => {
  const check = expect(() => checkSize(file));
  if (isAllowed) check.not.toThrow();
  else check.toThrow('File size is too large');
});

test('types and sizes in words', () => {
  expect(getFileType({ uri: 'file:///a/b.jpg' })).toBe('image/jpeg');
  expect(getFileType({ uri: 'file:///a/b' }, 'content/png')).toBe('content/png');
  expect([0, 1023, 1024, 5000000].map(bytesToSize)).toEqual(['n/a', '1023 Bytes', '1.0 KB', '4.8 MB']);
});
