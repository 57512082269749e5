/*
 * Signs in sample customers and checks the suggested topics in the response of the real `getFaq`
 * endpoint definition.
 */
import { endpoints } from '../../core/requests/endpoints';
import { company } from '../company';
import { signInAtOnce } from '../phones';
import { personNamed } from '../state';

async function topicsFor(name: string) {
  const headers = { 'authorization-info': signInAtOnce(personNamed(name)).session };
  return (await (await company.request(endpoints.getFaq, { headers })).json()).predictions;
}

test('after a part of the bill was paid, the help centre shows how much is left', async () => {
  // Index 0 relies on the bill topic coming before the points topic.
  expect((await topicsFor('zoya'))[0].entity.value).toBe('₹ 30,500.00');
});

test('a customer who is paying a settlement gets no help topic about the whole bill', async () => {
  // Matches on the id alone, whatever else the topic contains.
  expect(await topicsFor('usha')).not.toContainEqual(expect.objectContaining({ id: 'bill' }));
});
