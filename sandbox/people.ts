/*
 * Builds the test customers that the sandbox starts with and returns them in a map by name. The
 * people defined here come first and the groups from the neighbouring modules follow, all created
 * by functions, so that a new call of `createPeople` runs those functions again. A second pass
 * then joins relatives: where an activated family member of one person is also a test customer,
 * the two share an account. That pass changes the person objects in place, so it has to run after
 * the whole list exists.
 */
import { applicants } from './applicants';
import { billPeople } from './billPeople';
import { ashasCampaigns, campaignPeople } from './campaignPeople';
import { cardPeople } from './cardPeople';
import { cardToBePeople } from './cardToBePeople';
import { depositPeople } from './depositPeople';
import { ashasEmis, emiPeople } from './emiPeople';
import { ashasFamily, ashasPurchases, ashasSuggestions, familyPeople } from './familyPeople';
import { fixedDepositPeople } from './fixedDepositPeople';
import { issuancePeople } from './issuancePeople';
import { kycPeople } from './kycPeople';
import { leaguePeople } from './leaguePeople';
import { peopleWhoApply } from './newApplicants';
import { payPeople } from './payPeople';
import { applicant, bankOffer } from './records/applicant';
import { application } from './records/application';
import { bill, billNews } from './records/bill';
import { card } from './records/card';
import { cardHolder } from './records/cardHolder';
import { daysFromNow, monthsAfter } from './records/dates';
import { deal } from './records/deal';
import { FIVE_X, fiveXOf } from './records/fiveX';
import { inboxMessage } from './records/inboxMessage';
import { kyc } from './records/kyc';
import { addPastSpendsToHolder } from './records/ledger';
import { type Person, person } from './records/person';
import { coupon, winsOf } from './records/prizeCampaign';
import { type Rewards, rewards, usedPoints } from './records/rewards';
import { shareAccount } from './records/sharedAccount';
import { repaymentPeople } from './repaymentPeople';
import { signInPeople } from './signInPeople';
import { ashasMandates, subscriptionPeople } from './subscriptionPeople';
import { supportPeople } from './supportPeople';
import { transactionPeople } from './transactionPeople';
import { under } from './under';
import { ashasUpi, upiPeople } from './upiPeople';
import { visitPeople } from './visitPeople';

/**
 * The messages stand with the newest first, and the first two are passed as unread. In the first
 * message the fields from `billNews` are spread before the others, so the time, buttons and links
 * given here win over fields of the same name from the bill.
 */
const ashasInbox = () => [
  inboxMessage({
    ...billNews(bill()),
    time: '2h ago',
    read: false,
    ctaText1: 'Pay now',
    ctaLink1: 'ConfirmAmount',
    cta1RedirectType: 'SCREEN',
    ctaText2: 'See bill',
    ctaLink2: 'QuorvelStatement',
  }),
  inboxMessage({
    title: 'A payment abroad was declined',
    body: 'Kyoto Gardens asked for JPY 98,000. That is above your limit for online payments abroad.',
    time: '5h ago',
    read: false,
    ctaText1: 'Review',
    ctaLink1: 'InternationalTransDeclined',
    paramMap: {
      declineReason: 'INTER_LIMIT_EXCEEDED',
      currency: 'JPY',
      merchant: 'Kyoto Gardens',
      amount: '98000',
      cardNetwork: 'VISA',
    },
  }),
  inboxMessage({
    title: 'Points added',
    body: '26 points for your purchase at Sahyadri Books.',
    time: '2d ago',
    ctaText1: 'Spent so far',
    ctaLink1: 'LifeTimeBurn',
    ctaText2: 'Highlights',
    ctaLink2: 'RewardHighlights',
  }),
  inboxMessage({
    title: 'Campaigns for you',
    body: 'A treasure hunt has begun.',
    time: '5d ago',
    ctaText1: 'See all',
    ctaLink1: 'ExclusivesScreen',
    cta1RedirectType: 'SCREEN',
    ctaText2: 'Open a chest',
    ctaLink2: 'StampHistory',
  }),
];

/**
 * Gives both kinds of bonus in Asha's history the same shape, always with the status "credited".
 * The 5X bonuses pass an empty description, the welcome bonus a real one.
 */
const bonus = (bonusType: string, description: string, date: string, rewardPoints: number) => ({
  bonusType,
  description,
  date,
  rewardPoints,
  status: 'credited',
});

/** Returns the 5X bonuses for Asha's purchases, latest first. Each month's bonus is credited in the next month. */
function ashasFiveX() {
  // This person exists only for the calculation and never gets into the map of people. The real
  // Asha takes her transactions from the same `ashasPurchases`, so her bonuses and her purchases
  // tell the same story.
  const asha = person({ transactions: ashasPurchases() });
  // Counts the months back from today to the date of the credit. In June the entries are credited
  // in June, May and April, for purchases of May, April and March. Counting upwards gives the
  // order with the latest first, and the filter at the end drops months that earned nothing.
  return [0, 1, 2]
    .map((months) => {
      const date = monthsAfter(daysFromNow(0), -months);
      // The bonus belongs to the month before its credit, hence the further step of one month
      // back. For `months` = 1, the credit is dated one month ago and `fiveXOf` gets a date two
      // months ago.
      const { totalBonusUnlocked } = fiveXOf(asha, new Date(monthsAfter(date, -1)));
      return bonus(FIVE_X, '', date, totalBonusUnlocked);
    })
    .filter(({ rewardPoints }) => rewardPoints > 0);
}

/**
 * Returns Asha's rewards. Her points history adds up to about the 4,200 points that she has. The coupon isn't in
 * `ashasCampaigns`, because the test customer Vidya has the same campaigns.
 */
function ashasRewards(): Rewards {
  const campaigns = ashasCampaigns();
  // `find` returns the campaign object itself and not a copy, so the coupon pushed to its wins
  // below also shows up in `campaigns`, which `rewards` receives afterwards.
  const stamps = campaigns.find(({ uid }) => uid === 'ST1');
  const couponLink = 'https://music.example.com/quorvel';
  const opened = coupon({ stampName: '₹ 300 off at Raga Music', couponCode: 'RAGA300', couponLink });
  // If no campaign has the uid "ST1", the optional chaining skips the push without an error, and
  // Asha simply has no opened coupon. Keep the uid in step with `ashasCampaigns`.
  stamps?.wins.push(...winsOf('ST1-opened', [['CREDITED', opened]]));
  // The bonuses stay in order, latest first, because the oldest 5X credit is two months old, at
  // most 62 days, while the welcome bonus is 100 days old. A change to either date or to the
  // number of months can break this order.
  const all = rewards({
    members: [{ firstName: 'Ravi', realId: 'ch-ravi', rewardPointsBalance: 900 }],
    used: [usedPoints()],
    bonuses: [...ashasFiveX(), bonus('Welcome Bonus', 'For your first purchase', daysFromNow(-100), 1000)],
    referrals: [
      {
        activityType: 'REFERRAL_QUORVEL_ACTIVATION',
        points: 1000,
        referredUserName: 'Meera',
        date: daysFromNow(-20),
      },
    ],
    campaigns,
    hasPass: true,
  });
  // A deal that ran out 25 days ago. `expiry` is a number of milliseconds, so the date text is
  // parsed.
  const past = {
    offerUuid: 'td-0',
    merchantName: 'Kaveri Electronics',
    expiry: Date.parse(daysFromNow(-25)),
  };
  // Pushing to the finished rewards keeps the deals that `rewards` itself has set up; this one
  // comes after them.
  all.deals.push(deal({ ...past, state: 'COMPLETED', isResultShown: true }));
  return all;
}

/** Test customers for developers who try the app for the first time. */
const firstPeople = under('', () => [
  person({
    ...cardHolder(1),
    name: 'asha',
    about: 'card holder who can use every feature; logs in with the PIN',
    cards: [
      card({ cardToken: 'ct-v' }),
      card({
        cardToken: 'ct-r',
        network: 'RUPAY',
        number: '6521111111119876',
        cvv: '456',
        cardLevelType: 'FLOATER',
      }),
    ],
    inbox: ashasInbox(),
    rewards: ashasRewards(),
    transactions: ashasPurchases(),
    family: ashasFamily(),
    suggestedFamily: ashasSuggestions(),
    emis: ashasEmis(),
    mayPayInParts: true,
    mandates: ashasMandates(),
    upi: ashasUpi(),
    isSwitchLive: true,
  }),
  person({
    ...cardHolder(2),
    name: 'vikram',
    about: 'card holder who logs in with biometrics',
    firstName: 'Vikram',
    lastName: 'Menon',
    email: 'vikram.menon@example.com',
    pan: 'ABCPM2345F',
    phone: 'BIOMETRICS',
  }),
  applicant({
    name: 'kavya',
    about: 'new applicant on a new phone',
    firstName: 'Kavya',
    lastName: 'Iyer',
    mobile: '9876500003',
    email: 'kavya.iyer@example.com',
    pan: 'ABCPI3456G',
    customerNo: 'c-102',
    cardHolderToken: 'ch-3',
    application: application({
      hasApplied: false,
      bureauProof: 'CODE',
      waits: 1,
      choice: [bankOffer('SIB', 110000), bankOffer('FED', 150000), bankOffer('IDIB', 80000)],
      kyc: kyc(),
    }),
  }),
  applicant({
    name: 'rohan',
    about: 'customer of the partner app for credit scores, with a card offer',
    firstName: 'Rohan',
    lastName: 'Deshpande',
    mobile: '9876500004',
    email: 'rohan.deshpande@example.com',
    pan: 'ABCPD4567H',
    customerNo: 'c-103',
    cardHolderToken: 'ch-4',
    flags: { existing: false, eligible: true, scoreUser: true, family: false },
    application: application(),
  }),
]);

/** All test customers. Their app PIN is 2580. */
const everybody = (): Person[] => [
  ...firstPeople(),
  ...signInPeople(),
  ...cardPeople(),
  ...applicants(),
  ...peopleWhoApply(),
  ...billPeople(),
  ...campaignPeople(),
  ...leaguePeople(),
  ...cardToBePeople(),
  ...depositPeople(),
  ...fixedDepositPeople(),
  ...emiPeople(),
  ...familyPeople(),
  ...issuancePeople(),
  ...kycPeople(),
  ...repaymentPeople(),
  ...subscriptionPeople(),
  ...supportPeople(),
  ...transactionPeople(),
  ...upiPeople(),
  ...visitPeople(),
  ...payPeople(),
];

/**
 * Returns the people by name, in the order of `everybody`, since a `Map` keeps the order of
 * insertion. Throws if a name occurs twice, so a clash between two groups stops the sandbox at the
 * start.
 */
export function createPeople(): Map<string, Person> {
  const people = new Map<string, Person>();
  for (const each of everybody()) {
    // Without this check, `set` would silently replace the earlier person, and one test customer
    // would be missing.
    if (people.has(each.name)) throw new Error(`Two people of the sandbox are named ${each.name}`);
    people.set(each.name, each);
  }
  // Relatives are looked up among all people and not only the earlier ones, because a member's own
  // entry may come from a group that is listed after the holder's.
  const everyone = [...people.values()];
  for (const holder of everyone)
    for (const member of holder.family) {
      // A family member and a person are the same customer if the member's `realId` equals the
      // person's `cardHolderToken`. Names play no part in this.
      const relative = everyone.find(({ cardHolderToken }) => cardHolderToken === member.realId);
      // Members who are no test customers themselves stay plain entries in the holder's family.
      // The same goes for members with a status other than "ACTIVATED": they share no account,
      // even if a person with their token exists.
      if (!relative || member.status !== 'ACTIVATED') continue;
      // The account is shared before past spends are added. The second call gets only the relative
      // and no holder, so the two must be joined by then.
      shareAccount(relative, { holder, member });
      addPastSpendsToHolder(relative);
    }
  return people;
}
