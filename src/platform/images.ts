import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

const longestSide = 1024;

/** Writes the picture as a JPEG that fits into 1024 × 1024; rejects when it can't be read. */
export async function shrinkToJpeg(uri: string): Promise<string> {
  const picture = await ImageManipulator.manipulate(uri).renderAsync();
  const { width, height } = picture;
  // A smaller picture is not enlarged.
  const scale = Math.min(1, longestSide / Math.max(width, height));
  const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const small = await ImageManipulator.manipulate(picture).resize(size).renderAsync();
  return (await small.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 })).uri;
}
