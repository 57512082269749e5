import { StyleSheet } from 'react-native';
import { settings } from '../../../core/settings';
import { THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';

/** Shows the flag of a country. `code` is the country code, in upper or lower case. */
export const Flag = ({ code }: { code: string | undefined }) => (
  <VynStoreImage
    uri={code && `${settings.assetUrl}/assets/icons/Flags/4x3/${encodeURIComponent(code.toLowerCase())}.svg`}
    containerStyle={styles.flag}
  />
);

const styles = StyleSheet.create({
  // Thin border, so that white flags are visible on a white page.
  flag: { width: 24, height: 24, borderRadius: 12, borderWidth: 0.5, borderColor: THEME.button_inactive },
});
