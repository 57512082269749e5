import type { ReactElement } from 'react';
import type { ListRenderItem } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { tinted, VynButton, VynButtonWidthSize } from './buttons/VynButton';
import { FooterLoader } from './placeholders/FooterLoader';
import { ListError } from './placeholders/ListError';
import { ListLoader } from './placeholders/ListLoader';
import { QueryContent } from './placeholders/QueryContent';
import { DIMENSIONS, THEME } from './theme/THEME';
import { VynList } from './VynList';
import { VynText } from './VynText';

interface PagedListProps<Row> {
  /** State of the list, which the `useData` function of `createInfiniteQuery` returns. */
  pages: { rows: readonly Row[] | undefined; isLoading: boolean; hasFailed: boolean; nextPage: number };
  /** Fetches the next page, or retries the page that couldn't be loaded. */
  fetchNextPage: () => void;
  /** Name of the list in error messages, such as "your purchases". */
  what: string;
  idOf: (row: Row) => string;
  /** Height of each row, including the separator. */
  rowHeight: number;
  renderItem: ListRenderItem<Row>;
  header?: ReactElement | null;
  /** Element to show if the list is empty. */
  none: ReactElement;
}

export function PagedList<Row>({
  pages: { rows, isLoading, hasFailed, nextPage },
  fetchNextPage,
  what,
  idOf,
  header,
  none,
  ...list
}: PagedListProps<Row>) {
  const isCutShort = rows !== undefined && hasFailed && nextPage > 0;
  return (
    <VynList<Row>
      {...list}
      data={rows ?? []}
      keyExtractor={idOf}
      showsVerticalScrollIndicator={false}
      // Loads the next page three screens before the end of the list, so that the customer doesn't have to wait.
      onEndReachedThreshold={3}
      // If a page couldn't be loaded, it isn't fetched again automatically, because it could fail again and again. The
      // customer can tap "Try again".
      onEndReached={() => !hasFailed && fetchNextPage()}
      ListHeaderComponent={
        <>
          {header}
          {rows && hasFailed && !isCutShort && (
            <QueryContent what={what} hasFailed onRetry={fetchNextPage} placeholder={null}>
              <View />
            </QueryContent>
          )}
        </>
      }
      ListEmptyComponent={
        rows ? (
          none
        ) : hasFailed ? (
          <ListError
            hasFailed
            header={`We couldn’t load ${what}`}
            description="Please try again in a moment."
          >
            <VynButton text="Try again" onPress={fetchNextPage} />
          </ListError>
        ) : (
          <ListLoader />
        )
      }
      ListFooterComponent={
        isCutShort ? (
          <View style={styles.footer}>
            <VynText color={THEME.text_body_main}>We couldn’t load the rest of this list</VynText>
            <VynButton
              text="Try again"
              {...tinted}
              width={VynButtonWidthSize.MEDIUM}
              onPress={fetchNextPage}
            />
          </View>
        ) : (
          <FooterLoader refreshing={isLoading && nextPage > 0} />
        )
      }
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({
  rows: { paddingBottom: DIMENSIONS.SPACING.l },
  footer: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.r },
});
