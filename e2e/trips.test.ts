import type { Page } from 'playwright-core';
import { atHome, journey, open, press, see, send, signIn, standsOn } from './phone';

const back = (page: Page) =>
  page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).click();

journey('whoever comes to the planner goes back the way they came', 'asha', async (page) => {
  await signIn(page);
  await open(page, 'PrimaryControls');
  await press(page, 'Open VynTrips');
  await see(page, 'Singapore');
  await back(page);
  await press(page, 'Check Forex Fees');
  await see(page, '11.99');
  await back(page);
  await standsOn(page, 'PrimaryControls');

  const link = encodeURIComponent('https://link.quorvel.example/vyntrips');
  await send(page, 'link', { url: `https://link.quorvel.example/?link=${link}` });
  await see(page, 'Singapore');
  await press(page, 'Manage international transaction controls');
  await standsOn(page, 'QuorvelControls');
  await back(page);
  await see(page, 'Singapore');
});

journey('below a page that a push opened lie the planner’s tabs', 'asha', async (page) => {
  await signIn(page);
  await open(page, 'VynTripNotifyScreen');
  await press(page, 'Got It');
  await see(page, 'Singapore');
  await back(page);
  await atHome(page);

  await open(page, 'VynTripNotifyScreen');
  await open(page, 'MyTrips');
  await page.getByRole('tab', { name: 'My Trips', selected: true }).waitFor();
  await back(page);
  await atHome(page);
});

journey('another currency is found by its name, and its amount comes by itself', 'asha', async (page) => {
  await signIn(page);
  await open(page, 'ForexCalculator');
  await press(page, 'USD, choose another currency');
  await page.getByLabel('Find a country or currency').fill('baht');
  await press(page, 'THB - Thailand');
  await see(page, '414.94');
  // The rupee stands on the other side already.
  await press(page, 'THB, choose another currency');
  await page.getByLabel('Find a country or currency').fill('india');
  await press(page, 'INR - India');
  await see(page, '414.94');
  await press(page, 'Calculate savings');
  await see(page, 'on forex fees with Quorvel');
});
