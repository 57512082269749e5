/*
 * Renders a header and one row for each action that earns medals. The rows come from the league's
 * standing query, while the label and the icon come from the backend's data for this element.
 * Header and rows share that one icon.
 */
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../../core/helpers/lookups';
import { getMoney } from '../../../../ui/money/getMoney';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { VynText } from '../../../../ui/VynText';
import { leagueStanding } from '../leagueQueries';
import type { CampaignElement } from './CampaignElement';

/** Shows which actions earn medals in a league, and how many medals the customer has for each action. */
export function MedalsList({ compDetails, campaignUUId }: CampaignElement) {
  // The selector picks only the actions out of the standing. The fallback covers a standing that
  // hasn't loaded as well as one without actions, so both end in the check for an empty list.
  const actions = leagueStanding(campaignUUId).useData((state) => state.data?.campaignActions) ?? [];
  // Without this check, the card would show a header with no rows.
  if (actions.length === 0) return null;
  const iconURL = stringAt('leaguePointsIconURL', compDetails);
  // `accessible` groups a row into one element, so a screen reader reads title, subtitle and
  // medals together. Rows use their index as key, which fits because they hold no state of their
  // own.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        {iconURL && <VynStoreImage uri={iconURL} containerStyle={styles.icon} />}
        <VynText size="m" fontStyle="bold">
          {stringAt('leaguePointsText', compDetails)}
        </VynText>
      </View>
      {actions.map(({ title, subtitle, leaguePoints }, index) => (
        <View key={index} accessible style={styles.row}>
          <View style={styles.texts}>
            <VynText size="s" fontStyle="semiBold" textAlign="left">
              {title}
            </VynText>
            <VynText size="xxxs" textAlign="left" color={THEME.text_body_main}>
              {subtitle}
            </VynText>
          </View>
          {iconURL && <VynStoreImage uri={iconURL} containerStyle={styles.icon} />}
          <VynText size="s" fontStyle="bold" color="primary">
            {getMoney(leaguePoints, true, true)}
          </VynText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, gap: 15, padding: DIMENSIONS.SPACING.r },
  header: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  icon: { width: 28, height: 28 },
});
