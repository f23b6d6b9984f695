import { Directory, File, Paths } from 'expo-file-system';
import { fileStore } from './fileStore';
import { getLostPhoto, leaveTrace } from './lostPhoto';

const folder = new Directory(Paths.cache, 'ImagePicker');

function store(name: string, text: string) {
  folder.create({ idempotent: true });
  new File(folder, name).write(text);
}

test('a photo is offered again when Android has ended the app behind the camera', async () => {
  store('older.jpg', 'a');
  leaveTrace(() => new Promise(() => {}));
  store('empty.jpg', '');
  store('taken.jpg', 'b');
  expect(getLostPhoto()).toMatchObject({ fileName: 'taken.jpg' });
  expect(getLostPhoto()).toBeNull();

  await leaveTrace(async () => store('next.jpg', 'c'));
  expect(getLostPhoto()).toBeNull();
});

test('with its user the photo goes, too', async () => {
  leaveTrace(() => new Promise(() => {}));
  store('taken.jpg', 'b');
  await fileStore.removeAll();
  expect(folder.exists).toBe(false);
  expect(getLostPhoto()).toBeNull();
});
