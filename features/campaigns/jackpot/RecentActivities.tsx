/*
 * Renders a card for each win, in the order given, and hands the same win back through
 * `onDetailsPress` when its button is pressed. It holds no state. Because of `memo`, it renders
 * again only if the array or the callback is a new one, so the parent should keep both stable.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { pageCard } from '../pageCard';
import type { StampWin } from '../prizes/campaignWinnings';
import { PrizePicture } from '../prizes/PrizePicture';

interface RecentActivitiesProps {
  recentActivities: readonly StampWin[];
  onDetailsPress: (win: StampWin) => void;
}

/** Shows the physical prizes that the customer has won at the slot machine. */
export const RecentActivities = memo(function RecentActivities({
  recentActivities,
  onDetailsPress,
}: RecentActivitiesProps) {
  // The index keeps the keys distinct if two wins have the same token. An empty list renders
  // nothing.
  return recentActivities.map((win, index) => (
    <View key={`${win.token} ${index}`} style={styles.card}>
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left" numberOfLines={2}>
          {`You won ${win.stampName ?? 'a prize'}`}
        </VynText>
        {win.wonOn !== undefined && (
          <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
            {getFormattedDate({ date: win.wonOn, format: 'DD MMMM YYYY' })}
          </VynText>
        )}
        <UnderlineButton text="Details" onPress={() => onDetailsPress(win)} btnStyle={styles.details} />
      </View>
      <PrizePicture url={win.imageUrl} width={HEIGHT * 0.75} height={HEIGHT * 0.75} />
    </View>
  ));
});

/**
 * Minimum height of a card in points; long texts can make it grow. The picture is a square with
 * sides of 120 * 0.75 = 90.
 */
const HEIGHT = 120;
const styles = StyleSheet.create({
  card: {
    ...pageCard,
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  details: { alignSelf: 'flex-start', marginTop: DIMENSIONS.SPACING.s },
});
