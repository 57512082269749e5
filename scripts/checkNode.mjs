import { readFileSync } from 'node:fs';

const packageJson = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'));
const required = packageJson.engines.node.replace('>=', '');
const [major, minor] = required.split('.').map(Number);
const [ownMajor, ownMinor] = process.versions.node.split('.').map(Number);

// Exits here if Node is too old. The other scripts would fail with a confusing error, because they use newer functions
// of Node.
if (ownMajor < major || (ownMajor === major && ownMinor < minor)) {
  console.error(`Node ${required} or later is required, and this is Node ${process.versions.node}.`);
  process.exit(1);
}
