import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DIMENSIONS } from '../../ui/theme/THEME';
import { useInsets } from '../../ui/useInsets';
import { type BarStyle, StoryProgress } from './StoryProgress';
import { StoryView } from './StoryView';

interface StoryContainerProps {
  visible: boolean;
  /** One element for each slide. Only the length is used. */
  images: readonly unknown[];
  /** Time for one percent of a progress bar, in milliseconds. */
  duration?: number;
  barStyle: BarStyle;
  containerStyle?: StyleProp<ViewStyle>;
  /** Name of the feature that opens the story. It selects the slides. */
  calledFrom: string;
  /** Called when the customer closes the story. The story never closes automatically. */
  onFinish: () => void;
}

/**
 * Shows slides that change automatically. A press on the left or right half changes the slide, and a long press pauses
 * it.
 */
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
    // Takes the initial focus, because otherwise browsers would draw a focus frame around one half.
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
