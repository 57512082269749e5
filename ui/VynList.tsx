import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { SCREEN_HEIGHT } from './theme/THEME';

interface VynListProps<Item> extends Omit<FlatListProps<Item>, 'getItemLayout'> {
  /** Of every row, its separator included. With it the list knows where each row lies without drawing it. */
  rowHeight: number;
  ref?: Ref<FlatList<Item>>;
}

/** A list whose rows are all of one height: ten thousand open as fast as fifty. */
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
