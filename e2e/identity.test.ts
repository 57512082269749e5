/*
 * Takes applicants through the different kinds of KYC, and a card holder through its renewal.
 * Steps in the app use press and pressInSheet, while steps on an external page use pressOutside,
 * which looks inside the iframe. The order matters, because each press waits for an element that
 * the step before has to bring up. Most applicants end at the route that isApproved waits for.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { pressOutside, startCall } from './identity';
import { atHome, journey, press, pressInSheet, see, waitForRoute } from './phone';

const signInAs = (page: Page, person: string) =>
  page.evaluate((name) => window.sandbox?.signIn(name), person);
const isApproved = (page: Page) => waitForRoute(page, 'PersonalizedCardScreenOne');

journey(
  'an applicant completes the KYC with DigiLocker, and can repeat a video call that was interrupted',
  'gitanjali',
  async (page) => {
    await signInAs(page, 'gitanjali');
    await press(page, 'Start');
    await pressOutside(page, 'Share only the PAN');
    await press(page, 'Try again');
    await pressOutside(page, 'Share Aadhaar');
    // Needs the exact match, because "Enter email ID again" also contains "email ID" and the field
    // would be ambiguous.
    await page.getByRole('textbox', { name: 'Email ID', exact: true }).fill('gitanjali.two@example.com');
    await page.getByRole('textbox', { name: 'Enter email ID again' }).fill('gitanjali.two@example.com');
    await press(page, 'Save and continue');
    await startCall(page);
    await pressOutside(page, 'The call drops');
    await see(page, 'Your video call ended before the bank could check everything.');
    // Repeats the steps of startCall without its three permission prompts, because they were
    // already allowed for the first call.
    await press(page, 'Try again');
    await press(page, 'Proceed');
    await pressInSheet(page, 'Proceed');
    await press(page, 'Yes, start video Verification');
    await pressOutside(page, 'Finish the call');
    await isApproved(page);
  },
  'ios',
);

journey('an applicant completes the KYC with an Aadhaar number and an OTP', 'hari', async (page) => {
  await signInAs(page, 'hari');
  await press(page, 'Start');
  await page.getByLabel('Enter Your Aadhaar Number').fill('234567890123');
  await page.getByRole('checkbox').click();
  await press(page, 'Get OTP');
  await page.getByRole('textbox', { name: 'OTP' }).fill('123456');
  await press(page, 'Verify');
  await see(page, 'Aadhaar KYC Complete!');
  await isApproved(page);
});

journey(
  'an applicant completes the KYC with an Aadhaar file, after requesting a new captcha',
  'indu',
  async (page) => {
    await signInAs(page, 'indu');
    await press(page, 'Start');
    await page.getByLabel('Enter Your Aadhaar Number').fill('234567890123');
    await page.getByRole('checkbox').click();
    await press(page, 'Get a new captcha');
    // The captcha is filled in only after a new one was requested, so the answer belongs to the
    // second picture.
    await page.getByLabel('Enter the captcha').fill('5090');
    await press(page, 'Get OTP');
    await page.getByRole('textbox', { name: 'OTP' }).fill('123456');
    await page.getByLabel('Share code').fill('2580');
    await press(page, 'Verify');
    await isApproved(page);
  },
);

journey(
  'an applicant who refused the camera can start the video call after allowing the camera in the settings',
  'farid',
  async (page) => {
    await signInAs(page, 'farid');
    await press(page, 'Start');
    await pressOutside(page, 'Is already verified');
    await waitForRoute(page, 'DeltaDetails');
    // Set before the call asks for permissions, so that the refusals below count as blocked and
    // the way leads through the settings.
    await page.evaluate(() => {
      if (window.sandbox) window.sandbox.phone.permissionAnswer = 'blocked';
    });
    await press(page, 'Proceed');
    await pressInSheet(page, 'Proceed');
    await press(page, 'Yes, start video Verification');
    // Refuses one prompt in each round, three in total, just as startCall allows three.
    for (let permission = 0; permission < 3; permission++) await press(page, 'Don’t allow');
    await press(page, 'Settings');
    await press(page, 'Allow all permissions');
    await pressOutside(page, 'No one answers');
    await see(page, 'No agent was free to take your video call.');
    // The app may ask for a free agent only once, so neither the refusals nor the return from the
    // settings may add a request.
    assert.equal(journal('agentAvailable').length, 1);
  },
);

journey('a card holder renews the KYC from the home tab', 'ganesh', async (page) => {
  await signInAs(page, 'ganesh');
  await atHome(page);
  await page.getByRole('button', { name: /KYC Pending/ }).click();
  await pressOutside(page, 'Done');
  await atHome(page);
  // The button on the home tab must change from pending to in progress, which shows that the app
  // noticed the finished renewal.
  await page.getByRole('button', { name: /In Progress/ }).waitFor();
});
