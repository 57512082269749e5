/*
 * Renders the bank account fields and, on request, replaces them with the IFSC search. The parent
 * owns the entry: each change passes a complete new `AccountEntry` to `setEntry`, and the form
 * itself only remembers whether the search is open. The bank names come from the shared
 * `bankNames` query, and the search is offered only once they are loaded. Continue becomes active
 * when `isComplete` accepts the entry.
 */
import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Footer } from '../../../ui/Footer';
import { IfscSearch } from '../../../ui/forms/IfscSearch';
import { InputField } from '../../../ui/forms/InputField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type AccountEntry, digitsOf, isComplete } from './accountEntry';
import { bankNames, readBranches, showListErrorToast } from './branches';

interface AccountFormProps {
  header: string;
  subtitle?: string;
  onBack?: () => void;
  entry: AccountEntry;
  setEntry: (entry: AccountEntry) => void;
  /**
   * Called just before the search replaces the form, so the parent can react to the opening.
   */
  onSearchOpened: () => void;
  onContinue: () => void;
  /** Additional content below the fields. */
  children?: ReactNode;
}

/**
 * Shows the form for a bank account. The account number must be entered twice, and the customer can search for the
 * IFSC.
 */
export function AccountForm({ header, subtitle, entry, setEntry, ...props }: AccountFormProps) {
  const banks = bankNames.useData((state) => state.data);
  const [isSearching, setIsSearching] = useState(false);
  // Requests the bank names when the form mounts. A failure only shows a toast, because the IFSC
  // can still be typed by hand.
  useEffect(() => {
    bankNames.ensureData().catch((error) => showListErrorToast(error, 'getting Bank List'));
  }, []);

  // This early return has to stay below the hooks, since React needs the same hooks to run on
  // every render.
  if (isSearching && banks)
    return (
      <IfscSearch
        banks={banks}
        readBranches={readBranches}
        onClose={() => setIsSearching(false)}
        onChoose={({ ifsc, branch }) => {
          // Sets the code and its branch together. Typing in the IFSC field clears `branchName`
          // again, so an edited code isn't shown with the branch of the old one.
          setEntry({ ...entry, ifsc, branchName: branch });
          setIsSearching(false);
        }}
      />
    );

  // Strips everything but digits, so a pasted "1234 5678-9012" is stored as "123456789012". The
  // field's limit of 24 characters leaves room for such separators, while `isComplete` accepts 9
  // to 18 digits.
  const number = (name: 'accNo' | 'reEnterAccNo') => (text: string) =>
    setEntry({ ...entry, [name]: digitsOf(text) });
  // The mismatch error waits until the second number is at least as long as the first. With
  // "123456789" above, "1234" shows no error yet, but "123456780" does.
  return (
    <AboveKeyboard style={styles.fill}>
      <CommonHeader text={header} showBack={props.onBack !== undefined} onBackPress={props.onBack} />
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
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
          errMsg="The account numbers don’t match"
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
            onPress={() => {
              props.onSearchOpened();
              setIsSearching(true);
            }}
          />
        )}
        {props.children}
      </ScrollView>
      <Footer>
        <VynButton
          text="Continue"
          type={isComplete(entry) ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={props.onContinue}
        />
      </Footer>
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
