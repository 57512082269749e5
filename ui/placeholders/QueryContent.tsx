import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../AnnouncedText';
import { UnderlineButton } from '../buttons/UnderlineButton';
import { VynButton } from '../buttons/VynButton';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { ListError } from './ListError';

interface QueryContentProps {
  /** Name of the data in error messages, such as "your limits". */
  what: string;
  /** Error message, if "We couldn't read your limits." doesn't fit. */
  failure?: string;
  hasFailed?: boolean;
  /** True if the page has no other content. */
  isWholePage?: boolean;
  onRetry: () => void;
  placeholder: ReactNode;
  /** Content for the loaded data. Leave it empty until there is something to show. */
  children?: ReactNode;
}

/**
 * Shows data from the backend, or an error if the data couldn't be loaded. If older data is available, it stays visible
 * with a note that it may be out of date, because the customer must still be able to lock a card, for example.
 */
export const QueryContent = ({
  what,
  failure = `We couldn’t load ${what}.`,
  hasFailed = false,
  isWholePage = false,
  onRetry,
  placeholder,
  children,
}: QueryContentProps) => {
  // `Children.toArray` skips parts that are null or false because their data hasn't loaded yet.
  const isKnown = Children.toArray(children).length > 0;
  if (hasFailed && isWholePage && !isKnown)
    return (
      <ListError hasFailed header={failure} description="">
        <VynButton text="Retry" onPress={onRetry} />
      </ListError>
    );
  return (
    <>
      {hasFailed && (
        <View style={styles.failed}>
          <AnnouncedText size="xxs">
            {isKnown ? `We couldn’t update ${what}. You may be seeing old details.` : failure}
          </AnnouncedText>
          <UnderlineButton text="Retry" fontStyle="bold" onPress={onRetry} />
        </View>
      )}
      {isKnown ? children : !hasFailed && placeholder}
    </>
  );
};

const styles = StyleSheet.create({
  failed: {
    width: '100%',
    maxWidth: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_yellow_info,
  },
});
