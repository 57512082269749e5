// Loads `os.web` anew for each URL, because the module reads `location.search` only once, while it
// loads.
test.each([
  ['', 'android'],
  ['?os=ios', 'ios'],
  ['?as=asha&os=ios', 'ios'],
  ['?os=windows', 'android'],
])('in a browser with "%s" in the URL, the app behaves as on a phone with the system %s', (search, name) => {
  Object.defineProperty(globalThis, 'location', { value: { search }, configurable: true });
  jest.isolateModules(() => expect(require('./os.web').os.name).toBe(name));
});
