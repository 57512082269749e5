/*
 * Lays out ten pressable scores along an arc and plays a short animation in the space below it. A
 * press stores the score, which colours the circles, starts the animation and, through an effect,
 * a timer of the same length that reports the score to the parent. The stored score also locks the
 * dial. Positions are calculated from the screen width, so the arc, the box around it and the
 * centre area scale together.
 */
import { useEffect, useState } from 'react';
import { Animated, LayoutAnimation, StyleSheet, View } from 'react-native';
import { createEmptyArray } from '../../../core/helpers/createEmptyArray';
import { Touchable } from '../../../ui/buttons/Touchable';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { palette } from '../../../ui/theme/palette';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { getEmojiAndColor, type Mood } from './getEmojiAndColor';
import { MoodFace } from './MoodFace';
import { DIAL_ANIMATION_MS, useDialMotion } from './useDialMotion';

const SCORES = 10;
const SIZE = 40;
/** Diameter of the circle around each score, in points. Larger circles would overlap on a small phone. */
const SCORE_SIZE = 34;
/**
 * With a screen width of 360 this is 120. The dial is then 280 wide, and the centres of
 * neighbouring scores are about 41 apart.
 */
const RADIUS = SCREEN_WIDTH / 3;
/** Angle between two neighbouring scores on the half circle, in degrees. */
const ANGLE_STEP = 1800 / 91;
/**
 * Extra rotation in degrees that turns the less rounded corner of a circle nearly along the arc,
 * towards the next lower score.
 */
const TILT = 35;

const fills: Record<Mood, string> = { red: palette.red, yellow: palette.amber, green: palette.green };

/**
 * Lets the customer select a score on a half circle. The score can't be changed afterwards. `onRated` is called after
 * the animation.
 */
export function CircleComponent({ onRated }: { onRated: (score: number) => void }) {
  const [ratingSelected, setRatingSelected] = useState<number>();
  const { animateY, textOpacityRef, numberOpacityRef, emojiOpacityRef, start } = useDialMotion();
  // The effect below depends on this function. If it changed with each render of the parent, the
  // timer would start again.
  const finish = useStableCallback(onRated);

  useEffect(() => {
    if (ratingSelected === undefined) return;
    // Uses a timer instead of the animation's callback, so that the wait doesn't depend on whether animations are
    // switched off on the phone.
    const wait = setTimeout(() => finish(ratingSelected), DIAL_ANIMATION_MS);
    // Leaving the page during the animation cancels the timer, so no score is reported then.
    return () => clearTimeout(wait);
  }, [ratingSelected, finish]);

  const rate = (score: number) => {
    // Keeps the first score. Without this check, a second press would replace it and restart both
    // timer and animation.
    if (ratingSelected !== undefined) return;
    // Has to come before the state change, because it applies to the next layout.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setRatingSelected(score);
    start();
  };

  // Before a press, the fallback 0 yields the red mood. That is why the code below also checks
  // `ratingSelected` before it shows a colour or face.
  const { emoji, color } = getEmojiAndColor(ratingSelected ?? 0);
  // Maps the progress 0 to 10000 to a vertical shift that is zero halfway. With `rise(24, -24)`,
  // progress 2500 gives 12 points below the centre and 7500 gives 12 above it.
  const rise = (from: number, to: number) => [
    { translateY: animateY.interpolate({ inputRange: [0, 5000, 10000], outputRange: [from, 0, to] }) },
  ];

  return (
    <View style={styles.dial}>
      {createEmptyArray(SCORES).map((index) => {
        const score = index + 1;
        // Selecting 7 fills the circles 1 to 7 in amber and leaves 8 to 10 without a fill.
        return (
          <Score
            key={score}
            score={score}
            fill={ratingSelected !== undefined && score <= ratingSelected && emoji ? fills[emoji] : undefined}
            isSelected={score === ratingSelected}
            onPress={() => rate(score)}
          />
        );
      })}
      <View style={styles.middle} pointerEvents="none">
        <Animated.View style={[styles.layer, { opacity: textOpacityRef }]}>
          <VynText size="xxs" color="inactive">
            Tap a number
          </VynText>
        </Animated.View>
        <Animated.View style={[styles.layer, { opacity: numberOpacityRef, transform: rise(24, -24) }]}>
          <VynText size="t36" fontStyle="bold">
            {ratingSelected}
          </VynText>
        </Animated.View>
        <Animated.View style={[styles.layer, { opacity: emojiOpacityRef, transform: rise(24, 0) }]}>
          {emoji && ratingSelected !== undefined && (
            <View style={[styles.face, { backgroundColor: color ?? undefined }]}>
              <MoodFace mood={emoji} size={56} />
            </View>
          )}
        </Animated.View>
      </View>
    </View>
  );
}

interface ScoreProps {
  score: number;
  /** Background color of the score. Undefined for scores above the selected score. */
  fill: string | undefined;
  isSelected: boolean;
  onPress: () => void;
}

function Score({ score, fill, isSelected, onPress }: ScoreProps) {
  // Score 10 is at 0 degrees, the right end of the arc. Score 1 is at 9 * 19.78 = 178 degrees,
  // almost the left end.
  const angle = (SCORES - score) * ANGLE_STEP;
  const radians = (angle * Math.PI) / 180;
  const place = { left: RADIUS * (1 + Math.cos(radians)), top: RADIUS * (1 - Math.sin(radians)) };
  return (
    <Touchable
      label={String(score)}
      role="radio"
      state={{ checked: isSelected }}
      onPress={onPress}
      hitSlop={2}
      style={[styles.score, place]}
    >
      <View
        style={[
          styles.drop,
          { transform: [{ rotate: `${-angle - TILT}deg` }] },
          fill !== undefined && { backgroundColor: fill, borderColor: fill },
        ]}
      />
      <VynText size="s" fontStyle="bold" color={fill ? 'white' : 'black'}>
        {score}
      </VynText>
    </Touchable>
  );
}

/**
 * `left` and `top` reach up to 2 * RADIUS and RADIUS, so the dial needs another SIZE in both
 * directions to contain the outermost scores.
 */
const styles = StyleSheet.create({
  dial: { width: 2 * RADIUS + SIZE, height: RADIUS + SIZE, alignSelf: 'center' },
  score: { position: 'absolute', width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  drop: {
    position: 'absolute',
    width: SCORE_SIZE,
    height: SCORE_SIZE,
    borderWidth: 1.5,
    borderColor: palette.muted,
    borderRadius: SCORE_SIZE / 2,
    borderTopRightRadius: 8,
  },
  middle: { position: 'absolute', bottom: 0, left: SIZE, right: SIZE, height: RADIUS - SIZE / 2 },
  layer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  face: { padding: 8, borderRadius: 36 },
});
