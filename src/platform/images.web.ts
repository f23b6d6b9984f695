const longestSide = 1024;

/** Writes the picture as a JPEG that fits into 1024 × 1024; rejects when it can't be read. */
export async function shrinkToJpeg(uri: string): Promise<string> {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  // A smaller picture is not enlarged.
  const scale = Math.min(1, longestSide / Math.max(picture.width, picture.height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  const context = canvas.getContext('2d')!;
  // A JPEG has no transparency: what was see-through would turn black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return new Promise((resolve, reject) => {
    canvas.toBlob(
      (blob) => (blob ? resolve(URL.createObjectURL(blob)) : reject(new Error('The picture is empty'))),
      'image/jpeg',
      0.8,
    );
  });
}
