import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../AnnouncedText';
import { UnderlineButton } from '../buttons/UnderlineButton';
import { VynButton } from '../buttons/VynButton';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { ListError } from './ListError';

interface QueryContentProps {
  /** "your limits" */
  what: string;
  /** In the place of "We couldn't read your limits." */
  failure?: string;
  hasFailed?: boolean;
  /** The page has nothing else to show. */
  isWholePage?: boolean;
  onRetry: () => void;
  placeholder: ReactNode;
  /** Nothing until there is something to show. */
  children?: ReactNode;
}

/**
 * What was read from the backend, or that it couldn't be. What is known from before stays, for a lock must be within
 * reach, but nobody is left to believe that it is the latest.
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
  // Of several parts none may be there yet.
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
            {isKnown ? `This may be out of date: we couldn't check ${what}.` : failure}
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
