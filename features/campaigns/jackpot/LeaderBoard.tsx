/*
 * Draws each winner as a text between a small drawing and an optional picture of the prize, and
 * leaves the movement to `EndlessRow`. The drawing is found in two steps: `kindOf` gives its name
 * for the prize type, and `winnersObj` gives the component for that name.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { kindOf } from '../prizes/Prize';
import { EndlessRow } from './EndlessRow';
import type { Winner } from './jackpotWinners';
import { winnersObj } from './winnersObj';

interface LeaderBoardProps {
  showLeaderBoard: boolean;
  leaderBoardData: readonly Winner[];
  /**
   * If this is omitted, `EndlessRow` falls back to true and the strip moves.
   */
  isInSight?: boolean;
}

/** Shows the latest winners of the slot machine in a row that scrolls automatically. */
export const LeaderBoard = memo(function LeaderBoard({
  showLeaderBoard,
  leaderBoardData,
  isInSight,
}: LeaderBoardProps) {
  if (!showLeaderBoard) return null;
  return (
    <View style={styles.strip}>
      <EndlessRow msPerPixel={10} isInSight={isInSight}>
        {leaderBoardData.map(({ text, imageUrl, prizeType }, index) => {
          const { drawing } = kindOf({ prizeType });
          // If there is no drawing for the prize, the box around it stays empty but keeps its
          // size, so the spacing of the row doesn't change.
          const Drawing = drawing && winnersObj[drawing];
          return (
            <View key={`${index + 1} ${text}`} style={styles.winner}>
              <View style={styles.drawing}>{Drawing && <Drawing />}</View>
              <VynText fontStyle="medium" numberOfLines={1}>
                {text}
              </VynText>
              {imageUrl && (
                <VynStoreImage uri={imageUrl} contentFit="contain" containerStyle={styles.prize} />
              )}
            </View>
          );
        })}
      </EndlessRow>
    </View>
  );
});

/**
 * The drawings (42 points) and prize pictures (48 points) scale with this height. The page
 * `Jackpot` pauses the strip by a constant of its own, which doesn't follow this value.
 */
const HEIGHT = 60;
const styles = StyleSheet.create({
  strip: { width: '100%', height: HEIGHT, overflow: 'hidden' },
  winner: { height: HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 10, marginRight: 30 },
  drawing: { width: HEIGHT * 0.7, height: HEIGHT * 0.7 },
  prize: { width: HEIGHT * 0.8, height: HEIGHT * 0.8 },
});
