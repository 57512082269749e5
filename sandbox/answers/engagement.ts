/*
 * Answers requests from the state in `person.rewards`: joining adds an id to `joinedCampaigns`, a
 * posted choice sets a journey's `step`, and later reads turn both into page data. The same
 * helpers shape an entry for the list and for a single campaign, which then gets a journey's page
 * or the customer's standing in a league. A journey stays at step 0 until a choice is posted.
 * After that, reading it moves it on, so a GET request can change state here.
 */
import { numberWithCommas } from '../../core/helpers/money';
import { on, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import { daysFromNow } from '../records/dates';
import type { CampaignJourney } from '../records/journey';
import { journeyChoice, journeyPage, LAST_STEP } from '../records/journeyPages';
import { type League, leagueActions, standingsOf } from '../records/league';
import { BENEFIT, benefitPages, leaguePages } from '../records/leaguePages';
import type { Person } from '../records/person';

// Simulates the backend endpoints for leagues and campaign journeys: their offers, their participants and the
// customer's progress.

const picturesOf = (headers: Headers) => (path: string) => pictureAddress(headers.get('host'), path);
/**
 * Needs only a path, because the request's `host` header is already bound. The helpers below
 * therefore don't need the headers.
 */
type PictureOf = ReturnType<typeof picturesOf>;

const hasJoined = (person: Person, id: string) => person.rewards.joinedCampaigns.includes(id);
/**
 * Splits a date at its dashes into numbers, so leading zeros are lost: '2031-04-09' would become
 * [2031, 4, 9].
 */
const dayIn = (days: number) => daysFromNow(days).split('-').map(Number);

const listedLeague = (person: Person, league: League, picture: PictureOf) => ({
  campaignUUId: league.id,
  type: 'LEAGUE',
  status: league.status,
  customerStatus: { optIn: hasJoined(person, league.id), blacklisted: league.isBarred },
  bannerURL: picture(`posters/${league.poster}`),
  startDate: dayIn(-10),
  appMetaData: {
    entryPoints: { OFFERS_SCREEN: { text: 'Join now', bannerURL: picture(`banners/${league.banner}`) } },
    screens: leaguePages(league, picture),
  },
});

/**
 * The dates all follow from `startsIn`: with 5, the journey starts in 5 days, ends in 35 and is
 * credited in 45.
 */
const listedJourney = (person: Person, { id, status, startsIn }: CampaignJourney, picture: PictureOf) => ({
  campaignUUId: id,
  type: 'JOURNEY',
  status,
  customerStatus: { optIn: hasJoined(person, id), blacklisted: false },
  bannerURL: picture('posters/shield'),
  startDate: dayIn(startsIn),
  endDate: dayIn(startsIn + 30),
  creditDate: dayIn(startsIn + 40),
  appMetaData: {
    entryPoints: {
      OFFERS_SCREEN: { text: 'Begin', bannerURL: picture('banners/shield') },
      REWARDS_SCREEN: {
        enabled: true,
        backgroundColour: '#0A1C54',
        statusActiveText: 'Insure and earn',
        statusCreatedText: 'Insure and earn: starts in',
      },
    },
    screens: {},
  },
});

on('getVisibleCampaign', 'GET', ({ person, headers, tail }) => {
  const { hasOffers, leagues, journeys } = person.rewards;
  const picture = picturesOf(headers);
  // Has to come before the split below, which would take 'visible' for a campaign id.
  if (tail === 'visible')
    return hasOffers
      ? [
          ...leagues.map((each) => listedLeague(person, each, picture)),
          ...journeys.map((each) => listedJourney(person, each, picture)),
        ]
      : [];

  const [id, part] = tail.split('/');
  const journey = journeys.find((each) => each.id === id);
  if (journey) {
    // Built before `step` is raised, so the page is made from the step at which the request found
    // the journey.
    const page = journeyPage(journey, picture);
    // After the first step, each request for the journey completes the next step, as if the customer had completed a
    // task.
    if (journey.step > 0) journey.step = Math.min(journey.step + 1, LAST_STEP);
    return { campaign: listedJourney(person, journey, picture), ...page };
  }
  const league = leagues.find((each) => each.id === id);
  if (!league) return reply(404);
  if (part === 'benefits')
    return league.benefit
      ? { [BENEFIT]: [{ status: league.benefit, metaData: { screens: benefitPages(picture) } }] }
      : {};
  // The `customerStatus` after the spread replaces the one from `listedLeague`, which has no
  // standing. Actions and medals are matched by index, so `league.medals` must keep the order of
  // `leagueActions`.
  return {
    campaign: { ...listedLeague(person, league, picture), customerStatus: standingIn(person, league) },
    campaignActions: leagueActions.map((texts, index) => ({
      metaData: { screens: { VISIBLE_SCREEN: texts } },
      customerStatus: { leaguePoints: league.medals[index] },
    })),
  };
});

const boardOf = (person: Person, league: League) =>
  standingsOf(league, {
    customerNo: person.customerNo,
    name: `${person.firstName} ${person.lastName}`,
  });

/** Returns the customer's rank and score in a league. Customers who haven't joined the league have neither. */
function standingIn(person: Person, league: League) {
  const customerStatus = { optIn: hasJoined(person, league.id), blacklisted: league.isBarred };
  if (!customerStatus.optIn) return customerStatus;
  const board = boardOf(person, league);
  // The board must contain the customer, because `board[place]` is read below. `place` is a
  // zero-based index, so it is also the rank of the entry just ahead. At index 2, the customer has
  // rank 3 and aims for rank 2. With 1,150 medals against 1,200, the message asks for 51, one more
  // than a tie.
  const place = board.findIndex(({ customerNo }) => customerNo === person.customerNo);
  const ahead = board[place - 1];
  const message = ahead
    ? `${numberWithCommas(ahead.score - board[place].score + 1)} medals to rank ${place}`
    : 'You are in the first place';
  return { ...customerStatus, leagueStanding: { score: board[place].score, rank: place + 1, message } };
}

on('leaderBoard', 'GET', ({ person, tail }) => {
  const league = person.rewards.leagues.find(({ id }) => id === tail);
  return league ? boardOf(person, league) : reply(404);
});

function join(person: Person, id: string | null) {
  const { leagues, journeys, joinedCampaigns } = person.rewards;
  if (!id || ![...leagues, ...journeys].some((each) => each.id === id)) return reply(404);
  // Joining twice succeeds but stores the id once.
  if (!joinedCampaigns.includes(id)) joinedCampaigns.push(id);
  return {};
}

on('getVynEngageCampaignOptIn', 'POST', ({ person, query }) => join(person, query.get('campaign')));

interface Selected {
  choiceUuid: string;
  selectionUUIds: string[];
}
on<Selected>('getCampaignResult', 'POST', ({ person, tail, query, body }) => {
  if (tail === 'campaign/opt-in') return join(person, query.get('campaign'));
  const journey = person.rewards.journeys.find(({ id }) => body.choiceUuid === `choice-${id}`);
  if (tail !== 'choices/select' || !journey) return reply(404);
  // A choice is final: a second one gets 409. Leaving step 0 is also what lets later reads advance
  // the journey.
  if (journey.step > 0) return reply(409);
  journey.step = 1;
  return {};
});
on('getCampaignResult', 'GET', ({ person, tail, query, headers }) => {
  const journey = person.rewards.journeys.find(({ id }) => id === query.get('location'));
  return tail === 'choices' && journey ? [journeyChoice(journey, picturesOf(headers))] : reply(404);
});
