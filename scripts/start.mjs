import { spawn } from 'node:child_process';
import { createSocket } from 'node:dgram';
import { once } from 'node:events';
import { createInterface } from 'node:readline';
import './ready.mjs';
import { sampleSettings } from './settings.mjs';

/** The address at which phones in the same network find this machine. Nothing is sent to learn it. */
async function ownAddress() {
  const socket = createSocket('udp4');
  socket.connect(9, '192.0.2.1');
  await once(socket, 'connect');
  const { address } = socket.address();
  socket.close();
  return address;
}

const port = process.env.PORT ?? '8081';
const isForPhones = process.argv.includes('--phone');
const url = `http://${isForPhones ? await ownAddress() : 'localhost'}:${port}`;

const forPhones = `
  It asks for an e-mailed code, which nobody sends: type any six digits but 000000.
  From a second terminal it gets onto a phone: npx expo run:android --device (or run:ios)
`;
const welcome = `
  The app with its sample company: ${url}

    manager@sample.test   password sample
    tenant@sample.test    password sample

  More logins, each for a special case, stand in sample-server/features/auth.ts.
${isForPhones ? forPhones : ''}
  Ctrl-C ends it.
`;

/** Has all built that the login needs. The bundler itself tells faults in the code. */
async function bundle() {
  console.log('Bundling the app …');
  const get = async (path) => (await fetch(url + path)).text();
  const [script] = (await get('/')).match(/\/index\.ts\.bundle[^"]+/);
  await get(script);
  await get(script.replace('index.ts', 'src/auth/AppNavigator'));
}

/** Who opens the address before the app is bundled looks at a white page: for a minute on a small machine. */
async function greet() {
  // A phone gets a bundle of its own.
  if (!isForPhones) await bundle().catch(() => {});
  // Ctrl-C may have come first.
  if (!app.killed) console.log(welcome);
}

/** What the bundler says while all is well. Some of it speaks of a router that this app doesn't have. */
const smallTalk =
  /^\s*$|^(Starting|React Compiler|Using src|Skipping web setup|Waiting on|Logs for your project|Web Bundled)/;

const host = isForPhones ? '--lan' : '--localhost';
const app = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', host, '--port', port], {
  env: {
    ...sampleSettings(),
    SAMPLE: '1',
    EXPO_UNSTABLE_HEADLESS: '1',
    ...(isForPhones && { EXPO_PUBLIC_SERVER_URL: `${url}/api`, EXPO_PUBLIC_WEB_URL: `${url}/` }),
  },
  stdio: ['ignore', 'pipe', 'pipe'],
});
for (const input of [app.stdout, app.stderr])
  createInterface({ input }).on('line', (line) => {
    if (!smallTalk.test(line)) console.log(line);
    // The bundler's last words before it serves.
    if (line.startsWith('Logs for your project')) greet();
  });
app.on('exit', (code) => process.exit(code ?? 0));

const stop = () => app.kill();
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
// npm's shell ends without passing the signal on; this process has another parent then.
const shell = process.ppid;
setInterval(() => process.ppid === shell || stop(), 500);
