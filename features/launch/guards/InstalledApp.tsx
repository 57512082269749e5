/*
 * Draws one row of a warning list: the app's logo, its name and a chevron, with the whole row
 * acting as a button that asks the native guard to open the settings for `appId`.
 */
import { Image, StyleSheet } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ScreenRecordGuard } from './ScreenRecordGuard';
import type { HarmfulApp } from './usePreventionStore';

/** Opens the phone's settings of that app, where it can be removed. */
export function InstalledApp({ appName = '', appLogo, appId }: HarmfulApp) {
  // A rejected launch is swallowed, so the row shows no message and leaves no unhandled rejection.
  // An undefined `appName` becomes an empty string, which keeps "undefined" out of the label.
  return (
    <Touchable
      label={`Settings of ${appName}`}
      onPress={() => ScreenRecordGuard.launchAppSetting(appId).catch(() => {})}
      style={styles.row}
    >
      <Image source={{ uri: `data:image/jpeg;base64,${appLogo}` }} style={styles.logo} />
      <VynText size="xxs" fontStyle="medium" textAlign="left" numberOfLines={2} style={styles.name}>
        {appName}
      </VynText>
      <Icon name="chevron-right" size={20} color={THEME.text_black} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: DIMENSIONS.SPACING.sm },
  logo: { width: 40, height: 40, borderRadius: 10, backgroundColor: THEME.bg_grey },
  name: { flex: 1 },
});
