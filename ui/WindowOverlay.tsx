import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { shell } from '../platform/shell';
import { THEME } from './theme/THEME';

interface WindowOverlayProps {
  /** False: a screen reader goes on reading what lies below. */
  isModal?: boolean;
  children: ReactNode;
}

/** The customer looks at the open apps, another one, or a question of the system. */
const isAppLeft = () => shell.appState() !== 'active';

/** An iPhone's layer over everything, also over those that opened before. */
export function WindowOverlay({ isModal = true, children }: WindowOverlayProps) {
  const isLeft = useSyncExternalStore(shell.onAppState, isAppLeft);
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      {/* An overlay keeps the order of its views only while it has one, and one that only places others is left out. */}
      <View collapsable={false} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {children}
        {/* The system blurs the pages in the picture among the open apps, and nothing that lies over them. */}
        {isLeft && <View testID="cover" style={styles.cover} />}
      </View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: THEME.bg_primary_background },
});
