/*
 * Shows a card with the customer's picture or initials, name, score and rank in one league, and a
 * message if the standing has one. Score, rank and message come from the league's standing query,
 * while the picture, the icons and the label of the score come from the backend's data for this
 * element. A press on the score opens the medals, and a press on the rank opens the leaderboard.
 */
import { StyleSheet, View } from 'react-native';
import { initialsOf } from '../../../../core/helpers/initialsOf';
import { arrayAt, stringAt } from '../../../../core/helpers/lookups';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { leagueStanding } from '../leagueQueries';
import { Avatar } from './Avatar';
import type { CampaignElement } from './CampaignElement';
import { PointsMini } from './PointsMini';

export function AvatarNameRankMedals({ compDetails, campaignUUId }: CampaignElement) {
  const navigation = useNavigation();
  const standing = leagueStanding(campaignUUId).useData((state) => state.data);
  // PointsMini shows a missing value as 0, so the card stays away until there are real numbers.
  if (!standing) return null;
  const { embosserNameLine1, embosserNameLine2 } = GLOBAL_DATA;
  // Calling `open` during rendering only builds a handler. The event and the navigation happen on
  // the press.
  const open = (action: string, route: 'Medals' | 'LeaderBoard') => () => {
    EventLogger.actionEvent({ action, pageName: 'VynEngageCampaign' });
    navigation.navigate(route);
  };
  // PointsMini compares its title with "Rank" to choose a font size. Another title here would
  // shrink ranks of five or more digits.
  return (
    <View style={styles.card}>
      <Avatar
        uri={stringAt('', arrayAt('iconURLs', compDetails)?.[0])}
        size={60}
        text={initialsOf(embosserNameLine1, embosserNameLine2)}
      />
      <VynText size="s" fontStyle="semiBold">
        {`${embosserNameLine1} ${embosserNameLine2}`}
      </VynText>
      <View style={styles.row}>
        <PointsMini
          title={stringAt('leaguePointsText', compDetails)}
          iconURL={stringAt('leaguePointsIconURL', compDetails)}
          value={standing.score}
          onPress={open('ScoreBox_Clicked', 'Medals')}
        />
        <PointsMini
          title="Rank"
          iconURL={stringAt('rankIconURL', compDetails)}
          value={standing.rank}
          onPress={open('RankBox_Clicked', 'LeaderBoard')}
        />
      </View>
      {standing.message !== '' && (
        <View style={styles.message}>
          <VynText size="xxxs" fontStyle="semiBold" color="dark_blue_text">
            {standing.message}
          </VynText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  row: { width: '100%', flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  message: {
    width: '100%',
    padding: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
});
