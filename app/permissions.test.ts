import { execFileSync } from 'node:child_process';

test('an iPhone asks for nothing in the words of a package, which ask for more than the app needs', () => {
  const cli = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const { ios } = JSON.parse(execFileSync(process.execPath, cli, { encoding: 'utf8' }));
  const asked = Object.entries<string>(ios.infoPlist).filter(([key]) => key.endsWith('UsageDescription'));
  expect(asked.length).toBeGreaterThan(0);
  expect(asked.filter(([, text]) => !text.startsWith('Quorvel '))).toEqual([]);
});
