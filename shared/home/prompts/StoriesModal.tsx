import { StyleSheet, View } from 'react-native';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { StoryContainer } from '../../stories/StoryContainer';

interface StoriesModalProps {
  isVisible: boolean;
  /** Whose story: "onboarding", "controls", "referral", "subscription", "vorEdov", "emi". */
  calledFrom: string;
  /** The last slide's button. */
  onFinish: () => void;
  onBackButton?: () => void;
}

/** One entry a slide; the player draws what it shows. */
const slides = (count: number) => Array.from({ length: count }, (_, index) => String(index + 1));

const STORY_SLIDES: Readonly<Record<string, string[]>> = {
  onboarding: slides(7),
  controls: slides(7),
  referral: slides(5),
  subscription: slides(4),
  vorEdov: slides(2),
  emi: slides(4),
};

/** A feature explained in slides, over the whole window. */
export function StoriesModal({ isVisible, calledFrom, onFinish, onBackButton }: StoriesModalProps) {
  return (
    <ModalLayer
      fills
      isVisible={isVisible}
      label="How it works"
      onClose={onBackButton}
      // The first story belongs to the way in; only a swipe skips it.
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
