/*
 * Draws three podium places from the league's leaderboard query. The element's data supplies only
 * the pictures, while names and scores come from the query. The podium always has three places
 * once the leaderboard has loaded, even if fewer customers take part.
 */
import { StyleSheet, View } from 'react-native';
import { arrayAt, stringAt } from '../../../../core/helpers/lookups';
import { getMoney } from '../../../../ui/money/getMoney';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { extractFirstName } from '../extractFirstName';
import { leaderBoard } from '../leagueQueries';
import { Avatar } from './Avatar';
import type { CampaignElement } from './CampaignElement';

/** Order of the podium from left to right, as indexes of the leaderboard. The winner (index 0) is in the middle. */
const places = [1, 0, 2];

/** Shows the first three customers of a league on a podium. */
export function AvatarRanking({ compDetails, campaignUUId }: CampaignElement) {
  const board = leaderBoard(campaignUUId).useData((state) => state.data);
  if (!board) return null;
  // Pictures are indexed by place, not by position on the screen: the left slot has place 1, so it
  // reads `iconURLs[1]` and shows "2" if that picture is missing.
  const iconURLs = arrayAt('iconURLs', compDetails);
  return (
    <View style={styles.podium}>
      {places.map((place) => {
        // A place beyond the end of the board falls back to an empty object, so the defaults
        // apply. With one competitor, places 1 and 2 show "Yet to Enroll" and a score of 0.
        const { name = extractFirstName(), score = 0 } = board[place] ?? {};
        const isFirst = place === 0;
        return (
          <View key={place} accessible style={[styles.place, isFirst && styles.first]}>
            <Avatar
              uri={stringAt('', iconURLs?.[place])}
              size={isFirst ? 100 : 75}
              text={String(place + 1)}
            />
            <VynText size={isFirst ? 'xs' : 'xxxs'} fontStyle={isFirst ? 'bold' : 'normal'} numberOfLines={2}>
              {name}
            </VynText>
            <VynText size="xxxs">{getMoney(score, true, true)}</VynText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  podium: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.m,
    paddingTop: DIMENSIONS.SPACING.s,
  },
  place: { maxWidth: SCREEN_WIDTH * 0.28, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  first: { marginBottom: DIMENSIONS.SPACING.s },
});
