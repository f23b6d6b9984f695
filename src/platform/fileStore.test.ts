import { saveDocuments } from '@react-native-documents/picker';
import { File } from 'expo-file-system';
import { Platform } from 'react-native';
import { fileStore } from './fileStore';

jest.mock('expo-file-system', () => ({
  Paths: { cache: '' },
  Directory: class {
    path: string;
    constructor(...parts: string[]) {
      this.path = parts.join('/');
    }
    create() {}
  },
  File: class {
    static downloadFileAsync = jest.fn(async (_url, file) => file);
    name: string;
    uri: string;
    constructor(folder: { path: string }, name: string) {
      this.name = name;
      this.uri = `${folder.path}/${name}`;
    }
  },
}));

test('a download asks for an address, and makes a file, that Android can read', async () => {
  const url = 'https://files.sample.test/a b/[1]{2}?name=é [x]|^`100%&sas=%2Fa%3D';
  const { name } = await fileStore.download(url, {}, 'Bail [signé].pdf', 'application/pdf');
  expect(name).toBe('Bail (signé).pdf');
  expect(jest.mocked(File.downloadFileAsync).mock.lastCall![0]).toBe(
    'https://files.sample.test/a%20b/%5B1%5D%7B2%7D?name=%C3%A9%20%5Bx%5D%7C%5E%60100%25&sas=%2Fa%3D',
  );
});

test('two files of the same name have a place each', async () => {
  const [first, second] = await Promise.all(
    [1, 2].map((id) => fileStore.download(`https://files.sample.test/${id}`, {}, 'Lease.pdf', '')),
  );
  expect([first.name, second.name]).toEqual(['Lease.pdf', 'Lease.pdf']);
  expect(second.uri).not.toBe(first.uri);
});

test('a file is saved, its "save as" was cancelled, or it fails aloud', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const save = () => fileStore.save({ uri: 'file:///a.csv', name: 'a.csv', type: 'text/csv' });
  const saveAs = jest.mocked(saveDocuments);
  saveAs.mockResolvedValueOnce([{ uri: 'content://1', name: 'a.csv', error: null }]);
  expect(await save()).toBe(true);
  saveAs.mockRejectedValueOnce({ code: 'OPERATION_CANCELED' });
  expect(await save()).toBe(false);
  saveAs.mockRejectedValueOnce(new Error('No space left'));
  await expect(save()).rejects.toThrow('No space left');
});
