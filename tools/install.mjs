/** Runs before the other scripts, on Node alone: packages are installed where they are missing or no longer those of the lock file. */
import { execSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

// with any other Node npm leaves out a part of Vite, and only that part is complained of; even Node 12 must understand this file
const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || major === 21 || minor < { 20: 19, 22: 12 }[major]) {
  console.error(`This needs Node 20.19, or 22.12 and later. Here is ${process.version}.`);
  process.exit(1);
}

const root = new URL('../', import.meta.url);
const packages = file => {
  try {
    return JSON.parse(readFileSync(new URL(file, root), 'utf8')).packages;
  } catch {
    return undefined;
  }
};

const wanted = packages('package-lock.json');
const here = packages('node_modules/.package-lock.json');
const stale = here && Object.entries(wanted).some(([name, { version, optional }]) => name && !optional && !(name in here && here[name].version === version));
if (!here || stale) {
  console.log('Installing packages …');
  execSync(`npm ${here ? 'install' : 'ci'} --no-audit --no-fund --loglevel=error`, { cwd: root, stdio: 'inherit' });
}
