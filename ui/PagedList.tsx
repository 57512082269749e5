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
  /** What `createInfiniteQuery` knows of the list. */
  pages: { rows: readonly Row[] | undefined; isLoading: boolean; hasFailed: boolean; nextPage: number };
  /** Asks for the next page, or again for the one that couldn't be read. */
  fetchNextPage: () => void;
  /** "your purchases" */
  what: string;
  idOf: (row: Row) => string;
  /** Of every row, its separator included. */
  rowHeight: number;
  renderItem: ListRenderItem<Row>;
  header?: ReactElement | null;
  /** Stands in the place of an empty list. */
  none: ReactElement;
}

/** A list that goes on as far as somebody scrolls. */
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
      // Three screens ahead: a customer who scrolls on doesn't get to the end before the next page has come.
      onEndReachedThreshold={3}
      // A page that failed isn't asked for again and again while the customer looks on.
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
            <VynText color={THEME.text_body_main}>We couldn’t load more</VynText>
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
