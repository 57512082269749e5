import { on, onOpen, reply } from '../handlers';
import { pictureAddress, pictureNamed } from '../pictures';
import { POINTS_FAIR } from '../records/campaign';
import { book } from '../records/ledger';
import type { Person } from '../records/person';
import { type Prize, type PrizeCampaign, prizeCampaign, type Win } from '../records/prizeCampaign';

// Simulates the backend endpoints for campaigns in which customers win prizes with stamps, chests or spins.

const campaignsOf = ({ rewards }: Person) => (rewards.hasOffers ? rewards.campaigns : []);
/** Campaign that all customers take part in, in addition to their own campaigns. No one has won anything in it yet. */
const pointsFair = prizeCampaign({ uid: POINTS_FAIR, name: 'Points fair' });
const isUnopened = ({ status }: Win) => status === 'HIDDEN' || status === 'UNDECLARED';

/** Names of the slot machine's nine pictures, which are part of the app. */
const slots = [
  'vynIcon',
  'points',
  'apple',
  'bell',
  'cherry',
  'dimond',
  'horseShoe',
  'lemon',
  'watermelon',
] as const;

function campaignRecord(campaign: PrizeCampaign, person: Person, host: string | null) {
  const { uid, name, kind, startAt, endAt, details, creditOn, poster, appData, wins } = campaign;
  const tiles = appData.offerDetails as { imageUrl?: string }[] | undefined;
  return {
    campaign: {
      uid,
      name,
      active: true,
      winningType: kind === 'JACKPOT' ? 'JACKPOT' : 'FIXED',
      startAt,
      endAt,
      randomImageIndex: 0,
      creditOn,
      ...details,
      additionalData: {
        creditOn,
        appAdditionalData: {
          bannerUrl: pictureAddress(host, `posters/${poster}`),
          ...appData,
          ...(appData.entryCost && { entryCostPaid: person.rewards.joinedCampaigns.includes(uid) }),
          ...(kind === 'CHESTS' && { logoUrl: pictureAddress(host, 'stamps/lock-gold') }),
          ...(kind === 'JACKPOT' && {
            jackpotSlotImages: slots.map(
              (slot) => `http://${host ?? 'localhost:8081'}/sandbox/slots/${slot}.png`,
            ),
          }),
          ...(tiles && {
            offerDetails: tiles.map((tile) =>
              tile.imageUrl ? { ...tile, imageUrl: pictureAddress(host, tile.imageUrl) } : tile,
            ),
          }),
        },
      },
    },
    wonRewards: wins.length > 0 ? pointsIn(wins) : null,
    statusWiseCount: Object.fromEntries(wins.map(({ status }) => [status, 1])),
  };
}

const pointsIn = (wins: readonly Win[]) =>
  wins
    .filter((win) => !isUnopened(win) && win.status !== 'REVERSED' && win.status !== 'EXPIRED')
    .reduce((sum, { prize }) => sum + (prize.rewards ?? 0), 0);

/** Returns either the campaigns with chests or all other campaigns, because the app lists them separately. */
export const prizeCampaignsFor = (person: Person, host: string | null, areChests: boolean) =>
  campaignsOf(person)
    .filter(({ kind }) => (kind === 'CHESTS') === areChests)
    .map((campaign) => campaignRecord(campaign, person, host));

const contentOf = (prize: Prize, { uid, name, creditOn }: PrizeCampaign, host: string | null) => {
  const { rewards, picture, ...told } = prize;
  const imageUrl = pictureAddress(host, picture);
  return {
    ...told,
    imageUrl,
    imageUrlPng: imageUrl,
    shareText: `I won ${prize.stampName} with Quorvel!`,
    creditOn,
    campaignUid: uid,
    campaignName: name,
  };
};

/**
 * Returns a won prize in the backend's format. Until the customer opens the prize, the response doesn't say what the
 * customer has won.
 */
const listedWin = (win: Win, campaign: PrizeCampaign, host: string | null) => {
  const { token, status, wonOn, prize } = win;
  const common = { token, tokenId: `id-${token}`, status, wonOn };
  const { uid: campaignUid, name: campaignName, creditOn } = campaign;
  if (isUnopened(win))
    return {
      ...common,
      rewards: 0,
      additionalData: { prizeType: 'REWARDS', campaignUid, campaignName, creditOn },
    };
  return { ...common, rewards: prize.rewards, additionalData: contentOf(prize, campaign, host) };
};

/**
 * Statuses of won prizes, by priority. The status of a campaign is the first status in this list that at least one of
 * its prizes has.
 */
const states = [
  'HIDDEN',
  'UNDECLARED',
  'READY_FOR_CUMULATIVE_CREDIT',
  'PENDING',
  'CREDITED',
  'REVERSED',
  'EXPIRED',
];

on('revTrans', 'GET', ({ person, tail, headers }) => {
  const uid = tail.replace(/\/winner$/, '');
  const campaign = [...campaignsOf(person), pointsFair].find((each) => each.uid === uid);
  if (!campaign) return reply(404);
  const { wins, totalPurchaseAmount } = campaign;
  return {
    status: states.find((state) => wins.some(({ status }) => status === state)) ?? 'NO_WINS',
    winnings: wins.map((win) => listedWin(win, campaign, headers.get('host'))),
    wonRewards: pointsIn(wins),
    totalPurchaseAmount,
  };
});

on<{ token?: string; campaignUid?: string }>('stampUnlock', 'POST', ({ person, body, headers }) => {
  const campaigns = campaignsOf(person);
  const campaign = campaigns.find(({ uid, wins }) =>
    body.token ? wins.some(({ token }) => token === body.token) : uid === body.campaignUid,
  );
  if (!campaign) return reply(404);
  const won = body.token ? campaign.wins.find(({ token }) => token === body.token) : buy(person, campaign);
  if (!won) return reply(417);
  if (!isUnopened(won)) return reply(409);
  const isCreditedLater = campaign.details.creditType === 'FIXED_DATE';
  won.status = isCreditedLater ? 'PENDING' : 'CREDITED';
  const { prizeType, rewards } = won.prize;
  if (rewards && !isCreditedLater) book(person, { merchant: campaign.name, amount: 0, bonusPoints: rewards });
  return {
    response: { prizeType, rewards, additionalData: contentOf(won.prize, campaign, headers.get('host')) },
  };
});

/**
 * Buys a stamp, a chest or a spin. Returns undefined if none is left, or if the customer doesn't have enough points.
 */
function buy(person: Person, { uid, name, appData, wins, prizes }: PrizeCampaign): Win | undefined {
  const { perWinCost = 0, maximumWins = 0 } = appData;
  if (wins.length >= maximumWins || person.rewardPoints < perWinCost) return undefined;
  const [prize, ...rest] = prizes;
  if (!prize) return undefined;
  prizes.splice(0, prizes.length, ...rest, prize);
  if (perWinCost > 0) book(person, { merchant: name, amount: 0, pointsSpent: perWinCost });
  const won = {
    token: `${uid}-${wins.length + 1}`,
    status: 'HIDDEN',
    wonOn: new Date().toISOString(),
    prize,
  };
  wins.push(won);
  return won;
}

const PAGE = 20;

on('stampHistoryTwo', 'GET', ({ person, query, headers }) => {
  const isPoints = query.get('prizeType') === 'REWARDS';
  const all = campaignsOf(person)
    .flatMap((campaign) => campaign.wins.map((win) => ({ win, campaign })))
    // Unopened prizes are always in the list of points. In the list of another prize type, they would reveal their
    // content.
    .filter(({ win }) => (isUnopened(win) || win.prize.prizeType === 'REWARDS') === isPoints)
    .sort((a, b) => b.win.wonOn.localeCompare(a.win.wonOn));
  const from = Number(query.get('offset')) * PAGE;
  const wins = all
    .slice(from, from + PAGE)
    .map(({ win, campaign }) => listedWin(win, campaign, headers.get('host')));
  return { ...(wins.length > 0 && { wins }), total: all.length };
});

const winners = (host: string | null) =>
  [
    {
      name: 'Meera',
      prizeType: 'REWARDS',
      wonRewards: 1000,
      stampName: 'Points',
      picture: 'stamps/star-gold',
    },
    { name: 'Rohan', prizeType: 'PHYSICAL_GOODS', stampName: 'Travel mug', picture: 'stamps/redeem-green' },
    { name: 'Lakshmi', prizeType: 'COUPON', stampName: '₹ 250 off', picture: 'stamps/receipt-blue' },
  ].map(({ stampName, picture, ...winner }) => ({
    ...winner,
    additionalData: { stampName, imageUrl: pictureAddress(host, picture) },
  }));

/**
 * Returns the purchase that has won the prize on each day of the festival. For the current day, only the date is
 * returned.
 */
const bigWinners = ({ startAt, endAt }: PrizeCampaign) => {
  const places: readonly [string, string, number][] = [
    ['Kaveri Electronics', 'Bengaluru', 54321],
    ['Sahyadri Mountain Lodges and Camps', 'Mahabaleshwar', 128999.5],
    ['Annapurna Stores', 'Pune', 999],
  ];
  const until = Math.min(Date.now(), Date.parse(endAt));
  const days = Math.max(0, Math.ceil((until - Date.parse(startAt)) / 86_400_000));
  return Array.from({ length: days }, (_, index) => {
    const [merchantName, location, transactionAmount] = places[index % places.length];
    const campaignDate = new Date(Date.parse(startAt) + index * 86_400_000).toISOString().slice(0, 10);
    const isOpen = index === days - 1 && until < Date.parse(endAt);
    return isOpen
      ? { campaignDate }
      : { campaignDate, merchantName, location, transactionAmount, wonRewards: 50000 };
  });
};

on('highestSpenders', 'GET', ({ person, tail, headers }) => {
  const campaign = campaignsOf(person).find(({ uid }) => uid === tail);
  if (!campaign) return reply(404);
  return { leaderboard: campaign.kind === 'JACKPOT' ? winners(headers.get('host')) : bigWinners(campaign) };
});

const pictures = {
  quorvelExclusiveRewardStampReversed: 'stamps/history-red',
  quorvelExclusiveRewardStampUnclaimed: 'stamps/schedule-grey',
  quorvelExclusiveRewardStampHidden: 'stamps/lock-blue',
  quorvelExclusiveRewardStampCouldNotLoad: 'stamps/photo-library-grey',
  quorvelExclusiveRewardStampSpend: 'stamps/credit-card-grey',
  defaultLogoImage: 'stamps/store-blue',
  jackpotBanner: 'banners/jackpot',
} as const;
for (const [key, picture] of Object.entries(pictures))
  onOpen(key as keyof typeof pictures, 'GET', () => {
    const headers = { 'Content-Type': 'image/svg+xml' };
    return new Response(pictureNamed(picture), { headers });
  });
