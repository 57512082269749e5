import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface PerforationProps {
  /** Diameter of the round notches at both ends of the tear-off line. */
  notch: number;
  /** Background colour behind the ticket. The notches have this colour, so that they look like holes. */
  ground: string;
}

/** Shows the dashed tear-off line of a ticket. */
export const Perforation = ({ notch, ground }: PerforationProps) => {
  const cut = { width: notch, height: notch, borderRadius: notch / 2, backgroundColor: ground };
  return (
    <View style={[styles.perforation, { height: notch }]}>
      <View style={[cut, { marginLeft: -notch / 2 }]} />
      <DashedLine style={styles.line} />
      <View style={[cut, { marginRight: -notch / 2 }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  perforation: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
  },
  line: { flex: 1 },
});
