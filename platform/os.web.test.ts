test.each([
  ['', 'android'],
  ['?os=ios', 'ios'],
  ['?as=asha&os=ios', 'ios'],
  ['?os=windows', 'android'],
])('a browser with "%s" in its URL simulates %s', (search, name) => {
  Object.defineProperty(globalThis, 'location', { value: { search }, configurable: true });
  jest.isolateModules(() => expect(require('./os.web').os.name).toBe(name));
});
