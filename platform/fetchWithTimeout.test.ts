import { fetchWithTimeout } from './fetchWithTimeout';

afterEach(() => jest.restoreAllMocks());

test.each(['text', 'json', 'arrayBuffer'] as const)(
  '`response.%s()` rejects after the timeout if the rest of the response never arrives',
  async (read) => {
    // On an iPhone, a response doesn't notice that its request was aborted. This response behaves the same way.
    const response = new Response(
      new ReadableStream({ start: (stream) => stream.enqueue(new Uint8Array(1)) }),
    );
    if (read === 'json') response.json = async () => JSON.parse(await response.text());
    jest.spyOn(globalThis, 'fetch').mockResolvedValue(response);
    const answer = await fetchWithTimeout('https://quorvel.example', {}, 50);
    await expect(answer[read]()).rejects.toThrow('The response was aborted');
  },
);

test('if the body of a response is never read, the timeout causes no unhandled rejection', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('"done"'));
  await fetchWithTimeout('https://quorvel.example', {}, 20);
  // Jest fails this test if there is an unhandled rejection.
  await new Promise((resolve) => setTimeout(resolve, 40));
});
