/*
 * Builds the gallery section for campaign pages: all element types with sample data, the same
 * types without data, and the rewards tab. The table of details drives the first two specimens,
 * since its keys become the list of kinds and its values the data of each element. Elements also
 * starts three league queries when it mounts, for elements that take their content from there. The
 * tab is fed separately, with months computed from sample amounts.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { settings } from '../../../core/settings';
import { ComponenetsMapper } from '../../../features/campaigns/league/elements/ComponenetsMapper';
import type { ComponentType } from '../../../features/campaigns/league/elements/componentTypesEnum';
import {
  benefitHistory,
  leaderBoard,
  leagueStanding,
} from '../../../features/campaigns/league/leagueQueries';
import { TabComponent } from '../../../features/rewards/offered/TabComponent';
import { fiveXMonth } from '../../../shared/campaigns/fiveX/fiveXMonth';
import { fiveXSummary, spentOn } from '../../records/fiveX';
import { element } from '../../records/league';
import { BENEFIT } from '../../records/leaguePages';
import type { Section } from '../Section';
import { LONG_NAME, LONG_TEXT } from './samples';

/**
 * Takes a path below the pictures folder, without a leading slash or an extension:
 * "icons/star-gold" becomes the base URL followed by /sandbox/pictures/icons/star-gold.svg.
 */
const picture = (name: string) => `${settings.baseUrl}/sandbox/pictures/${name}.svg`;
/**
 * The order matters to BENEFIT_BANNER, which takes the first entry, "fair". The other banner types
 * get the whole list.
 */
const banners = ['fair', 'emi', 'gone'].map((name) => picture(`banners/${name}`));
const leaguePoints = { leaguePointsText: 'Medals', leaguePointsIconURL: picture('icons/star-gold') };

/** Sample data for each type of element on a campaign page. */
const details: Readonly<Record<ComponentType, object>> = {
  SEPARATOR: {},
  HEADING: { text: LONG_NAME },
  ONLY_TEXT: { text: LONG_TEXT },
  ICON_TEXT: {},
  SPACE_PADDING: { height: 40 },
  ENGAGE_BUTTON: { text: LONG_NAME, redirectType: 'OFFER', redirectValue: '' },
  BENEFIT_BANNER: { benefitUUId: BENEFIT, benefitStatus: 'ASSIGNED', bannerURLs: [banners[0]] },
  AVATAR_NAME_RANK_MEDALS: { ...leaguePoints, rankIconURL: picture('icons/insert-chart-gold') },
  AVATAR_RANKING: {},
  LEADER_BOARD_RANKINGS: {},
  MEDALS_LIST: leaguePoints,
  TERMS_CONDITION_DRAWER: { text: LONG_NAME, texts: Array(12).fill(LONG_TEXT) },
  PRIMARY_BANNER: { bannerURLs: banners },
  SECONDARY_BANNERS: { bannerURLs: banners },
  HYPERLINKED_SECONDARY_BANNERS: {
    banners: banners.map((bannerURL) => ({ bannerURL, redirectType: 'OFFER', redirectValue: '' })),
  },
};
/**
 * Object.keys returns plain strings, hence the cast. It holds because the Record type of details
 * demands an entry for each ComponentType and the literal adds no others. The keys come in the
 * order written above, which is therefore the order on screen.
 */
const kinds = Object.keys(details) as ComponentType[];

/** Shows all elements of campaign pages, with the data of the league "lg-1". */
function Elements({ isBare = false }: { isBare?: boolean }) {
  // The empty dependency list makes this run once per mount. Both specimens that use Elements
  // mount it separately, so each of them asks for the data.
  useEffect(() => {
    // The id has to equal the campaignUUId given to ComponenetsMapper below; change both together,
    // or the data loaded here belongs to another league.
    for (const query of [leagueStanding, benefitHistory, leaderBoard]) query('lg-1').fetchIfNeeded();
  }, []);
  // After the known kinds come an element of a type that has no entry in details and a null, so
  // that the mapper is also shown with entries it can't match. In the bare variant each kind gets
  // an empty object instead of its details.
  return (
    <View style={{ alignItems: 'center', gap: 12 }}>
      <ComponenetsMapper
        campaignUUId="lg-1"
        componenets={[
          ...kinds.map((kind) => element(kind, isBare ? {} : details[kind])),
          { type: 'NOT_INVENTED_YET' },
          null,
        ]}
      />
    </View>
  );
}

/**
 * Labels amounts by position and computes the month from them. month(6000, 700) gives Shopping
 * 6000 and Rent 700, with no entry for Fuel. At most three amounts fit, because a fourth would
 * have no label.
 */
const month = (...spent: number[]) =>
  fiveXMonth(
    fiveXSummary(spent.map((amount, place) => spentOn(['Shopping', 'Rent', 'Fuel'][place], amount))),
  );

/**
 * The functions that call hooks, such as the one for TabComponent, must be run by React while
 * rendering; calling useNavigation when this object is built would break the rules of hooks. The
 * previous month has three amounts and the current one only two, so the tab has differing months
 * to show.
 */
export const campaigns: Section = {
  title: 'Campaigns',
  specimens: [
    ['Every element', Elements],
    ['The same without any details', () => <Elements isBare />],
    [
      'TabComponent',
      () => (
        <TabComponent
          previous={month(6000, 7000, 8000)}
          current={month(6000, 700)}
          navigation={useNavigation()}
          onCapPress={() => {}}
        />
      ),
    ],
  ],
};
