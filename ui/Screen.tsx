import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { AppNavigation } from '../core/navigation/AppNavigation';
import type { RouteName } from '../core/navigation/Routes';
import { useSessionExpiry } from '../core/session/sessionExpiry';
import { BasicScreen, type BasicScreenProps } from './BasicScreen';
import { ScreenErrorView, type ScreenErrorViewProps } from './errorPages/ScreenErrorView';
import { Footer } from './Footer';
import { LoaderWithBack } from './headers/LoaderWithBack';
import { AboveKeyboard } from './sheets/AboveKeyboard';
import { THEME } from './theme/THEME';
import { VynLoader } from './VynLoader';

export interface ScreenProps extends BasicScreenProps {
  navigation: Pick<AppNavigation, 'navigate' | 'goBack'>;
  isLoading?: boolean;
  /**
   * Called when the customer presses the back arrow of the loading page. Without this function, the loading page has no
   * arrow. Android's back key calls `onBackPress` instead.
   */
  onLoadingBack?: () => void;
  isError?: boolean;
  errorConfig?: Omit<ScreenErrorViewProps, 'handleErrorBackPress'>;
  /** Route that Back opens from the error view, or "pop" for the previous page. */
  onErrorBackScreen?: 'pop' | RouteName;
  /** Replaces the default action of Back on the error view, which leaves the page. */
  onErrorBackPress?: () => void;
  hasSafeArea?: boolean;
  /**
   * Main action of the page, below the scrolling content and above the keyboard. If the action appears later, pass
   * false until then instead of undefined, so that the content isn't remounted.
   */
  footer?: ReactNode;
}

/** Renders a page: the loader, the error view or the content, depending on `isLoading` and `isError`. */
export function Screen({
  isLoading = false,
  onLoadingBack,
  isError = false,
  errorConfig,
  onErrorBackScreen = 'pop',
  onErrorBackPress,
  hasSafeArea = false,
  footer,
  children,
  onBackPress,
  barStyle,
  statusBgColor,
  ...frame
}: ScreenProps) {
  // Keeps the initial route, because the page may pass another route once it has an error.
  const [errorBackScreen] = useState(onErrorBackScreen);
  const leaveError = () => {
    if (onErrorBackPress) onErrorBackPress();
    else if (errorBackScreen === 'pop') frame.navigation.goBack();
    else frame.navigation.navigate(errorBackScreen);
    return true;
  };

  // The error view is hidden while the session expired dialog is open, because the dialog already explains the error.
  const isSignInDue = useSessionExpiry((state) => state.isExpired);
  const content = isError ? (
    !isSignInDue && <ScreenErrorView {...errorConfig} handleErrorBackPress={leaveError} />
  ) : footer === undefined ? (
    children
  ) : (
    <AboveKeyboard style={styles.fill}>
      {children}
      {footer && <Footer ground={frame.screenBgColor ?? THEME.bg_white}>{footer}</Footer>}
    </AboveKeyboard>
  );

  return (
    <BasicScreen
      {...frame}
      onBackPress={isError ? leaveError : onBackPress}
      barStyle={isError ? 'dark-content' : barStyle}
      statusBgColor={isError ? 'white' : statusBgColor}
    >
      {isLoading && (onLoadingBack ? <LoaderWithBack onBack={onLoadingBack} /> : <VynLoader />)}
      {!isLoading && hasSafeArea && (
        // `StatusStrip` reserves the top of the safe area. `Footer` adds the bottom itself, and the error view extends
        // to the bottom edge.
        <SafeAreaView
          edges={footer || isError ? ['left', 'right'] : ['bottom', 'left', 'right']}
          style={styles.fill}
        >
          {content}
        </SafeAreaView>
      )}
      {!isLoading && !hasSafeArea && content}
    </BasicScreen>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
