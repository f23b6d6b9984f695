import { Directory, File, Paths } from 'expo-file-system';
import { getLostPhoto, leaveTrace } from './lostPhoto';

function store(name: string, text: string) {
  const folder = new Directory(Paths.cache, 'ImagePicker');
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
