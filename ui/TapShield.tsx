import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { patience } from '../core/requests/patience';

/** How long after the first press the second one of a double tap may come, in milliseconds. */
const DOUBLE_TAP = 350;
/** How long somebody who taps on must have stopped. */
const TAPPING_ON = 700;

interface TapShieldProps {
  /** Where the answer to a press comes late: it stays until nobody has pressed for a while. */
  isPatient?: boolean;
}

/**
 * A clear layer over what has just come to the front, for the second press of a double tap was meant for what stood
 * there before. It stands last in its place, and anew with another `key`.
 */
export function TapShield({ isPatient = false }: TapShieldProps) {
  const [isUp, setIsUp] = useState(true);
  const [presses, setPresses] = useState(0);
  // Each press begins the time anew.
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), (isPatient ? TAPPING_ON : DOUBLE_TAP) / patience.speed);
    return () => clearTimeout(timer);
  }, [isPatient, presses]);
  return (
    isUp && (
      <View
        onStartShouldSetResponder={() => isPatient}
        onResponderGrant={() => setPresses(presses + 1)}
        style={StyleSheet.absoluteFill}
      />
    )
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
      {shown.moves > 0 && <TapShield key={shown.moves} isPatient />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
