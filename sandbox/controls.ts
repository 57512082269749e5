/*
 * Steers the simulated backend over HTTP: it shows and clears the request log, plans answers,
 * resets state, ends sessions and signs test customers in. The routes keep no state themselves but
 * change that of the imported modules, so a change affects whatever else uses those modules in the
 * same process. Errors thrown on the way come back as a 400 with their message.
 */
import { Hono } from 'hono';
import { clearJournal, forgetPlans, journal, type PlannedAnswer, planAnswer } from './journal';
import { phoneOf, signInAtOnce } from './phones';
import { pictureNamed } from './pictures';
import { remoteConfig } from './remoteConfig';
import { endSessions, resetSignIns } from './sessions';
import { receiveSms } from './simBinding';
import { allPeople, personNamed, resetPeople } from './state';
import { tpap } from './upi';

/** Everybody, every sign-in and every planned answer as at the start. */
export function reset(): void {
  resetPeople();
  resetSignIns();
  clearJournal();
  forgetPlans();
}

/** What tests and whoever develops tell the company, under /sandbox. */
export const controls = new Hono();
controls.onError((error, c) => c.text(error.message, 400));

controls.get('/requests', (c) => c.json(journal(c.req.query('key'))));
controls.delete('/requests', (c) => {
  clearJournal();
  return c.body(null, 204);
});
controls.post('/answers', async (c) => {
  const answer = await c.req.json<PlannedAnswer>();
  // Only the key is checked at run time; the declared type of the body guarantees nothing about
  // what was sent.
  if (typeof answer.key !== 'string') return c.json({ message: 'An answer needs the key it is for' }, 400);
  planAnswer(answer);
  return c.body(null, 204);
});
controls.post('/reset', (c) => {
  reset();
  return c.body(null, 204);
});
controls.post('/expire', (c) => {
  endSessions();
  return c.body(null, 204);
});

// The result of receiveSms is dropped, so the caller learns only that the message was taken
// without an error.
controls.post('/sms', async (c) => {
  receiveSms(await c.req.json());
  return c.body(null, 204);
});

controls.get('/people', (c) =>
  c.json(
    allPeople().map(({ name, about, firstName, lastName, mobile, pin }) => ({
      name,
      about,
      firstName,
      lastName,
      mobile,
      pin,
    })),
  ),
);
controls.post('/people/:name/phone', (c) => c.json(phoneOf(personNamed(c.req.param('name')))));
controls.post('/people/:name/session', (c) => c.json(signInAtOnce(personNamed(c.req.param('name')))));

controls.route('/tpap', tpap);
controls.get('/remote-config', (c) => c.json(remoteConfig(c.req.header('host'))));
controls.get('/pictures/:folder/:name', (c) => {
  const picture = pictureNamed(`${c.req.param('folder')}/${c.req.param('name')}`);
  // c.body sets no content type by itself, and browsers don't show an SVG in an image element
  // without this one.
  return picture ? c.body(picture, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
});
controls.get('/ip', (c) => c.text('203.0.113.7'));
