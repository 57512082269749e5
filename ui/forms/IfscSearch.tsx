/*
 * Leads the customer through a bank search, a branch search and a confirmation. The step follows
 * from `bank` and `chosen`: with both null the banks are listed, with only `bank` set its
 * branches, and with `chosen` set the confirmation shows. Picking a bank starts `readBranches`,
 * whose result lands in `branches`, and `matching` narrows the current list by the typed text. The
 * parent hears of a branch only when the customer presses Confirm.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { HandleBack } from '../HandleBack';
import { CommonHeader } from '../headers/CommonHeader';
import { ListError } from '../placeholders/ListError';
import { AboveKeyboard } from '../sheets/AboveKeyboard';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynList } from '../VynList';
import { LoaderAnimation } from '../VynLoader';
import { VynText } from '../VynText';
import { SearchField } from './SearchField';

export interface Branch {
  branch: string;
  /**
   * Also the list key, so two branches with the same name stay apart if their codes differ.
   */
  ifsc: string;
}

interface IfscSearchProps {
  banks: readonly string[];
  /** Fetches the branches of a bank. Resolves with undefined if the branches couldn't be loaded. */
  readBranches: (bank: string) => Promise<readonly Branch[] | undefined>;
  onChoose: (branch: Branch) => void;
  onClose: () => void;
}

/**
 * Common form of a bank and a branch, so that one list can render both steps. Banks have no
 * `note`.
 */
interface Row {
  key: string;
  name: string;
  note?: string;
  press: () => void;
}

/**
 * Counted after trimming. The error text uses the same limit, so it can't appear before the search
 * has started.
 */
const LEAST = 3;
/**
 * Used both as `rowHeight` of the list and as the height in `styles.row`, which must agree.
 */
const ROW = 56;

/**
 * Returns the items whose names contain the search text, or no items if the search text has less than three characters.
 */
export function matching<Item>(
  items: readonly Item[],
  query: string,
  nameOf: (item: Item) => string,
): readonly Item[] {
  // Only outer spaces are removed and case is ignored: " ma " becomes "MA", which is too short and
  // finds nothing, while "mai" finds "Main Road".
  const wanted = query.trim().toUpperCase();
  return wanted.length < LEAST ? [] : items.filter((item) => nameOf(item).toUpperCase().includes(wanted));
}

/**
 * Finds the IFSC of a bank branch: the customer selects the bank, then the branch, and confirms. Render this component
 * in place of the form.
 */
export function IfscSearch({ banks, readBranches, onChoose, onClose }: IfscSearchProps) {
  const [bankQuery, setBankQuery] = useState('');
  const [branchQuery, setBranchQuery] = useState('');
  const [bank, setBank] = useState<string | null>(null);
  /** Branches of the selected bank. Null while they are loading, undefined if they couldn't be loaded. */
  const [branches, setBranches] = useState<readonly Branch[] | null | undefined>(null);
  // While this is set, `bank`, `branches` and the search text stay as they are, so going back
  // shows the same branch list again.
  const [chosen, setChosen] = useState<Branch | null>(null);
  /** Bank that the customer has selected last. If the branches of an earlier bank arrive late, they are ignored. */
  const newest = useRef<string | null>(null);

  const openBank = async (name: string) => {
    newest.current = name;
    setBank(name);
    setBranchQuery('');
    // Null switches to the loading state at once. Otherwise, the previous bank's branches would be
    // listed under the new bank, or a retry would keep showing the error.
    setBranches(null);
    const found = await readBranches(name);
    // Compares with the ref, because `bank` in this closure is still the value from the render
    // that created it. If the customer opens bank A, goes back and opens bank B, the ref holds B
    // when A's branches arrive, so they are dropped.
    if (newest.current === name) setBranches(found);
  };
  // Undoes one step per call: first the chosen branch, then the bank, and only from the bank list
  // does it close the search.
  const goBack = () => {
    if (chosen) setChosen(null);
    else if (bank) {
      // A load that is still running no longer matches the ref, so its result is ignored.
      newest.current = null;
      setBank(null);
    } else onClose();
    return true;
  };

  // Null and undefined must stay distinct here: null means still waiting, undefined means failed.
  // Both count only once a bank is selected.
  const isLoading = bank !== null && branches === null;
  const hasFailed = bank !== null && branches === undefined;
  const query = bank ? branchQuery : bankQuery;
  const rows: Row[] = bank
    ? matching(branches ?? [], query, ({ branch }) => branch).map((branch) => ({
        key: branch.ifsc,
        name: branch.branch,
        note: branch.ifsc,
        press: () => setChosen(branch),
      }))
    : matching(banks, query, (name) => name).map((name) => ({
        key: name,
        name,
        press: () => void openBank(name),
      }));
  // Shows the error only for a real search without a result: "xy" is too short, "xyz" without a
  // match is wrong. An empty branch list also leads here once three characters are typed.
  const isWrong = !isLoading && rows.length === 0 && query.trim().length >= LEAST;

  return (
    <HandleBack onBack={goBack}>
      <AboveKeyboard style={styles.page}>
        <CommonHeader text="Search for IFSC" onBackPress={goBack} />
        {chosen ? (
          <View style={styles.confirmation}>
            <VynText size="m" fontStyle="bold">
              {bank}
            </VynText>
            <VynText>{chosen.branch}</VynText>
            <VynText size="l" fontStyle="bold" color="primary">
              {chosen.ifsc}
            </VynText>
            <VynButton
              text="Confirm"
              type={VynButtonTypes.ACTIVE}
              width={VynButtonWidthSize.LARGE}
              onPress={() => onChoose(chosen)}
            />
          </View>
        ) : hasFailed ? (
          <ListError hasFailed header={`We couldn’t load the branches of ${bank}.`} description="">
            <VynButton text="Retry" onPress={() => openBank(bank)} />
          </ListError>
        ) : (
          <>
            <SearchField
              // Mounts a new text field for each step, because `autoFocus` only works when a text field mounts.
              key={isLoading ? 'loading' : (bank ?? 'banks')}
              label={bank ? 'Bank Branch' : 'Bank Name'}
              value={query}
              onChangeText={bank ? setBranchQuery : setBankQuery}
              autoFocus
              editable={!isLoading}
            />
            {isLoading && (
              <View style={styles.loader}>
                <LoaderAnimation height={64} width={64} />
              </View>
            )}
            {isWrong && (
              <VynText color={THEME.text_error}>
                {`Please enter the correct bank ${bank ? 'branch' : 'name'}`}
              </VynText>
            )}
            <VynList
              data={rows}
              rowHeight={ROW}
              keyExtractor={({ key }) => key}
              keyboardShouldPersistTaps="handled"
              renderItem={({ item }) => (
                <Touchable onPress={item.press} style={styles.row}>
                  <VynText textAlign="left" numberOfLines={1} style={styles.name}>
                    {item.name}
                  </VynText>
                  {item.note && (
                    <VynText size="xxs" color={THEME.text_gray}>
                      {item.note}
                    </VynText>
                  )}
                </Touchable>
              )}
            />
          </>
        )}
      </AboveKeyboard>
    </HandleBack>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: THEME.bg_white },
  loader: { alignItems: 'center', paddingVertical: DIMENSIONS.SPACING.l },
  row: {
    height: ROW,
    width: SCREEN_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.l,
    borderBottomWidth: 1,
    borderBottomColor: THEME.divider_grey,
  },
  name: { flex: 1, minWidth: 0 },
  confirmation: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingHorizontal: DIMENSIONS.SPACING.l,
  },
});
