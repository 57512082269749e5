/*
 * Shows a heading and a card that opens the story about the travel planner, logging
 * `StoryBannerClick` on the way.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { EntryCard } from './EntryCard';

/**
 * The coloured word is nested inside the heading's text so that it flows and wraps with the rest
 * of the sentence. The explicit `{' '}` are needed because JSX drops whitespace at line breaks,
 * which would join the words.
 */
export const VynTripsStoryBanner = () => (
  <View style={styles.section}>
    <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
      Unlock the{' '}
      <VynText size="m" fontStyle="bold" color="primary">
        Vynderlust
      </VynText>{' '}
      in you!
    </VynText>
    <EntryCard
      text="Why travel with VynTrips"
      to="VynTripsStory"
      action="StoryBannerClick"
      backgroundColor={THEME.bg_blue_tint}
    >
      <Icon name="chevron-right" size={16} color={THEME.color_spends} />
    </EntryCard>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.sm },
  title: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
});
