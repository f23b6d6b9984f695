import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** In memory a whole picture takes 50 to 100 MB, and phones end an app that holds many: only a small one is read. */
const size = { maxWidth: 1024, maxHeight: 1024 };

/** Writes the picture as a JPEG that fits into 1024 × 1024; rejects when it can't be read. */
export async function shrinkToJpeg(uri: string): Promise<string> {
  const reading = ImageManipulator.manipulate(uri, size);
  const picture = await reading.renderAsync();
  const file = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 });
  for (const read of [reading, picture]) read.release();
  return file.uri;
}
