/*
 * Lists the competitors below the podium, with their rank, name and score, and highlights the
 * customer's row. Ranks aren't part of the data that is read here: they follow from the order of
 * the leaderboard query.
 */
import { StyleSheet, View } from 'react-native';
import { getMoney } from '../../../../ui/money/getMoney';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { leaderBoard } from '../leagueQueries';
import type { CampaignElement } from './CampaignElement';

/**
 * Has to equal the number of places in AvatarRanking. Otherwise ranks would be shown twice or be
 * missing between podium and list.
 */
const PODIUM_SIZE = 3;
const LAST_RANK = 50;

/** Shows ranks 4 to 50 of a league. The customer's own rank is always included, even if it is below 50. */
export function LeaderBoardRankings({ campaignUUId }: Pick<CampaignElement, 'campaignUUId'>) {
  const board = leaderBoard(campaignUUId).useData((state) => state.data) ?? [];
  // Ranks are assigned before filtering, so gaps stay visible: index 3 becomes rank 4, and a
  // customer at index 79 follows rank 50 as rank 80. A customer at index 1 has rank 2 and is left
  // out, because the podium shows that rank.
  const shown = board
    .map((competitor, index) => ({ ...competitor, rank: index + 1 }))
    .filter(({ isCustomer, rank }) => rank > PODIUM_SIZE && (rank <= LAST_RANK || isCustomer));
  if (shown.length === 0) return null;
  return (
    <View style={styles.card}>
      {shown.map(({ name, isCustomer, score, rank }) => (
        <View key={rank} accessible style={[styles.row, isCustomer && styles.customer]}>
          <VynText fontStyle="bold" textAlign="left" color={THEME.text_gray} style={styles.rank}>
            {getMoney(rank, true, true)}
          </VynText>
          <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1} style={styles.name}>
            {name}
          </VynText>
          <VynText fontStyle="bold">{getMoney(score, true, true)}</VynText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, overflow: 'hidden' },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  customer: { backgroundColor: THEME.bg_blue_tint },
  rank: { minWidth: 28 },
  name: { flex: 1 },
});
