import { spawn } from 'node:child_process';
import './ready.mjs';

const port = process.env.PORT ?? '8081';

console.log(`
  The app with its sample company: http://localhost:${port}

    manager@sample.test   password sample
    tenant@sample.test    password sample

  Ctrl-C ends it.
`);

const app = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', '--port', port], {
  env: { ...process.env, SAMPLE: '1', EXPO_NO_TELEMETRY: '1' },
  stdio: 'inherit',
});
// Ctrl-C reaches the bundler by itself; this process only waits for it.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => app.kill());
app.on('exit', (code) => process.exit(code ?? 0));
