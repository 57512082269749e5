import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { displayInfo } from '../../../platform/displayInfo';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DropZone } from './DropZone';
import { EntryBubble } from './EntryBubble';
import { EntryFace } from './EntryFace';
import { EntryLabel } from './EntryLabel';
import type { Entry } from './entries';
import { ENTRY_WIDTH, ICON_SIZE, ROW_HEIGHT } from './stageSizes';
import { DROP_MS, useRedeemPoints } from './useRedeemPoints';

/**
 * Minimum distance that the customer must drag an entry, as a fraction of the way to the picture of the credit card.
 * After a shorter drag, the entry moves back.
 */
const DROP_FRACTION = 0.7;

/**
 * Shows what the customer can pay with points: parts of the bill, and purchases. The customer drags the entry in the
 * middle onto the picture of the credit card, or presses the entry and then "Drop Now".
 */
export function RedeemStage({ entries }: { entries: readonly Entry[] }) {
  const { picked, dropped } = useRedeemPoints();
  const { pick, cancelPick, drop } = useRedeemPoints.getState();
  const row = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const [down] = useState(() => new Animated.Value(0));
  const [centre, setCentre] = useState(0);
  const travel = useRef(200);
  const moved = picked ?? dropped;
  // Height of the empty space above the row of icons, in points. 0 on small phones and in half a screen. Uses the current
  // height, because `SCREEN_HEIGHT` is wrong after the customer opens split screen.
  const spaceAboveRow = Math.min(Math.max((useWindowDimensions().height - 640) / 3, 0), 60);

  useEffect(() => {
    if (dropped) {
      const fall = Animated.timing(down, {
        toValue: travel.current,
        duration: DROP_MS,
        useNativeDriver: displayInfo.nativeDriver,
      });
      fall.start();
      return () => fall.stop();
    }
    // Scrolls back to the first entry after a payment, because the list of entries has changed.
    down.setValue(0);
    row.current?.scrollTo({ x: 0, animated: true });
  }, [dropped, down]);

  const [responder] = useState(() => {
    const along = (dy: number) => Math.min(Math.max(dy, 0), travel.current);
    const log = (event: string) => {
      const { picked: entry } = useRedeemPoints.getState();
      const balRewardPoints = pointsBalance.getData()?.rewardPointsBalance;
      analytics.event(event, { balRewardPoints, txnAmt: entry?.amount, type: 'draggable' });
    };
    const springBack = () =>
      Animated.spring(down, { toValue: 0, useNativeDriver: displayInfo.nativeDriver }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dy }) =>
        useRedeemPoints.getState().picked !== undefined && Math.abs(dy) > 4,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => log('Action_RedeemableSwipe'),
      onPanResponderMove: (_, { dy }) => down.setValue(along(dy)),
      onPanResponderRelease: (_, { dy }) => {
        if (along(dy) >= travel.current * DROP_FRACTION) return void useRedeemPoints.getState().drop();
        log('Action_InadequateSwipe');
        springBack();
      },
      onPanResponderTerminate: springBack,
    });
  });

  const press = (entry: Entry, index: number) => {
    if (index === centre) pick(entry);
    else row.current?.scrollTo({ x: index * ENTRY_WIDTH, animated: true });
  };
  const isFree = !moved;
  return (
    <View style={[styles.stage, { paddingTop: spaceAboveRow }]} {...responder.panHandlers}>
      <Animated.ScrollView
        ref={row}
        horizontal
        scrollEnabled={isFree}
        snapToInterval={ENTRY_WIDTH}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: displayInfo.nativeDriver,
          listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) =>
            setCentre(Math.round(nativeEvent.contentOffset.x / ENTRY_WIDTH)),
        })}
        style={styles.row}
        contentContainerStyle={styles.entries}
      >
        {entries.map((entry, index) => (
          <EntryBubble
            // The index makes the key unique, because two entries can be identical. This is safe, because the order of
            // the entries doesn't change.
            key={`${index} ${entry.kind}`}
            entry={entry}
            index={index}
            offset={offset}
            isCentred={index === centre}
            isMoved={Boolean(moved) && index === centre}
            // While the customer drags an entry, only the other entries are disabled. A disabled entry couldn't be
            // dragged any further.
            isDisabled={Boolean(dropped) || (Boolean(picked) && index !== centre)}
            onPress={() => press(entry, index)}
          />
        ))}
      </Animated.ScrollView>
      {moved && (
        <Animated.View
          pointerEvents="none"
          style={[
            styles.moved,
            { top: spaceAboveRow + (ROW_HEIGHT - ICON_SIZE) / 2 + 7, transform: [{ translateY: down }] },
          ]}
        >
          <EntryFace entry={moved} size={ICON_SIZE} />
        </Animated.View>
      )}
      {/* Hidden from screen readers, because the name of each entry already contains the points and the amount. */}
      <View aria-hidden style={styles.labels}>
        {entries.map((entry, index) => (
          <EntryLabel key={`${index} ${entry.kind}`} entry={entry} index={index} offset={offset} />
        ))}
      </View>
      <View style={styles.hint}>
        {isFree && <VynText color={THEME.text_body_main}>Long Press</VynText>}
        {picked && (
          <>
            <VynButton text="Drop Now" width={150} onPress={drop} />
            <UnderlineButton text="Cancel" onPress={cancelPick} />
          </>
        )}
        {dropped && <AnnouncedText color={THEME.text_body_main}>Using your points …</AnnouncedText>}
      </View>
      <DropZone
        isOpen={!isFree}
        isBusy={Boolean(dropped)}
        onLayout={({ nativeEvent: { layout } }) => {
          travel.current = layout.y + layout.height / 2 - spaceAboveRow - ROW_HEIGHT / 2;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', userSelect: 'none' },
  row: { flexGrow: 0, width: SCREEN_WIDTH, height: ROW_HEIGHT },
  entries: { paddingHorizontal: (SCREEN_WIDTH - ENTRY_WIDTH) / 2, alignItems: 'center' },
  moved: { position: 'absolute', zIndex: 1 },
  labels: { width: SCREEN_WIDTH, height: 44, overflow: 'hidden' },
  hint: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
});
