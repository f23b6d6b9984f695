import { execFileSync } from 'node:child_process';

/** Sets CHROMIUM to the browser that Playwright drives: one on PATH or in CHROMIUM, else it is installed. */
export function findChromium() {
  const has = (command, ...words) => {
    try {
      return execFileSync(command, words, { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim();
    } catch {
      return '';
    }
  };
  const find = () => process.env.CHROMIUM || has('which', 'chromium') || has('which', 'google-chrome');
  if (!find() && process.getuid?.() === 0 && has('which', 'apt-get')) {
    console.log('Installing Chromium …');
    has('apt-get', 'update');
    has('apt-get', 'install', '-y', 'chromium');
  }
  const chromium = find();
  if (chromium) process.env.CHROMIUM = chromium;
  else execFileSync('npx', ['playwright', 'install', 'chromium'], { stdio: 'inherit' });
}
