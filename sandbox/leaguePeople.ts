/*
 * Builds the test customers for leagues, campaign journeys and the 5X bonus. A few sample
 * spendings are defined once and combined into the current and previous month of each player.
 * `players` lists what is special about each customer, and the export at the end merges this into
 * a card holder, completing the rewards with `rewards`. The position in the list decides the
 * number that is passed to `cardHolder` and that ends up in the PAN.
 */
import { cardHolder } from './records/cardHolder';
import { type CategorySpend, spentOn } from './records/fiveX';
import { journey } from './records/journey';
import { league } from './records/league';
import { type Person, person } from './records/person';
import { type Rewards, rewards } from './records/rewards';
import { under } from './under';

/**
 * The four picked fields are spread unchanged into the `person`, so their types have to stay those
 * of `Person`.
 */
interface Player extends Pick<Person, 'name' | 'about' | 'firstName' | 'lastName'> {
  rewards: Partial<Rewards>;
}

/**
 * These samples are created once, when the module loads, and the same objects go to several
 * players. `shopping` is even last month's spending in each result of `fiveX`. Treat them as
 * read-only, and check all players who use a sample before changing its amount.
 */
const shopping = spentOn('Shopping', 7350);
const food = spentOn('Food & Dining', 5210.5);
const watches = spentOn('Jewellery & Watches', 123456.75, 2500);
/**
 * Xavier's description depends on this amount: he has spent in three categories this month, Travel
 * being the third, and is still said to need one more.
 */
const travel = spentOn('Travel', 2400);
/**
 * A category that is listed although nothing was spent in it.
 */
const untouched = spentOn('Groceries', 0);

/**
 * Sample data for the 5X bonus. `fiveX` is for the page that shows how much the customer has spent in each category.
 * `ranges` is for the page that shows how much is still missing for the bonus.
 */
const fiveX = (...current: CategorySpend[]) => ({ hasRanges: false, current, previous: [shopping] });
/**
 * Takes two arrays instead of rest parameters, because here last month differs between players:
 * yuvraj has four categories this month, but only Shopping and Travel in the previous one.
 */
const ranges = (current: CategorySpend[], previous: CategorySpend[]) => ({
  hasRanges: true,
  current,
  previous,
});

/** Test customers with a card: one for each state of a league, a campaign journey and the 5X bonus. */
const players = (): Player[] => [
  {
    name: 'uday',
    about: 'card holder who can join a league; no points yet this month',
    firstName: 'Uday',
    lastName: 'Shetty',
    rewards: { leagues: [league({ medals: [0, 0, 0] })], joinedCampaigns: [], fiveX: fiveX() },
  },
  {
    name: 'ujwala',
    about: 'card holder who was removed from her league; points in one category',
    firstName: 'Ujwala',
    lastName: 'Kamat',
    rewards: { leagues: [league({ isBarred: true })], fiveX: fiveX(shopping) },
  },
  {
    name: 'ekta',
    about: 'card holder whose league has ended; points in two categories',
    firstName: 'Ekta',
    lastName: 'Bansal',
    rewards: { leagues: [league({ status: 'FROZEN' })], fiveX: fiveX(watches, food) },
  },
  {
    name: 'winston',
    about: 'card holder who has won a prize in a league; 5X unlocked',
    firstName: 'Winston',
    lastName: 'Fernandes',
    rewards: {
      leagues: [league({ status: 'SETTLED', benefit: 'ASSIGNED' })],
      fiveX: fiveX(watches, shopping, food, travel),
      hasPass: true,
    },
  },
  {
    name: 'lajwanti',
    about: 'card holder with a long name, who leads a league of two players',
    firstName: 'Lajwantikumari',
    lastName: 'Venkatanarasimharajuvaripeta',
    rewards: {
      leagues: [
        league({
          benefit: 'ASSIGNED',
          medals: [1234567, 7654321, 0],
          rivals: [{ name: 'Thiruvenkatanathapuram Krishnaswami', score: 9999999 }],
        }),
      ],
      fiveX: fiveX(spentOn('Bills and Utilities', 987654321), spentOn('Taxi/Rick/Metro', 123456789), food),
    },
  },
  {
    name: 'xavier',
    about: 'card holder without prizes; got 5X points last month, and needs one more category this month',
    firstName: 'Xavier',
    lastName: "D'Souza",
    rewards: {
      leagues: [league({ status: 'SETTLED' })],
      fiveX: ranges([shopping, food, travel, untouched], [shopping, food, watches]),
    },
  },
  {
    name: 'yuvraj',
    about: 'card holder whose campaign journey starts soon; gets 5X points this month, but didn’t last month',
    firstName: 'Yuvraj',
    lastName: 'Tiwari',
    rewards: {
      leagues: [],
      journeys: [journey({ status: 'PUBLISHED', startsIn: 2 })],
      fiveX: ranges([watches, shopping, food, travel], [shopping, travel]),
    },
  },
  {
    name: 'zarina',
    about: 'card holder who can start a campaign journey; no 5X points in both months',
    firstName: 'Zarina',
    lastName: 'Contractor',
    rewards: { leagues: [], journeys: [journey()], fiveX: ranges([travel, untouched], [travel]) },
  },
];

/**
 * `rewards` is renamed to `theirs`, because the imported function of that name is called in the
 * same body. `cardHolder` is spread first, so that the names, email, PAN and rewards after it
 * replace its values. Xavier, at index 5, is built from `cardHolder(765)` and gets the PAN
 * ABCPX7605C. Moving a player in the list changes these numbers.
 */
export const leaguePeople = under('Campaigns and 5X', () =>
  players().map(({ rewards: theirs, ...names }, index) =>
    person({
      ...cardHolder(760 + index),
      ...names,
      email: `${names.name}@example.com`,
      pan: `ABCPX${7600 + index}C`,
      rewards: rewards(theirs),
    }),
  ),
);
