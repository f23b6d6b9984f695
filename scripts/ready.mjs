import { execSync } from 'node:child_process';
import { statSync } from 'node:fs';

const changed = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

// Installs the packages when there are none or when the lock file has changed since.
if (changed('package-lock.json') > changed('node_modules/.package-lock.json')) {
  console.log('Installing packages …');
  execSync('npm ci --no-progress --loglevel=error', { stdio: 'inherit' });
}
