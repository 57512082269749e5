import { planAnswer } from '../sandbox/journal';
import { journey, press, see, send, signIn, standsOn } from './phone';

const host = 'https://link.quorvel.example';

journey('a link opens the chat, which leads on and back', 'asha', async (page) => {
  await signIn(page);
  const payload = { deepLinkStatus: 'FOUND', data: { deep_link_sub1: 'BOT', deep_link_value: 'default' } };
  await send(page, 'sdk', { event: 'attributionLink', payload });
  await see(page, 'Hello Asha, how can I help you?');
  await press(page, 'prof');
  await standsOn(page, 'Profile');
  await page.keyboard.press('Escape');
  await standsOn(page, 'VynBot');
  await press(page, 'End chat');
  await standsOn(page, 'DashBoardHome');
});

journey('the chat about the consent takes the place of its page', 'asha', async (page) => {
  await signIn(page);
  await send(page, 'link', { url: `${host}/?link=${encodeURIComponent(`${host}/MITCConsent`)}` });
  await see(page, 'calledFrom: MitcConsent');
  await page.keyboard.press('Escape');
  await standsOn(page, 'DashBoardHome');
});

journey('a survey whose answers don’t arrive leads back to where it began', 'asha', async (page) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Rewards' }).click();
  await press(page, 'Start survey');
  await page.getByRole('radio', { name: 'A lot' }).click();
  await press(page, 'Next');
  await press(page, 'Skip');
  planAnswer({ key: 'surveySelected', status: 500, delayMs: 500 });
  await press(page, 'Skip');
  await standsOn(page, 'FeedbackSubmitted');
  await see(page, 'Please try after sometime');
  await standsOn(page, 'Rewards');
});
