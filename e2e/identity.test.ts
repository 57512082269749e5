import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { pressOutside, startCall } from './identity';
import { atHome, journey, press, pressInSheet, see, standsOn } from './phone';

const signInAs = (page: Page, person: string) =>
  page.evaluate((name) => window.sandbox?.signIn(name), person);
const isApproved = (page: Page) => standsOn(page, 'PersonalizedCardScreenOne');

journey(
  'DigiLocker, another e-mail address, and a call that drops before the second one succeeds',
  'gitanjali',
  async (page) => {
    await signInAs(page, 'gitanjali');
    await press(page, 'Start');
    await pressOutside(page, 'Share only the PAN');
    await press(page, 'Try again');
    await pressOutside(page, 'Share Aadhaar');
    await page.getByRole('textbox', { name: 'Email ID' }).fill('gitanjali.two@example.com');
    await page.getByRole('textbox', { name: 'Enter it again' }).fill('gitanjali.two@example.com');
    await press(page, 'Save and continue');
    await startCall(page);
    await pressOutside(page, 'The call drops');
    await see(page, 'The call ended before the bank could check everything.');
    await press(page, 'Try again');
    await press(page, 'Proceed');
    await pressInSheet(page, 'Proceed');
    await press(page, 'Yes, start video Verification');
    await pressOutside(page, 'All is well');
    await isApproved(page);
  },
  'ios',
);

journey('Aadhaar by a code', 'hari', async (page) => {
  await signInAs(page, 'hari');
  await press(page, 'Start');
  await page.getByLabel('Enter Your Aadhaar Number').fill('234567890123');
  await page.getByRole('checkbox').click();
  await press(page, 'Get OTP');
  await page.getByRole('textbox', { name: 'OTP' }).fill('123456');
  await press(page, 'Verify');
  await see(page, 'Aadhar KYC Complete!');
  await isApproved(page);
});

journey('Aadhaar offline, with a second captcha', 'indu', async (page) => {
  await signInAs(page, 'indu');
  await press(page, 'Start');
  await page.getByLabel('Enter Your Aadhaar Number').fill('234567890123');
  await page.getByRole('checkbox').click();
  await press(page, 'Get a new captcha');
  await page.getByLabel('Enter the captcha').fill('5090');
  await press(page, 'Get OTP');
  await page.getByRole('textbox', { name: 'OTP' }).fill('123456');
  await page.getByLabel('Share code').fill('2580');
  await press(page, 'Verify');
  await isApproved(page);
});

journey('who refuses the camera is connected once the settings allow it', 'farid', async (page) => {
  await signInAs(page, 'farid');
  await press(page, 'Start');
  await pressOutside(page, 'Is already verified');
  await standsOn(page, 'DeltaDetails');
  await page.evaluate(() => {
    if (window.sandbox) window.sandbox.phone.permissionAnswer = 'blocked';
  });
  await press(page, 'Proceed');
  await pressInSheet(page, 'Proceed');
  await press(page, 'Yes, start video Verification');
  for (let permission = 0; permission < 3; permission++) await press(page, 'Don’t allow');
  await press(page, 'Settings');
  await press(page, 'Allow all permissions');
  await pressOutside(page, 'No one answers');
  await see(page, 'No agent was available.');
  assert.equal(journal('agentAvailable').length, 1);
});

journey('a card holder renews the KYC from the home', 'ganesh', async (page) => {
  await signInAs(page, 'ganesh');
  await atHome(page);
  await page.getByRole('button', { name: /KYC Pending/ }).click();
  await pressOutside(page, 'Done');
  await atHome(page);
  await page.getByRole('button', { name: /In Progress/ }).waitFor();
});
