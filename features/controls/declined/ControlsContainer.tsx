import { StyleSheet, View } from 'react-native';
import { SquareCheckBox } from '../../../ui/forms/SquareCheckBox';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RemedyPage } from './RemedyPage';
import { useInternationalDeclined } from './useInternationalDeclined';

interface ControlRowProps {
  header: string;
  subHeader: string;
  enabled: boolean;
  onPress: () => void;
}

const ControlRow = ({ header, subHeader, enabled, onPress }: ControlRowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <VynText fontStyle="bold" textAlign="left">
        {header}
      </VynText>
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
        {subHeader}
      </VynText>
    </View>
    <SquareCheckBox
      label={header}
      isChecked={enabled}
      onChange={onPress}
      size={TICK}
      CheckBoxStyle={styles.tick}
    />
  </View>
);

/** What the card may do in the domain of the declined payment. */
export function ControlsContainer() {
  const domain = useInternationalDeclined((state) => state.notice?.domain);
  const controls = useInternationalDeclined((state) => state.controls);
  const { enabledAll, onSelect, setControls } = useInternationalDeclined.getState();
  return (
    <RemedyPage type="CONTROLS" title={`Enable ${domain} transaction controls`} onSave={setControls}>
      <ControlRow
        header="Enable All"
        subHeader={`Select this to activate all ${domain} transaction controls`}
        enabled={controls.length > 0 && controls.every(({ enabled }) => enabled)}
        onPress={enabledAll}
      />
      <View style={styles.line} />
      {controls.map((entry, index) => (
        <ControlRow key={entry.id} {...entry} onPress={() => onSelect(index)} />
      ))}
    </RemedyPage>
  );
}

const TICK = 26;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r, minHeight: 44 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  tick: { borderRadius: TICK / 2, marginRight: 0 },
  line: { height: 1, backgroundColor: THEME.borderColor },
});
