import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { shell } from '../platform/shell';
import { THEME } from './theme/THEME';

interface WindowOverlayProps {
  /** False if screen readers should also read the content below the overlay. */
  isModal?: boolean;
  children: ReactNode;
}

/** Returns true while another app, the app switcher or a system dialog is in front of the app. */
const isAppLeft = () => shell.appState() !== 'active';

/** Renders its children above everything else on iOS, including overlays that are already open. */
export function WindowOverlay({ isModal = true, children }: WindowOverlayProps) {
  const isLeft = useSyncExternalStore(shell.onAppState, isAppLeft);
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>
      {/*
       * The overlay only keeps its children in the right order if they have one common parent. `collapsable={false}`
       * keeps React Native from removing this parent view.
       */}
      <View collapsable={false} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {children}
        {/* Hides the content in the app switcher. iOS blurs only the pages there, not the overlays above them. */}
        {isLeft && <View testID="cover" style={styles.cover} />}
      </View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: THEME.bg_primary_background },
});
