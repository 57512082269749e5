import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useKeyboard } from '../../core/helpers/useKeyboard';
import { SCREEN_HEIGHT } from '../theme/THEME';
import { useInsets } from '../useInsets';

/** Height that a sheet needs besides its content, for the drag handle and the padding. */
const SHEET_EDGES = 120;

interface SheetScrollProps {
  /** Element below the scrolling content that is always visible, such as the sheet's button. */
  footer?: ReactNode;
  children: ReactNode;
}

/** Returns the maximum height for the content of a sheet: the space between the status bar and the keyboard. */
export function useSheetRoom(): number {
  const { top, bottom } = useInsets();
  return SCREEN_HEIGHT - top - bottom - useKeyboard() - SHEET_EDGES;
}

/** Makes the content of a sheet scrollable if it is too high for the space above the keyboard. */
export function SheetScroll({ footer, children }: SheetScrollProps) {
  const [footHeight, setFootHeight] = useState(0);
  const room = useSheetRoom() - (footer ? footHeight : 0);
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={{ flexGrow: 0, maxHeight: Math.max(room, 120) }}
      >
        {children}
      </ScrollView>
      {footer && (
        <View onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}>{footer}</View>
      )}
    </>
  );
}
