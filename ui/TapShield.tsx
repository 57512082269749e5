import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useDebouncedCallback } from '../core/helpers/useDebouncedCallback';
import { timeScale } from '../core/requests/timing';
import { useStableCallback } from './forms/useStableCallback';

/** The second press of a double tap comes sooner after the first one, in milliseconds. */
const DOUBLE_TAP = 350;
/** Where the answer to a press comes late, people tap on more slowly. */
const TAPPING_ON = 700;
/** Then whoever taps on means what they see: a list that is dead, or the way out of a count-down. */
const LONGEST = 1500;
/** A finger that moves further, in points, doesn't press. */
const PRESS = 10;

/** Several may lie over one another, and a stroke takes them all away: no second one is lost. */
const shields = new Set<() => void>();

interface TapShieldProps {
  /** Where the answer to a press comes late. */
  isPatient?: boolean;
  /** It goes after a moment although somebody taps on. */
  isBrief?: boolean;
  /** It lets every press through now. */
  onFall?: () => void;
}

/**
 * A clear layer over what has just come to the front, for whoever taps on means what stood there before: it stays until
 * nobody has pressed for a moment. It stands last in its place, and anew with another `key`.
 */
export function TapShield({ isPatient = false, isBrief = false, onFall }: TapShieldProps) {
  const [isUp, setIsUp] = useState(true);
  const lower = useStableCallback(() => {
    setIsUp(false);
    onFall?.();
  });
  const { wait } = useDebouncedCallback((isPatient ? TAPPING_ON : DOUBLE_TAP) / timeScale.speed, lower);
  const start = useRef({ pageX: 0, pageY: 0 });
  useEffect(() => {
    wait();
    if (!isBrief) return;
    const timer = setTimeout(lower, LONGEST / timeScale.speed);
    return () => clearTimeout(timer);
  }, [wait, isBrief, lower]);
  useEffect(() => {
    shields.add(lower);
    return () => void shields.delete(lower);
  }, [lower]);
  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    if (Math.hypot(pageX - start.current.pageX, pageY - start.current.pageY) <= PRESS) return wait();
    for (const lowerEach of shields) lowerEach();
  };
  return (
    <View
      // It doesn't go while a finger lies on it: a browser would never hear of that finger again.
      pointerEvents={isUp ? 'auto' : 'none'}
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent: { pageX, pageY } }) => {
        start.current = { pageX, pageY };
        wait();
      }}
      onResponderMove={follow}
      // Of a quick stroke nothing may be heard between its ends.
      onResponderRelease={follow}
      style={StyleSheet.absoluteFill}
    />
  );
}

interface SteadyRowsProps {
  /** Names them in their order. */
  rows: string;
  children: ReactNode;
}

/**
 * A list whose rows go when they are done with. The answer to a press comes late and people tap on, so it takes no press
 * until they have stopped. Rows that are the first, or come below the others, take the place of none.
 */
export function SteadyRows({ rows, children }: SteadyRowsProps) {
  const [shown, setShown] = useState({ rows, moves: 0 });
  // While the list is read again it is empty.
  if (rows !== '' && rows !== shown.rows) {
    const hasMoved = shown.rows !== '' && !`${rows},`.startsWith(`${shown.rows},`);
    setShown({ rows, moves: shown.moves + Number(hasMoved) });
  }
  return (
    <View style={styles.fill}>
      {children}
      {shown.moves > 0 && <TapShield key={shown.moves} isPatient isBrief />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
