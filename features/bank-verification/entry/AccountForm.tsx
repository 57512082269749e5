/*
 * Renders the form for a bank account number and its IFSC, and swaps it for a bank and branch
 * search while the customer looks for the code. The entry belongs to the parent: an edit copies
 * the `entry` prop, changes the fields concerned and hands the whole object to `setEntry`. The
 * bank names come from the shared `bankNames` store, which is asked for its list on mount, and the
 * search is offered only once that list is there. The state kept here says only whether the search
 * is open.
 */
import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { TOUCH_SIZE } from '../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { IfscSearch } from '../../../ui/forms/IfscSearch';
import { InputField } from '../../../ui/forms/InputField';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RippleButton } from '../RippleButton';
import { type AccountEntry, digitsOf, isComplete } from './accountEntry';
import { bankNames, readBranches, tellListFailure } from './branches';

interface AccountFormProps {
  header: string;
  subtitle?: string;
  /** Shows the way back to the page before. */
  canLeave?: boolean;
  /**
   * The form keeps no copy of this, so the parent must pass back what `setEntry` receives or typed
   * text is lost.
   */
  entry: AccountEntry;
  setEntry: (entry: AccountEntry) => void;
  onSearchOpened: () => void;
  onContinue: () => void;
  /** What a page adds between the fields and the button, and below it. */
  children?: ReactNode;
  footer?: ReactNode;
}

/** An account's number, twice, and its IFSC, typed or searched for. */
export function AccountForm({ header, subtitle, entry, setEntry, ...props }: AccountFormProps) {
  const navigation = useNavigation();
  // Falsy until the list has arrived. The customer can type the IFSC without it.
  const banks = bankNames.use((state) => state.data);
  const [isSearching, setIsSearching] = useState(false);
  useEffect(() => {
    bankNames.get().catch((error) => tellListFailure(error, 'getting Bank List'));
  }, []);

  // This return comes after the hooks, so they run in the same order in both views. The typed
  // numbers survive the search because the parent holds them.
  if (isSearching && banks)
    return (
      <IfscSearch
        banks={banks}
        readBranches={readBranches}
        onClose={() => setIsSearching(false)}
        onChoose={({ ifsc, branch }) => {
          // The code and its branch are set together, because the branch name is displayed under
          // the IFSC field.
          setEntry({ ...entry, ifsc, branchName: branch });
          setIsSearching(false);
        }}
      />
    );

  // Builds the setter for one of the two number fields, so both store the result of `digitsOf` and
  // not the raw text.
  const number = (name: 'accNo' | 'reEnterAccNo') => (text: string) =>
    setEntry({ ...entry, [name]: digitsOf(text) });
  // The second number is marked wrong only when it is at least as long as the first: with 1234
  // above, 12 shows no error yet, but 1243 does. Typing in the IFSC field clears the branch name,
  // because it described the code chosen before.
  return (
    <AboveKeyboard style={styles.fill}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        {props.canLeave && <RippleButton size={TOUCH_SIZE / 2} color={palette.ink} navigation={navigation} />}
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          {header}
        </VynText>
        {subtitle && <VynText color={THEME.text_body_main}>{subtitle}</VynText>}
        <InputField
          label="Account Number"
          keyboardType="number-pad"
          maxLength={24}
          value={entry.accNo}
          setValue={number('accNo')}
        />
        <InputField
          label="Re-enter Account Number"
          keyboardType="number-pad"
          maxLength={24}
          value={entry.reEnterAccNo}
          setValue={number('reEnterAccNo')}
          isError={entry.reEnterAccNo.length >= entry.accNo.length && entry.reEnterAccNo !== entry.accNo}
          errMsg="The two numbers are not the same"
        />
        <InputField
          label="IFSC"
          autoCapitalize="characters"
          maxLength={13}
          value={entry.ifsc}
          setValue={(ifsc) => setEntry({ ...entry, ifsc, branchName: '' })}
          exampleText={entry.branchName}
        />
        {banks && (
          <UnderlineButton
            text="Search for IFSC"
            color="primary"
            onPress={() => {
              props.onSearchOpened();
              setIsSearching(true);
            }}
          />
        )}
        {props.children}
        <VynButton
          text="Continue"
          type={isComplete(entry) ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={props.onContinue}
        />
        {props.footer}
      </ScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
