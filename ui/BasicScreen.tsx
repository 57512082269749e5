import type { ReactNode } from 'react';
import { type StatusBarStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AppNavigator } from '../core/navigation/AppNavigator';
import { SessionExpiredModal } from './errorPages/SessionExpiredModal';
import { type BackHandler, HandleBack } from './HandleBack';
import { StatusStrip } from './StatusStrip';

export interface BasicScreenProps {
  children?: ReactNode;
  navigation: Pick<AppNavigator, 'navigate'>;
  barStyle?: StatusBarStyle;
  statusBgColor?: string;
  hidden?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  screenBgColor?: string;
  onBackPress?: BackHandler;
  showSessionExpiredModal?: boolean;
  showStatusBar?: boolean;
}

/** The frame of a page: status bar, back key and the dialog for an expired session. */
export function BasicScreen({
  children,
  navigation,
  barStyle = 'dark-content',
  statusBgColor = 'white',
  hidden = false,
  containerStyle = styles.fill,
  screenBgColor = 'white',
  onBackPress = () => {},
  showSessionExpiredModal = false,
  showStatusBar = true,
}: BasicScreenProps) {
  return (
    <HandleBack onBack={onBackPress}>
      {showStatusBar && <StatusStrip barStyle={barStyle} color={statusBgColor} hidden={hidden} />}
      <View style={[containerStyle, { backgroundColor: screenBgColor }]}>
        <SessionExpiredModal navigation={navigation} showModal={showSessionExpiredModal} />
        {children}
      </View>
    </HandleBack>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
