import { StyleSheet } from 'react-native';
import { settings } from '../../../core/settings';
import { THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';

/** The flag of a country by its code, in capitals or not. */
export const Flag = ({ code }: { code: string | undefined }) => (
  <VynStoreImage
    uri={code && `${settings.assetUrl}/assets/icons/Flags/4x3/${encodeURIComponent(code.toLowerCase())}.svg`}
    containerStyle={styles.flag}
  />
);

const styles = StyleSheet.create({
  // Many are white at an edge.
  flag: { width: 24, height: 24, borderRadius: 12, borderWidth: 0.5, borderColor: THEME.button_inactive },
});
