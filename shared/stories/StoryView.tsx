import { StyleSheet, View } from 'react-native';
import { analytics } from '../../platform/analytics';
import { AnnouncedText } from '../../ui/AnnouncedText';
import { Button } from '../../ui/buttons/Button';
import { Touchable } from '../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../ui/theme/THEME';
import { useInsets } from '../../ui/useInsets';
import { VynText } from '../../ui/VynText';
import { StoryIllustration } from './StoryIllustration';
import { storySlide } from './storySlide';

interface StoryViewProps {
  /**
   * Array with one element for each slide. Only its length is used, because the slides have their own illustrations.
   */
  images: readonly unknown[];
  progressIndex: number;
  /** Name of the feature that opens the story, such as "emi". `storySlide` has the slides for each name. */
  calledFrom: string;
  onFinish: () => void;
}

/** Shows the current slide of a story. The last slide has a button that closes the story. */
export function StoryView({ images, progressIndex, calledFrom, onFinish }: StoryViewProps) {
  const slide = storySlide(calledFrom, progressIndex);
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {slide && (
        <View pointerEvents="none" style={styles.slide}>
          <StoryIllustration icon={slide.icon} />
          <AnnouncedText size="xl" fontStyle="bold" accessibilityRole="header">
            {slide.title}
          </AnnouncedText>
          <AnnouncedText size="m" color={THEME.text_body_main} style={styles.text}>
            {slide.text}
          </AnnouncedText>
        </View>
      )}
      <WayOut isLast={progressIndex === images.length - 1} calledFrom={calledFrom} onFinish={onFinish} />
    </View>
  );
}

interface WayOutProps extends Pick<StoryViewProps, 'calledFrom' | 'onFinish'> {
  isLast: boolean;
}

/** Names of the stories that the customer can skip before the last slide. */
const skippable: readonly string[] = ['subscription', 'vynTrips'];

function WayOut({ isLast, calledFrom, onFinish }: WayOutProps) {
  const { bottom } = useInsets();
  const isSubscription = calledFrom === 'subscription';
  if (!isLast) {
    if (!skippable.includes(calledFrom)) return null;
    return (
      <Touchable hitSlop={12} onPress={onFinish} style={[styles.wayOut, { bottom: 20 + bottom }]}>
        <VynText fontStyle="semiBold" color="primary" underline>
          Skip
        </VynText>
      </Touchable>
    );
  }

  const isOnboarding = calledFrom === 'onboarding';
  const finish = () => {
    if (isOnboarding || calledFrom === 'controls') analytics.event('Action_ZetaGetStarted');
    onFinish();
  };
  return (
    <View style={[styles.wayOut, { bottom: (isSubscription ? 20 : 50) + bottom }]}>
      <Button
        text={isOnboarding ? 'Get Started' : isSubscription ? 'Got it' : 'Got It'}
        width={isOnboarding ? 180 : 115}
        height={40}
        onPress={finish}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { width: SCREEN_WIDTH * 0.75, lineHeight: 24 },
  wayOut: { position: 'absolute', alignSelf: 'center' },
});
