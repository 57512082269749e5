import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '../AnnouncedText';
import { ErrorIllustration } from '../illustrations/ErrorIllustration';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { EmptyListIllustration } from './EmptyListIllustration';

interface ListErrorProps {
  header?: string;
  /** Text below the header. Pass "" to show only the header. */
  description?: string;
  /** True if the list couldn't be loaded, false if it is empty. */
  hasFailed?: boolean;
  /** Button below the texts. */
  children?: ReactNode;
}

/** Shows a message in place of a list that is empty or couldn't be loaded. */
export function ListError({
  header = 'Sorry, no items were found!',
  description = "Please try another category or come back later as we're launching exciting new gift cards every day!",
  hasFailed = false,
  children,
}: ListErrorProps) {
  useAnnouncement(hasFailed && header);
  useAnnouncement(hasFailed && description);
  return (
    <View style={styles.column}>
      {hasFailed ? (
        <ErrorIllustration width={SCREEN_WIDTH / 2} />
      ) : (
        <EmptyListIllustration size={SCREEN_WIDTH / 2} />
      )}
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold">
          {header}
        </VynText>
        {description !== '' && <VynText color={THEME.text_body_main}>{description}</VynText>}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Makes the message as wide as the screen, even inside a narrower container.
  column: {
    alignSelf: 'center',
    alignItems: 'center',
    width: SCREEN_WIDTH,
    gap: THEME.SPACING.r,
    paddingVertical: '5%',
  },
  texts: { width: '80%', gap: THEME.SPACING.s },
});
