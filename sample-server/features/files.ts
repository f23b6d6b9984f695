import type { Context, Hono } from 'hono';
import { nextId } from '../company';
import { refuse } from '../session';

const uploads = new Map<number, File>();

/** Takes the one file of a form and gives the id under which it can be attached to something. */
export async function receiveFile(c: Context) {
  const form = await c.req.parseBody();
  // The app writes the name in both ways.
  const file = form.file ?? form.File;
  if (!(file instanceof File)) refuse(400, 'There is no file.');
  const id = nextId();
  uploads.set(id, file);
  return id;
}

/** What was uploaded under an id, as records keep it. */
export function uploadedFile(id: unknown) {
  const { name: fileName, type: contentType } =
    uploads.get(Number(id)) ?? refuse(400, 'This file is not here any more.');
  return { fileName, contentType, url: `/api/Resources/Document/${id}` };
}

/** The address of a picture or document that is made when somebody looks at it. */
export const drawnPicture = (caption: string) => `/api/Resources/Image/${encodeURIComponent(caption)}`;
export const drawnDocument = (fileName: string) => `/api/Resources/Document/${encodeURIComponent(fileName)}`;

/** A finished file inside a reply, as exports answer it. */
export const textFile = (name: string, text: string) => ({
  fileName: `${name}.txt`,
  contentType: 'text/plain',
  fileContent: Buffer.from(text).toString('base64'),
});

const escapeXml = (text: string) => text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Hills under a sky, in colours of the caption's own. */
function draw(caption: string) {
  const hue = [...caption].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 480" width="640" height="480">
  <rect width="640" height="480" fill="hsl(${hue},55%,82%)"/>
  <circle cx="${120 + hue}" cy="130" r="52" fill="hsl(${hue + 40},85%,92%)"/>
  <path d="M0 330 Q160 ${200 + (hue % 90)} 330 320 T640 290 V480 H0Z" fill="hsl(${hue},35%,58%)"/>
  <path d="M0 390 Q210 ${300 + (hue % 60)} 400 385 T640 370 V480 H0Z" fill="hsl(${hue},38%,42%)"/>
  <text x="320" y="468" font-family="sans-serif" font-size="26" fill="#fff" text-anchor="middle">${escapeXml(caption)}</text>
</svg>`;
}

/** Answers with the file behind an address that this server has given out. */
export async function sendFile(c: Context, url: string) {
  const [kind, name] = url.split('/').slice(-2).map(decodeURIComponent) as [string, string];
  const file = uploads.get(Number(name));
  if (file) return c.body(await file.arrayBuffer(), 200, { 'Content-Type': file.type });
  if (kind === 'Image') return c.body(draw(name), 200, { 'Content-Type': 'image/svg+xml' });
  return c.text(`${name}\n\nA sample document.`);
}

export function addFiles(api: Hono) {
  api.post('/Resources/:kind/:place', async (c) => {
    const id = await receiveFile(c);
    return c.json({ id, ...uploadedFile(id) });
  });
  api.get('/Resources/:kind/:name', (c) => sendFile(c, c.req.path));
}
