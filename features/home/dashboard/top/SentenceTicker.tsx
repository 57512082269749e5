import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../../platform/displayInfo';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { VynText } from '../../../../ui/VynText';

interface Sentence {
  /**
   * "AMOUNT": `text` is an amount in rupees. "TEXT" and "TEXT_AMOUNT": `text` is shown unchanged. Other types: an empty
   * line is shown.
   */
  type: 'TEXT' | 'AMOUNT' | 'TEXT_AMOUNT' | (string & {});
  text: string;
}

interface SentenceTickerProps {
  sentences: readonly Sentence[];
  /**
   * Duration of the fade-in and of the fade-out, in milliseconds. The name is misleading: a higher value makes the
   * animation slower.
   */
  speed: number;
}

const VISIBLE_MS = 1800;

/** Shows sentences one after the other, in an endless loop. The loop continues while another page is open. */
export const SentenceTicker = memo(function SentenceTicker({ sentences, speed }: SentenceTickerProps) {
  const isFocused = useIsFocused();
  const opacity = useRef(new Animated.Value(0)).current;
  /**
   * Number of sentences shown so far. The number must never restart at 0, because the next animation only starts if the
   * number has changed.
   */
  const [turn, setTurn] = useState(0);
  const isEmpty = sentences.length === 0;

  useEffect(() => {
    if (isEmpty) return;
    const duration = displayInfo.reducesMotion() ? 0 : speed;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: displayInfo.nativeDriver });
    const cycle = Animated.sequence([fade(1), Animated.delay(VISIBLE_MS), fade(0)]);
    cycle.start(({ finished }) => finished && setTurn((last) => last + 1));
    return () => cycle.stop();
  }, [turn, isEmpty, speed, opacity]);

  if (isEmpty) return null;
  return (
    // This view must stay mounted even while the text is hidden, because the animation would stop without it.
    <Animated.View style={[styles.place, { opacity }]}>
      {isFocused && <Shown sentence={sentences[turn % sentences.length]} />}
    </Animated.View>
  );
});

function Shown({ sentence: { type, text } }: { sentence: Sentence }) {
  const plain = (
    <VynText size="xxs" fontStyle="bold">
      {text}
    </VynText>
  );
  switch (type) {
    case 'TEXT':
      return plain;
    case 'AMOUNT':
      return <MoneyComp amount={text} size="xxs" hideSuperScript />;
    case 'TEXT_AMOUNT':
      return <View style={styles.row}>{plain}</View>;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
