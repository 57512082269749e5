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
  /** Error message to show instead of the default message "We couldn't load …". */
  failure?: string;
  hasFailed?: boolean;
  /** True if the page has no other content. */
  isWholePage?: boolean;
  onRetry: () => void;
  placeholder: ReactNode;
  /** Content that shows the loaded data. Pass nothing or false until the data is loaded. */
  children?: ReactNode;
}

/**
 * Shows data from the backend, or an error with a "Retry" button. If refetching fails, the old data stays visible with
 * a note that it may be out of date, so that the customer can still use the page.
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
  // `Children.toArray` ignores null and false, which the page passes until the data is loaded.
  const isKnown = Children.toArray(children).length > 0;
  if (hasFailed && isWholePage && !isKnown)
    return (
      <ListError hasFailed header={failure} description="">
        <VynButton text="Retry" isHarmless onPress={onRetry} />
      </ListError>
    );
  return (
    <>
      {hasFailed && (
        <View style={styles.failed}>
          <AnnouncedText size="xxs">
            {isKnown ? `We couldn’t update ${what}. You may be seeing old details.` : failure}
          </AnnouncedText>
          <UnderlineButton text="Retry" fontStyle="bold" isHarmless onPress={onRetry} />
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
