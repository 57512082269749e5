/*
 * Lays out a final page in two parts: a scrolling area with the picture, the title, the paragraphs
 * and the link, and below it a footer that stays in place. The handler for the back key returns
 * true, which marks the key press as handled.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { BasicScreen } from '../../ui/BasicScreen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../ui/theme/THEME';
import { useInsets } from '../../ui/useInsets';
import { VynText } from '../../ui/VynText';

interface EndPageProps {
  picture: ReactNode;
  title: string;
  /**
   * Each text also serves as its React key, so the paragraphs of one page must differ from each
   * other.
   */
  paragraphs: readonly string[];
  /** Under the words. */
  link?: ReactNode;
  /** The way on, at the foot. */
  children?: ReactNode;
}

/** A page on which the application stops, for now or for good. The back key does nothing: behind it lies nothing. */
export function EndPage({ picture, title, paragraphs, link, children }: EndPageProps) {
  // Added to the padding of the footer, so that the buttons stay above the system's area at the
  // bottom of the screen.
  const { bottom } = useInsets();
  return (
    <BasicScreen navigation={useNavigation()} onBackPress={() => true}>
      <ScrollView contentContainerStyle={styles.page}>
        {picture}
        <VynText size="xl" fontStyle="bold" accessibilityRole="header" style={styles.title}>
          {title}
        </VynText>
        {paragraphs.map((paragraph) => (
          <VynText key={paragraph} size="s" color={THEME.text_body_main} style={styles.text}>
            {paragraph}
          </VynText>
        ))}
        {link}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>{children}</View>
    </BasicScreen>
  );
}

/**
 * `flexGrow` stretches the content to at least the height of the scrolling area. Short pages are
 * therefore centred, while long ones can still scroll.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  title: { width: SCREEN_WIDTH * 0.8, lineHeight: 32 },
  text: { width: SCREEN_WIDTH * 0.8, lineHeight: 23 },
  foot: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingTop: DIMENSIONS.SPACING.s },
});
