import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from './AnnouncedText';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from './theme/THEME';

export interface MessageProps {
  picture: ReactNode;
  title?: string;
  /** Element between the title and the paragraphs, such as an amount. */
  subject?: ReactNode;
  paragraphs?: readonly string[];
  /** Elements below the paragraphs, such as a link or a note. */
  children?: ReactNode;
}

/** Shows the result of an action or a short explanation: a picture above a title and a text. */
export const Message = ({ picture, title, subject, paragraphs = [], children }: MessageProps) => (
  <View style={styles.column}>
    {picture}
    {title && (
      <AnnouncedText size="xl" fontStyle="bold" accessibilityRole="header" style={styles.title}>
        {title}
      </AnnouncedText>
    )}
    {subject}
    {paragraphs.map((paragraph) => (
      <AnnouncedText key={paragraph} size="s" color={THEME.text_body_main} style={styles.text}>
        {paragraph}
      </AnnouncedText>
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'center', gap: DIMENSIONS.SPACING.r },
  title: { width: SCREEN_WIDTH * 0.8, lineHeight: 32 },
  text: { width: SCREEN_WIDTH * 0.8, lineHeight: 23 },
});
