/*
 * Starts the real crash reporter with an in-memory store, records an error that has a cause, and
 * reads the report back from the library's stored queue. The checks cover the masked messages and
 * the exact set of properties in the report.
 */
import type { CrashReports } from './crashReports';

const mockStored = new Map<string, string>();
jest.mock('./keyValueStore', () => ({
  keyValueStore: {
    get: async (key: string) => mockStored.get(key) ?? null,
    set: async (key: string, text: string) => void mockStored.set(key, text),
  },
}));

test('a crash report contains neither the customer’s UPI ID nor their card number', async () => {
  let own: CrashReports | undefined;
  // Loads the real module, because tests use the simulated phone otherwise.
  jest.isolateModules(() => {
    own = require('./crashReports').crashReports;
  });
  await own?.start({ key: 'key', endpoint: 'https://crashes.example.com' });
  const cause = new Error('Paid asha@qv from 4111 1111-1111 1111');
  // `482913` is masked because it has at least four digits, while `401` is too short and stays.
  // The cause becomes a second exception, whose card number matches despite its mix of spaces and
  // a dash.
  own?.record(new TypeError('OTP 482913 for asha.rao@example.com, status 401', { cause }));
  // The library stores each report before it sends the report.
  await new Promise((resolve) => setTimeout(resolve, 200));

  const { content } = JSON.parse([...mockStored.values()][0]);
  expect(content.queue).toHaveLength(1);
  const { event, properties } = content.queue[0].message;
  expect(event).toBe('$exception');
  expect(properties.$exception_list.map(({ value }: { value: string }) => value)).toEqual([
    'OTP # for #, status 401',
    'Paid # from #',
  ]);
  // Compares the complete list, so the test also fails if `before_send` lets an additional
  // property through.
  expect(Object.keys(properties).sort()).toEqual([
    '$app_build',
    '$app_version',
    '$exception_level',
    '$exception_list',
    '$geoip_disable',
    '$lib',
    '$lib_version',
    '$os_name',
    '$os_version',
    '$process_person_profile',
  ]);
});
