import type { Hono } from 'hono';
import { refuse, whoAsks } from '../session';

interface StoredFile {
  fileName: string;
  contentType: string;
  bytes: ArrayBuffer;
}

const uploads = new Map<number, StoredFile>();

/** What was uploaded under an id, as other features attach it. */
export function uploadedFile(id: unknown) {
  const file = uploads.get(Number(id)) ?? refuse(400, 'This file is not here any more.');
  const kind = file.contentType.startsWith('image/') ? 'Image' : 'Document';
  return { ...file, id: Number(id), url: `/api/Resources/${kind}/${id}` };
}

/** The address of a picture that is drawn when somebody looks at it. */
export const drawnPicture = (caption: string) => `/api/Resources/Image/${encodeURIComponent(caption)}`;
export const drawnDocument = (fileName: string) => `/api/Resources/Document/${encodeURIComponent(fileName)}`;

const escapeXml = (text: string) => text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Hills under a sky, in colours of the caption's own. */
function draw(caption: string) {
  const hue = [...caption].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 480" width="640" height="480">
  <rect width="640" height="480" fill="hsl(${hue},55%,82%)"/>
  <circle cx="${120 + hue}" cy="130" r="52" fill="hsl(${hue + 40},85%,92%)"/>
  <path d="M0 330 Q160 ${200 + (hue % 90)} 330 320 T640 290 V480 H0Z" fill="hsl(${hue},35%,58%)"/>
  <path d="M0 390 Q210 ${300 + (hue % 60)} 400 385 T640 370 V480 H0Z" fill="hsl(${hue},38%,42%)"/>
  <text x="320" y="448" font-family="sans-serif" font-size="26" fill="#fff" text-anchor="middle">${escapeXml(caption)}</text>
</svg>`;
}

export function addFiles(api: Hono) {
  // The app writes these paths in several ways.
  api.post('/Resources/:kind/:place', async (c) => {
    whoAsks(c);
    const form = await c.req.parseBody();
    const file = form.file ?? form.File;
    if (!(file instanceof File)) refuse(400, 'There is no file.');
    const id = 9001 + uploads.size;
    const { name: fileName, type: contentType } = file;
    uploads.set(id, { fileName, contentType, bytes: await file.arrayBuffer() });
    return c.json({ id, fileName, contentType, url: uploadedFile(id).url });
  });

  api.get('/Resources/:kind/:name', (c) => {
    const name = c.req.param('name');
    const file = uploads.get(Number(name));
    if (file) return c.body(file.bytes, 200, { 'Content-Type': file.contentType });
    if (c.req.param('kind') === 'Image') return c.body(draw(name), 200, { 'Content-Type': 'image/svg+xml' });
    return c.text(`${name}\n\nA sample document.`);
  });
}
