import { StyleSheet, View } from 'react-native';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { StoryContainer } from '../../stories/StoryContainer';

interface StoriesModalProps {
  isVisible: boolean;
  /** Feature that the story explains: "onboarding", "controls", "referral", "subscription", "vorEdov" or "emi". */
  calledFrom: string;
  /** Called when the customer presses the button of the last slide. */
  onFinish: () => void;
  onBackButton?: () => void;
}

/** Creates one element for each slide, because `StoryContainer` only uses the length of the list. */
const slides = (count: number) => Array.from({ length: count }, (_, index) => String(index + 1));

const STORY_SLIDES: Readonly<Record<string, string[]>> = {
  onboarding: slides(7),
  controls: slides(7),
  referral: slides(5),
  subscription: slides(4),
  vorEdov: slides(2),
  emi: slides(4),
};

/** Shows a full-screen story that explains a feature. */
export function StoriesModal({ isVisible, calledFrom, onFinish, onBackButton }: StoriesModalProps) {
  return (
    <ModalLayer
      fills
      isVisible={isVisible}
      label="How it works"
      onClose={onBackButton}
      // The onboarding story can only be closed with a swipe, not with the back button.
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
