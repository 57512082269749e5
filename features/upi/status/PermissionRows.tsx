import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { permissionsText } from './permissionsText';

const icons: Record<string, string> = {
  'Phone State': 'sim-card',
  'SMS Read & Write': 'email',
  Location: 'location-on',
};

export const PermissionRows = () => (
  <View style={styles.rows}>
    {permissionsText().map(({ header, subHeader }) => (
      <View key={header} accessible style={styles.row}>
        <View style={styles.icon}>
          <Icon name={icons[header]} size={20} color={THEME.waitlist_blue} />
        </View>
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
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  why: { lineHeight: 17 },
});
