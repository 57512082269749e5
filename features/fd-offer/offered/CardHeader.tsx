/*
 * Animates the page header between full screen height and a collapsed height. The parent owns the
 * finished flag: a timer here asks the parent to set it, and the changed prop then starts the
 * collapse.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AnimatingQuorvel } from '../../../shared/decision/offer/AnimatingQuorvel';
import { SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CardHeaderProps {
  text: { header: string; subHeader: string };
  finished: boolean;
  setFinished: (finished: boolean) => void;
}

/** Time for which the card covers the whole page, in milliseconds. */
const COVER_MS = 4000;
/**
 * A screen 375 wide gives a collapsed height of 425.
 */
const COLLAPSED = (SCREEN_WIDTH * 17) / 15;

/** Shows the card on the whole page, and then shrinks it to make room for the page's content. */
export function CardHeader({ text, finished, setFinished }: CardHeaderProps) {
  // The initializer creates the animated value once. If the header mounts already finished, it
  // starts at 1 and so appears collapsed without shrinking again.
  const [collapse] = useState(() => new Animated.Value(finished ? 1 : 0));
  // Holds the newest callback, so that the timer can call it without being an effect dependency.
  // Otherwise a parent passing a new function on each render would restart the four seconds every
  // time.
  const end = useRef(setFinished);
  useEffect(() => {
    end.current = setFinished;
  });
  // Runs on mount and when finished changes. Setting finished back to false expands the header and
  // starts the timer anew.
  useEffect(() => {
    // The native driver can't animate the height.
    const timing = { toValue: finished ? 1 : 0, duration: 500, useNativeDriver: false };
    const collapsing = Animated.timing(collapse, timing);
    collapsing.start();
    const timer = finished ? undefined : setTimeout(() => end.current(true), COVER_MS);
    // Stops the timer too, so that setFinished isn't called after unmounting.
    return () => {
      collapsing.stop();
      clearTimeout(timer);
    };
  }, [collapse, finished]);
  // Maps 0 to the full height and 1 to the collapsed one. With heights of 800 and 425, the halfway
  // point is 612.5.
  const height = collapse.interpolate({ inputRange: [0, 1], outputRange: [SCREEN_HEIGHT, COLLAPSED] });
  return (
    <Animated.View style={[styles.header, { height }]}>
      <View style={styles.card}>
        <AnimatingQuorvel />
      </View>
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold" color="white">
          {text.header}
        </VynText>
        <VynText size="xs" fontStyle="medium" color="white">
          {text.subHeader}
        </VynText>
      </View>
    </Animated.View>
  );
}

/**
 * The card's height depends on the collapsed height, not the current one, so the card keeps its
 * size while the header shrinks around it.
 */
const styles = StyleSheet.create({
  header: {
    width: SCREEN_WIDTH,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: THEME.bg_black,
  },
  card: { height: COLLAPSED * 0.75 },
  texts: { position: 'absolute', top: SCREEN_HEIGHT * 0.03, alignSelf: 'center' },
});
