const { statSync } = require('node:fs');
const { dirname, join } = require('node:path');
require('tsx/cjs');

const root = dirname(__dirname);
const isOurs = (file) => file.startsWith(root) && !file.includes('node_modules') && /\.tsx?$/.test(file);

let loadedAt = 0;
let answer;

const hasChanged = (file) => (statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? Infinity) > loadedAt;

/**
 * Middleware for the development server that runs the simulated backend. Reloads the backend's files after a change. If
 * a changed file has an error, the previous version continues to run.
 */
module.exports = function liveSandbox(request, response, next) {
  const files = Object.keys(require.cache).filter(isOurs);
  if (files.length === 0 || files.some(hasChanged)) {
    for (const file of files) delete require.cache[file];
    loadedAt = Date.now();
    try {
      const { sandbox, keepSignInsIn } = require('../sandbox/server.ts');
      keepSignInsIn(join(root, 'node_modules/.cache/quorvel-sandbox/sign-ins.json'));
      answer = sandbox;
    } catch (error) {
      loadedAt = 0;
      console.error(`The sandbox can't be loaded: ${error.message.split('\n')[0]}`);
    }
  }
  if (answer) answer(request, response, next);
  else next();
};
