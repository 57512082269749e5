import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DIMENSIONS } from '../../ui/theme/THEME';
import { useInsets } from '../../ui/useInsets';
import { type BarStyle, StoryProgress } from './StoryProgress';
import { StoryView } from './StoryView';

interface StoryContainerProps {
  visible: boolean;
  /**
   * Array with one element for each slide. Only its length is used, because the slides have their own illustrations.
   */
  images: readonly unknown[];
  /**
   * Time in which the slide's progress bar fills by one percent, in milliseconds. 20 means that a slide is visible for
   * two seconds.
   */
  duration?: number;
  barStyle: BarStyle;
  containerStyle?: StyleProp<ViewStyle>;
  /** Name of the feature that opens the story, such as "emi". `storySlide` has the slides for each name. */
  calledFrom: string;
  /** Called when the customer taps the button that closes the story. Stories never close automatically. */
  onFinish: () => void;
}

/**
 * Shows the slides of a story, one after the other. The customer taps the left or right half to change the slide, and
 * holds a finger on the story to pause it.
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
    // This view takes the initial focus. Otherwise browsers would draw a focus outline around one half of the story.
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
