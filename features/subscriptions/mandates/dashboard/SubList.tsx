/*
 * Turns the sections of mandates into one scrolling list, with the summary passed as header at the
 * top. Each item picks its own card: debits that wait for approval get the one with buttons, and
 * the others get the plain row. Answers and presses on the info icon are passed straight up to the
 * parent.
 */
import { memo, type ReactElement } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import type { WaitingDebit } from '../../../../shared/subscriptions/mandates/CardMandate';
import type { MandateSection } from '../../../../shared/subscriptions/mandates/processData';
import { hitSlopFor, Touchable } from '../../../../ui/buttons/Touchable';
import { RowPlace } from '../../../../ui/buttons/taps';
import { ItemSeparator } from '../../../../ui/ItemSeparator';
import { Icon } from '../../../../ui/icons/Icon';
import { SectionTitle } from '../../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { ConsentContainer } from './ConsentContainer';
import type { DebitAnswer } from './debitAnswers';
import { SubContainer } from './SubContainer';

interface SubListProps {
  mandateRequests: readonly MandateSection[];
  onAnswer: (debit: WaitingDebit, answer: DebitAnswer) => void;
  /** Opens the explanation why some debits need the customer's approval. */
  showInfoModal: () => void;
  header: ReactElement;
  /** Content shown if the list is empty. */
  none: ReactElement;
}

/**
 * The size is used for the icon and for its hitSlop, so the touch area follows if the icon is
 * resized.
 */
const ICON = 20;

/** Lists all mandates of the card in sections. */
export const SubList = memo(function SubList({
  mandateRequests,
  onAnswer,
  showInfoModal,
  header,
  none,
}: SubListProps) {
  // Empty sections have to go, because SectionList would still draw their titles and would not
  // count the list as empty, so the none content would not appear.
  const sections = mandateRequests.filter(({ data }) => data.length > 0);
  // The suffix keeps a debit and a mandate with the same id apart: id 7 gives "Sub_7_debit" and
  // "Sub_7". Without an id the index is used. The info icon depends on the exact section title, so
  // rewording that title in the data removes the icon. RowPlace tells the buttons of a debit which
  // row they are in.
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id, isOptIn }, index) => `Sub_${id || index}${isOptIn ? '_debit' : ''}`}
      renderItem={({ item, index }) =>
        item.isOptIn ? (
          <RowPlace value={index}>
            <ConsentContainer item={item} onAnswer={onAnswer} />
          </RowPlace>
        ) : (
          <SubContainer item={item} />
        )
      }
      renderSectionHeader={({ section: { title } }) => (
        <SectionTitle title={title}>
          {title === 'Approve Subscriptions' && (
            <Touchable label="Why do I need to approve?" hitSlop={hitSlopFor(ICON)} onPress={showInfoModal}>
              <Icon name="info" size={ICON} color={THEME.waitlist_blue} />
            </Touchable>
          )}
        </SectionTitle>
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={none}
      SectionSeparatorComponent={ItemSeparator}
      stickySectionHeadersEnabled={false}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
});

const styles = StyleSheet.create({
  list: { paddingBottom: DIMENSIONS.SPACING.xl },
});
