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
   * Called when the customer taps the back arrow of the loading page. Without this function, the loading page has no
   * back arrow. Android's back key calls `onBackPress` instead.
   */
  onLoadingBack?: () => void;
  isError?: boolean;
  errorConfig?: Omit<ScreenErrorViewProps, 'handleErrorBackPress'>;
  /** Page that opens if the customer goes back from the error view. "pop" is the previous page. */
  onErrorBackScreen?: 'pop' | RouteName;
  /** Called if the customer goes back from the error view. By default, `onErrorBackScreen` opens. */
  onErrorBackPress?: () => void;
  hasSafeArea?: boolean;
  /**
   * Main button of the page, below the scrolling content and above the keyboard. If the button appears later, pass
   * false until then instead of undefined, because undefined would remount the content.
   */
  footer?: ReactNode;
}

/**
 * Renders a page. While `isLoading` or `isError` is true, the loader or the error view replaces the children, so their
 * state is lost.
 */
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
  // Page that opens if the customer goes back from the error view. Later changes of `onErrorBackScreen` are ignored.
  const [errorBackScreen] = useState(onErrorBackScreen);
  const leaveError = () => {
    if (onErrorBackPress) onErrorBackPress();
    else if (errorBackScreen === 'pop') frame.navigation.goBack();
    else frame.navigation.navigate(errorBackScreen);
    return true;
  };

  // Hides the error view while the session expired dialog is open, because the dialog already explains the error.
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
        // Leaves out the edges that are already filled: the top by `StatusStrip`, and the bottom by a footer or the
        // error view.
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
