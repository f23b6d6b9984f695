import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createTurns } from '#/core/inTurn';

const longestSide = 1024;

/** A whole picture takes 50 to 100 MB, and phones end an app that holds many of them. */
const inTurn = createTurns();

/** Writes the picture as a JPEG that fits into 1024 × 1024; rejects when it can't be read. */
export const shrinkToJpeg = (uri: string): Promise<string> =>
  inTurn(async () => {
    const reading = ImageManipulator.manipulate(uri);
    const picture = await reading.renderAsync();
    const { width, height } = picture;
    // A smaller picture is not enlarged.
    const scale = Math.min(1, longestSide / Math.max(width, height));
    const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
    const resizing = ImageManipulator.manipulate(picture).resize(size);
    const small = await resizing.renderAsync();
    for (const whole of [reading, picture, resizing]) whole.release();
    return (await small.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 })).uri;
  });
