/*
 * Builds the pages of a league and of its prize from the elements in `league.ts`. `leaguePages`
 * returns the pages for all situations at once, whatever the league's status is, so the choice of
 * a page is left to the code that receives them. The texts are fixed except for the league's name.
 * Small helpers create the elements that several pages share, and `campaignPage` fills in the
 * parts that a page leaves out.
 */
import { campaignPage, element, type League } from './league';

type PictureOf = (path: string) => string;

/**
 * ID in each benefit banner. It is the same for all leagues, so it identifies a prize but not the
 * league that it belongs to.
 */
export const BENEFIT = 'bn-1';

/**
 * Created once when the module loads, which is possible because it needs no picture. The
 * information page and the dashboard contain this same object, so a change to it at run time would
 * appear in both.
 */
const terms = element('TERMS_CONDITION_DRAWER', {
  text: 'By taking part you accept the',
  texts: [
    'Every purchase above ₹ 100 counts. If a purchase is refunded, you lose its medals.',
    'The league ends on the last day of the month.',
    'Employees of the company can’t win prizes.',
  ],
});

/**
 * `redirectValue` must be the name of a screen, such as "LeaderBoard", because `redirectType` is
 * fixed to "SCREEN".
 */
const button = (text: string, redirectValue: string) =>
  element('ENGAGE_BUTTON', {
    text,
    redirectType: 'SCREEN',
    redirectValue,
    backgroundColourHexCode: '#1F4BFF',
  });

/**
 * A function and not a constant like `terms`, because the image is only known once the caller
 * passes `picture`. `benefitStatus` takes the values of `benefit` in `League`.
 */
const benefitBanner = (picture: PictureOf, benefitStatus: string) =>
  element('BENEFIT_BANNER', { benefitUUId: BENEFIT, benefitStatus, bannerURLs: [picture('banners/prize')] });

/** Returns the content of a league's pages in the backend's format. */
export function leaguePages({ name }: League, picture: PictureOf) {
  // Shared by the dashboard and the list of medals, so that both use the same icon and word.
  // `element` copies these fields next to `type`.
  const medal = { leaguePointsIconURL: picture('icons/star-gold'), leaguePointsText: 'Medals' };
  // Parts that a page omits become empty lists: the leaderboard has no footer, so its
  // `footer.components` is []. Elements such as "LEADER_BOARD_RANKINGS" contain only their type,
  // so the participants and scores aren't part of this result.
  return {
    INFORMATION_SCREEN: campaignPage({
      header: [element('HEADING', { text: `Welcome to the ${name}` })],
      body: [
        element('PRIMARY_BANNER', { bannerURLs: [picture('banners/league')] }),
        element('ICON_TEXT'),
        element('SPACE_PADDING', { height: 8 }),
        element('ONLY_TEXT', {
          text: 'Collect medals with your card. The person with the most medals wins.',
        }),
        element('SPACE_PADDING', { height: 16 }),
        button('See my league', 'CampaignDashboard'),
      ],
      footer: [terms],
    }),
    DASHBOARD_SCREEN: campaignPage({
      header: [element('HEADING', { text: name })],
      body: [
        element('AVATAR_NAME_RANK_MEDALS', {
          ...medal,
          iconURLs: [picture('icons/person-blue')],
          rankIconURL: picture('icons/insert-chart-gold'),
        }),
        element('SPACE_PADDING'),
        benefitBanner(picture, 'ASSIGNED'),
        element('SPACE_PADDING'),
        element('HYPERLINKED_SECONDARY_BANNERS', {
          banners: [
            { bannerURL: picture('banners/fair'), redirectType: 'OFFER', redirectValue: '' },
            {
              bannerURL: picture('banners/friends'),
              redirectType: 'SCREEN',
              redirectValue: 'ReferralProgram',
            },
          ],
        }),
      ],
      footer: [button('Who leads?', 'LeaderBoard'), element('SPACE_PADDING'), terms],
    }),
    LEADERBOARD_SCREEN: campaignPage({
      title: 'Leaderboard',
      header: [element('AVATAR_RANKING', { iconURLs: [] })],
      body: [element('LEADER_BOARD_RANKINGS')],
    }),
    ACTION_LOG_SCREEN: campaignPage({ title: 'Your medals', body: [element('MEDALS_LIST', medal)] }),
    CUSTOMER_BLACKLISTED_SCREEN: campaignPage({
      colour: '#FDECEE',
      header: [element('HEADING', { text: 'You are out of this league' })],
      body: [
        element('ONLY_TEXT', { text: 'Some of your purchases broke its rules. Your card works as before.' }),
      ],
      footer: [button('Contact support', 'CustomerSupport')],
    }),
    CAMPAIGN_STATUS_FROZEN_SCREEN: campaignPage({
      colour: '#E8EDFF',
      header: [element('HEADING', { text: 'The league has ended' })],
      body: [
        element('ONLY_TEXT', {
          text: 'We’re counting the medals. We’ll announce the winners within three days.',
        }),
      ],
    }),
    CAMPAIGN_STATUS_SETTLED_SCREEN: campaignPage({
      header: [element('HEADING', { text: `Thanks for playing the ${name}` })],
      body: [element('ONLY_TEXT', { text: 'The prizes have been given out. See you in the next league!' })],
      footer: [button('See the offers', 'Offers')],
    }),
  };
}

/**
 * Returns the pages about a prize. Each key is a value of `benefit` in `League` followed by
 * "_SCREEN", so a new value needs its own page here. A customer without a prize has no page. Only
 * the page for "ASSIGNED" shows the banner, while the one for "CREDITED" leads to spending the
 * points.
 */
export const benefitPages = (picture: PictureOf) => ({
  ASSIGNED_SCREEN: campaignPage({
    colour: '#FFF3DC',
    header: [element('HEADING', { text: 'You have won a prize' })],
    body: [element('ONLY_TEXT', { text: 'Tell us where to send it.' }), benefitBanner(picture, 'ASSIGNED')],
  }),
  CREDITED_SCREEN: campaignPage({
    colour: '#E3F6EC',
    header: [element('HEADING', { text: 'Your prize is with you' })],
    body: [element('ONLY_TEXT', { text: '2,000 points were added to your balance.' })],
    footer: [button('Use my points', 'RedeemableTransactions')],
  }),
});
