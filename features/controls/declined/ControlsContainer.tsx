import { StyleSheet, View } from 'react-native';
import { type ControlState, getTextProps, isLockedByParent } from '../../../shared/controls/controlState';
import type { Domain } from '../../../shared/controls/limits';
import { questionTexts } from '../../../shared/controls/questionTexts';
import { useParentsName } from '../../../shared/family/familyList';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { SquareCheckBox } from '../../../ui/forms/SquareCheckBox';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RemedyPage } from './RemedyPage';
import type { ControlEntry } from './remedyEntries';
import { useInternationalDeclined } from './useInternationalDeclined';

interface ControlRowProps {
  header: string;
  subHeader: string;
  enabled: boolean;
  /** Reason why the customer can't change the control. Undefined if they can change it. */
  lock?: ControlState;
  onPress: () => void;
}

const ControlRow = ({ header, subHeader, enabled, lock, onPress }: ControlRowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <VynText fontStyle="bold" textAlign="left">
        {header}
      </VynText>
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
        {subHeader}
      </VynText>
    </View>
    {lock ? (
      <VynText size="xxs" fontStyle="semiBold" color={getTextProps(lock).color}>
        {getTextProps(lock).text}
      </VynText>
    ) : (
      <SquareCheckBox
        label={header}
        isChecked={enabled}
        onChange={onPress}
        size={TICK}
        CheckBoxStyle={styles.tick}
      />
    )}
  </View>
);

/** Returns a hint for controls that the main card holder has locked, such as "Ask Savita Rao to unlock …". */
const unlockedBy = ({ lock, channel }: ControlEntry, domain?: Domain) =>
  questionTexts({
    about: 'PARENTAL_LOCK',
    domain,
    id: lock === 'LOCKED_BY_PARENT' ? channel : undefined,
  }).subTitle;

/**
 * Shows the card controls that may have blocked the declined payment. These are the international controls if the
 * payment was international, otherwise the domestic controls.
 */
export function ControlsContainer() {
  const domain = useInternationalDeclined((state) => state.notice?.domain);
  const controls = useInternationalDeclined((state) => state.controls);
  const { enabledAll, onSelect, setControls } = useInternationalDeclined.getState();
  // Re-renders when the main card holder's name is loaded, because `unlockedBy` returns a text with this name.
  useParentsName();
  const own = controls.filter(({ lock }) => !lock);
  const areAllOn = own.every(({ enabled }) => enabled);
  const isChanged = own.some(({ enabled, isInForce }) => enabled !== isInForce);
  const familys = controls.find(({ lock }) => lock && isLockedByParent(lock));
  return (
    <RemedyPage
      type="CONTROLS"
      title={`Enable ${domain} transaction controls`}
      // The "Save Changes" button also works if all controls are already on. The dialog after saving then offers to
      // review the transaction limits, because they may have blocked the payment.
      isEmpty={own.length === 0 || !(areAllOn || isChanged)}
      onSave={setControls}
      note={familys && <InfoNoteContainer text={unlockedBy(familys, domain)} />}
    >
      {own.length > 0 && (
        <>
          <ControlRow
            header="Enable All"
            subHeader={`Select this to activate all ${domain} transaction controls`}
            enabled={areAllOn}
            onPress={enabledAll}
          />
          <View style={styles.line} />
        </>
      )}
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
