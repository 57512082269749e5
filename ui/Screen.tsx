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
  /** Shows a back arrow while the page loads, because iPhones have no back key. Android's key calls `onBackPress`. */
  onLoadingBack?: () => void;
  isError?: boolean;
  errorConfig?: Omit<ScreenErrorViewProps, 'handleErrorBackPress'>;
  /** Where Back leads from the error view: a route, or "pop" for the screen before. */
  onErrorBackScreen?: 'pop' | RouteName;
  /** Called by Back on the error view instead of leaving the page. */
  onErrorBackPress?: () => void;
  hasSafeArea?: boolean;
  /** The main action: it stays below what scrolls, and above the keyboard. False while there is none yet. */
  footer?: ReactNode;
}

/** The page wrapper: the loader, the error view or the content, whichever the screen's flags ask for. */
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
  // Fixed at the first draw: the error may change what the screen would answer later.
  const [errorBackScreen] = useState(onErrorBackScreen);
  const leaveError = () => {
    if (onErrorBackPress) onErrorBackPress();
    else if (errorBackScreen === 'pop') frame.navigation.goBack();
    else frame.navigation.navigate(errorBackScreen);
    return true;
  };

  // The dialog that asks to sign in again says why.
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
        // The status bar's strip already keeps the top free, and the error view reaches the bottom edge.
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
