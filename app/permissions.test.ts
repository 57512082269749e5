/*
 * Runs Expo's config command and checks the permission texts that it reports for `Info.plist`.
 */
import { execFileSync } from 'node:child_process';

test('the permission dialogs on an iPhone show the app’s own texts, not the default texts of npm packages', () => {
  const cli = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const { ios } = JSON.parse(execFileSync(process.execPath, cli, { encoding: 'utf8' }));
  const asked = Object.entries<string>(ios.infoPlist).filter(([key]) => key.endsWith('UsageDescription'));
  // Without this check, the next one would also pass if no texts were found.
  expect(asked.length).toBeGreaterThan(0);
  expect(asked.filter(([, text]) => !text.startsWith('Quorvel '))).toEqual([]);
});
