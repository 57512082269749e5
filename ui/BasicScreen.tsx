/*
 * Puts a status strip above a page's content and wraps both in the back-key handler. Without
 * `onBackPress`, the default handler returns undefined, which `HandleBack` doesn't count as
 * handled, so the navigator goes back. While a `PageCover` lies over the page, the content stays
 * mounted but is hidden from screen readers.
 */
import type { ReactNode } from 'react';
import { type StatusBarStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AppNavigation } from '../core/navigation/AppNavigation';
import { type BackHandler, HandleBack } from './HandleBack';
import { TitledPage } from './headers/PageTitle';
import { useIsCovered } from './PageCover';
import { StatusStrip } from './StatusStrip';

export interface BasicScreenProps {
  children?: ReactNode;
  navigation: Pick<AppNavigation, 'navigate'>;
  barStyle?: StatusBarStyle;
  statusBgColor?: string;
  hidden?: boolean;
  /**
   * Replaces the default `flex: 1` instead of adding to it, so a style that should still fill the
   * page must contain `flex: 1` itself.
   */
  containerStyle?: StyleProp<ViewStyle>;
  screenBgColor?: string;
  onBackPress?: BackHandler;
  showStatusBar?: boolean;
}

/** Renders the frame of a page: the status bar, and the handler of Android's back key. */
export function BasicScreen({
  children,
  barStyle = 'dark-content',
  statusBgColor = 'white',
  hidden = false,
  containerStyle = styles.fill,
  screenBgColor = 'white',
  onBackPress = () => {},
  showStatusBar = true,
}: BasicScreenProps) {
  const isCovered = useIsCovered();
  return (
    <HandleBack onBack={onBackPress}>
      <StatusStrip barStyle={barStyle} color={statusBgColor} hidden={hidden} hasHeight={showStatusBar} />
      <View aria-hidden={isCovered} style={[containerStyle, { backgroundColor: screenBgColor }]}>
        <TitledPage>{children}</TitledPage>
      </View>
    </HandleBack>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
