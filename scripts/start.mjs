import { spawn } from 'node:child_process';
import './ready.mjs';

const port = process.env.PORT ?? '8081';

const welcome = `
  The app with its sample company: http://localhost:${port}

    manager@sample.test   password sample
    tenant@sample.test    password sample

  Ctrl-C ends it.
`;

const app = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', '--port', port], {
  env: { ...process.env, SAMPLE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1' },
  stdio: ['ignore', 'pipe', 'inherit'],
});
app.stdout.on('data', (text) => {
  process.stdout.write(text);
  // The bundler's last words once it serves.
  if (text.includes('Logs for your project')) console.log(welcome);
});
app.on('exit', (code) => process.exit(code ?? 0));

const stop = () => app.kill();
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
// npm's shell ends without passing the signal on; this process has another parent then.
const shell = process.ppid;
setInterval(() => process.ppid === shell || stop(), 500);
