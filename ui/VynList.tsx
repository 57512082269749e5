import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { SCREEN_HEIGHT } from './theme/THEME';

interface VynListProps<Item> extends Omit<FlatListProps<Item>, 'getItemLayout'> {
  /**
   * Height of each row, including the separator. The list uses the height to calculate row positions without rendering
   * the rows.
   */
  rowHeight: number;
  ref?: Ref<FlatList<Item>>;
}

/** Shows a list whose rows all have the same height. Long lists open as fast as short ones. */
export function VynList<Item>({ rowHeight, ...rest }: VynListProps<Item>) {
  const rowsOnScreen = Math.ceil(SCREEN_HEIGHT / rowHeight);
  return (
    <FlatList
      initialNumToRender={rowsOnScreen}
      maxToRenderPerBatch={rowsOnScreen}
      updateCellsBatchingPeriod={16}
      windowSize={7}
      {...rest}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: rowHeight * index })}
    />
  );
}
