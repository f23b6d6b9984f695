import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';
import './ready.mjs';

const port = process.env.PORT ?? '8081';

const welcome = `
  The app with its sample company: http://localhost:${port}

    manager@sample.test   password sample
    tenant@sample.test    password sample

  Ctrl-C ends it.
`;

/** What the bundler says while all is well. Some of it speaks of a router that this app doesn't have. */
const smallTalk =
  /^\s*$|^(Starting|React Compiler|Using src|Skipping web setup|Waiting on|Logs for your project|Web Bundled)/;

const app = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', '--port', port], {
  env: { ...process.env, SAMPLE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1' },
  stdio: ['ignore', 'pipe', 'pipe'],
});
for (const input of [app.stdout, app.stderr])
  createInterface({ input }).on('line', (line) => {
    if (!smallTalk.test(line)) console.log(line);
    // The bundler's last words before it serves.
    if (line.startsWith('Logs for your project')) console.log(welcome);
  });
app.on('exit', (code) => process.exit(code ?? 0));

const stop = () => app.kill();
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
// npm's shell ends without passing the signal on; this process has another parent then.
const shell = process.ppid;
setInterval(() => process.ppid === shell || stop(), 500);
