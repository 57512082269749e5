import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DIMENSIONS } from '../../ui/theme/THEME';
import { useInsets } from '../../ui/useInsets';
import { type BarStyle, StoryProgress } from './StoryProgress';
import { StoryView } from './StoryView';

interface StoryContainerProps {
  visible: boolean;
  /** One entry a slide; only their number counts. */
  images: readonly unknown[];
  /** Milliseconds for each hundredth of a bar. */
  duration?: number;
  barStyle: BarStyle;
  containerStyle?: StyleProp<ViewStyle>;
  /** Who opened the story. */
  calledFrom: string;
  /** The customer has ended the story; it never ends by itself. */
  onFinish: () => void;
}

/** Slides that follow one another. A press on either half turns the page, a finger that stays holds it. */
export function StoryContainer({ visible, ...story }: StoryContainerProps) {
  return visible ? <Player {...story} /> : <View />;
}

function Player({
  images,
  duration = 20,
  barStyle,
  containerStyle,
  calledFrom,
  onFinish,
}: Omit<StoryContainerProps, 'visible'>) {
  const [progressIndex, setProgressIndex] = useState(0);
  const [isPaused, setIsPaused] = useState(false);
  const { top } = useInsets();
  const open = (index: number) => {
    if (index >= 0 && index < images.length) setProgressIndex(index);
  };

  const half = (label: string, index: number) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      delayLongPress={300}
      onLongPress={() => setIsPaused(true)}
      onPressOut={() => setIsPaused(false)}
      onPress={() => open(index)}
      style={styles.half}
    />
  );

  return (
    // A window hands the focus to the first that takes it: in a browser one half would have a frame.
    <View tabIndex={-1} style={[styles.player, containerStyle]}>
      <View style={[StyleSheet.absoluteFill, styles.halves]}>
        {half('Previous', progressIndex - 1)}
        {half('Next', progressIndex + 1)}
      </View>
      <StoryView images={images} progressIndex={progressIndex} calledFrom={calledFrom} onFinish={onFinish} />
      <View pointerEvents="none" style={{ paddingTop: top + DIMENSIONS.SPACING.sm }}>
        <StoryProgress
          count={images.length}
          index={progressIndex}
          isRunning={!isPaused}
          duration={duration * 100}
          onFull={() => open(progressIndex + 1)}
          barStyle={barStyle}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { outlineStyle: 'solid', outlineWidth: 0 },
  halves: { flexDirection: 'row' },
  half: { flex: 1 },
});
