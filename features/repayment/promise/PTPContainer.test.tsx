/*
 * Renders the promise-to-pay card against the sandbox and checks two things: that opening it
 * refetches the promises, and that a chosen date survives midnight. The bill day is set 20 days
 * ahead in both tests, because the card renders nothing without days left.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { dayFromToday, dayInIndia, formatDate, momentInIndia } from '../../../core/helpers/dates';
import { setServerTime } from '../../../core/helpers/serverTime';
import { daysFromNow } from '../../../sandbox/records/dates';
import { requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { PTPContainer } from './PTPContainer';
import { promisesToPay } from './ptp';

/** Sets the backend's clock to a time today in India. */
const setClock = (hours: number, minutes: number) =>
  setServerTime(momentInIndia(today, hours, minutes).toUTCString(), Date.now());
/**
 * Read once when the module loads, so that both clock settings in a test count from the same day.
 */
const today = dayInIndia();

function openPromise() {
  const bill = dayFromToday(20);
  const nextBillDay = {
    year: bill.getFullYear(),
    monthValue: bill.getMonth() + 1,
    dayOfMonth: bill.getDate(),
  };
  renderScreen(() => <PTPContainer nextBillDay={nextBillDay} />);
}

test('a promise to pay that was broken since the login appears when the page opens again', async () => {
  const kunal = await signInAs('kunal');
  await promisesToPay.fetch();
  // Added after the fetch, so the cached promises lack it, and the date can appear only if the
  // card refetches.
  kunal.brokenPromises = [daysFromNow(-1)];
  openPromise();
  await screen.findByText(new RegExp(formatDate(dayFromToday(-1), 'DD MMM,YYYY')));
});

test.each([1, 2])(
  'if a customer promises to pay the bill in %i day(s), the promised date doesn’t change at midnight',
  async (ahead) => {
    await signInAs('kunal');
    setClock(23, 58);
    const day = dayFromToday(ahead);
    openPromise();
    fireEvent.press(await screen.findByText(formatDate(day, 'DD\nMMM')));
    // Counted from the same `today`, 24:02 is two minutes past midnight. With `ahead` = 1,
    // "tomorrow" now means another date than the one pressed.
    setClock(24, 2);
    fireEvent.press(screen.getByText('I’ll pay by this date'));
    await waitFor(() => expect(requests('postRepaymentPTP')).toHaveLength(1));
    expect(requests('postRepaymentPTP')[0].body).toMatchObject({
      selectedDate: formatDate(day, 'YYYY-MM-DD'),
    });
  },
);
