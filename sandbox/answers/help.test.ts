import { endpoints } from '../../core/requests/endpoints';
import { company } from '../company';
import { signInAtOnce } from '../phones';
import { personNamed } from '../state';

test('after a part of the bill was paid, the help centre shows how much is left', async () => {
  const headers = { 'authorization-info': signInAtOnce(personNamed('zoya')).session };
  const { predictions } = await (await company.request(endpoints.getFaq, { headers })).json();
  expect(predictions[0].entity.value).toBe('₹ 30,500.00');
});
