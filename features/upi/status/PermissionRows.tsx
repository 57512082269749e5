/*
 * Lists the permissions that UPI asks for, each with an icon, a name and the reason. The rows
 * depend only on the platform: three on Android, one elsewhere. They don't read which permissions
 * are already granted, so a granted one is listed too.
 */
import { StyleSheet, View } from 'react-native';
import { os } from '../../../platform/os';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PermissionText {
  icon: string;
  /**
   * Also the React key of the row, so it must be unique within a list.
   */
  header: string;
  subHeader: string;
}

const location: PermissionText = {
  icon: 'location-on',
  header: 'Location',
  subHeader: 'To know the app location',
};
const android: PermissionText[] = [
  { icon: 'sim-card', header: 'Phone State', subHeader: 'To check SIM card availability in your device' },
  {
    icon: 'email',
    header: 'SMS Read & Write',
    subHeader: 'To send SMS for phone number and SIM card verification',
  },
  location,
];

/**
 * A function, so `os.name` is read at each render and not once at import. Tests can therefore
 * switch the platform.
 */
const permissionsText = (): PermissionText[] => (os.name === 'android' ? android : [location]);

/**
 * Each row is one accessible element, so a screen reader reads the name and the reason together.
 */
export const PermissionRows = () => (
  <View style={styles.rows}>
    {permissionsText().map(({ icon, header, subHeader }) => (
      <View key={header} accessible style={styles.row}>
        <RoundIcon name={icon} />
        <View style={styles.texts}>
          <VynText fontStyle="bold" textAlign="left">
            {header}
          </VynText>
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.why}>
            {subHeader}
          </VynText>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.r, marginVertical: DIMENSIONS.SPACING.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  why: { lineHeight: 17 },
});
