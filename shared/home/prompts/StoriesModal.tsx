import { StyleSheet, View } from 'react-native';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { StoryContainer } from '../../stories/StoryContainer';

interface StoriesModalProps {
  isVisible: boolean;
  /** Feature that the story explains: "onboarding", "controls", "referral", "subscription", "vorEdov" or "emi". */
  calledFrom: string;
  /** Called when the customer presses the button on the last slide. */
  onFinish: () => void;
  onBackButton?: () => void;
}

/** Returns a list with `count` elements. Their values don't matter, because `StoryContainer` only uses the length. */
const slides = (count: number) => Array.from({ length: count }, (_, index) => String(index + 1));

const STORY_SLIDES: Readonly<Record<string, string[]>> = {
  onboarding: slides(7),
  controls: slides(7),
  referral: slides(5),
  subscription: slides(4),
  vorEdov: slides(2),
  emi: slides(4),
};

/** Explains a feature in several full-screen slides, like the stories of a social network. */
export function StoriesModal({ isVisible, calledFrom, onFinish, onBackButton }: StoriesModalProps) {
  return (
    <ModalLayer
      fills
      isVisible={isVisible}
      label="How it works"
      onClose={onBackButton}
      // Disables the back button for the onboarding story. The customer can close this story only with a swipe.
      onBack={calledFrom === 'onboarding' ? () => {} : undefined}
      swipe="down"
      backdropColor={`${THEME.bg_black}CC`}
    >
      <View style={styles.window}>
        <StoryContainer
          visible={isVisible}
          images={STORY_SLIDES[calledFrom] ?? STORY_SLIDES.emi}
          duration={25}
          barStyle={{ barInActiveColor: '#cccecf', barActiveColor: THEME.tabs_top_primary, barHeight: 5 }}
          containerStyle={styles.window}
          calledFrom={calledFrom}
          onFinish={onFinish}
        />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  window: { width: SCREEN_WIDTH, flex: 1, backgroundColor: THEME.bg_white },
});
