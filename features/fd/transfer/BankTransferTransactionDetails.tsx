/*
 * Lists the bank transfers that the backend has received for an FD, as cards side by side, with
 * notes on processing times, refunds and limits below. The transfers are read once when the page
 * opens, and the result is held in a single state that tells loading, failure, an empty list and a
 * filled list apart. Each card drops the details that its transfer lacks. The footer button
 * appears only if there is a transfer, and where it leads depends on whether the customer has a
 * card.
 */
import { Fragment, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { getFormattedDate } from '../../../core/helpers/dates';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Notes } from '../Notes';
import { PageColumn } from '../PageColumn';
import { readTransfers, type Transfer, transferCode } from './transferRequests';

export default function BankTransferTransactionDetails() {
  const navigation = useNavigation();
  // Undefined while loading, "unread" after a failure that keeps the page open, otherwise the
  // list, which may be empty.
  const [transfers, setTransfers] = useState<Transfer[] | 'unread'>();

  useEffect(() => {
    readTransfers().then(setTransfers, (error) => {
      // Checked first, so that an expired session neither shows the error box nor closes the page.
      if (isSessionExpired(error)) return;
      // An error with an HTTP status, such as 500, keeps the page open with an error box. An error
      // without one shows a toast and leaves the page.
      if (httpStatusOf(error) !== undefined) return setTransfers('unread');
      toast.show('Please try after some time', 'long');
      navigation.leave();
    });
  }, [navigation]);

  // `Array.isArray` is needed because "unread" is a string and has a length too: 6, which would
  // pass for six transfers. The check also lets TypeScript treat `transfers` as a list wherever
  // `hasTransfers` is true.
  const hasTransfers = Array.isArray(transfers) && transfers.length > 0;
  /** Opens a page with the current status instead of the previous page, which would still ask for the payment. */
  const goOn = () =>
    GLOBAL_DATA.cardToken
      ? navigation.replace('LimitIncreaseLandingPage')
      : navigation.navigate('StatusScreen');
  // An empty list is truthy, so it ends the loading and reaches the message that no transfer has
  // arrived yet.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Track your transfer"
      isLoading={!transfers}
      footer={hasTransfers && <VynButton text="Check your FD status" onPress={goOn} />}
    >
      <PageColumn>
        {transfers === 'unread' && (
          <ListError
            hasFailed
            header="We couldn’t load your bank transfers"
            description="Any money you have sent is safe. Please check again later."
          />
        )}
        {transfers?.length === 0 && (
          <ListError
            header="We haven’t received a transfer yet"
            description="You’ll see your transfer here once we receive it."
          />
        )}
        {hasTransfers && (
          <ScrollView horizontal contentContainerStyle={styles.cards}>
            {transfers.map((data, index) => (
              <BankDetails
                key={data.txnId ?? `transfer ${index + 1}`}
                data={data}
                index={index + 1}
                length={transfers.length}
              />
            ))}
          </ScrollView>
        )}
        <Important />
      </PageColumn>
    </ScreenWithHeader>
  );
}

/**
 * The keys must have the form that `transferCode` returns: upper case and without spaces. A key
 * such as "IN PROGRESS" would never match.
 */
const colours: Readonly<Record<string, string>> = {
  SUCCESS: palette.green,
  PROCESSED: palette.green,
  INPROGRESS: palette.amber,
  PENDING: palette.amber,
  FAILED: palette.red,
  REFUNDED: palette.amber,
};
/**
 * "In Progress" becomes "INPROGRESS" and so amber. A status without an entry gets the ordinary ink
 * colour.
 */
const getStatusTextColor = (status: string): string => colours[transferCode(status)] ?? palette.ink;

/**
 * Changes only the first letter of each word: "in progress" becomes "In Progress", while "PENDING"
 * stays as it is.
 */
const capitalised = (text: string) => text.replace(/\b\p{L}/gu, (letter) => letter.toUpperCase());

/**
 * `index` counts from 1, because it is shown to the customer as in "2/3".
 */
function BankDetails({ data, index, length }: { data: Transfer; index: number; length: number }) {
  const { status, description, txnId, amount, date } = data;
  // With `&&`, a missing detail stays undefined instead of turning into a text such as
  // "₹undefined", and the rendering below skips rows without a value. Only the status row has a
  // third entry, its colour.
  const rows = [
    ['Transaction status', status && capitalised(status), status && getStatusTextColor(status)],
    ['Description', description],
    ['Transaction ID', txnId],
    ['Amount', amount && `₹${amount}`],
    ['Date & Time', date && getFormattedDate({ date, format: 'DD MMM YY h:mm A' })],
  ] as const;
  // The counter appears only if there are several cards, since a single card has nothing to scroll
  // to.
  return (
    <View style={styles.card}>
      {length > 1 && (
        <VynText size="xs" textAlign="right">
          <VynText size="xs" fontStyle="bold" color="primary">
            {String(index)}
          </VynText>
          {`/${length}`}
        </VynText>
      )}
      {rows.map(
        ([label, value, color]) =>
          value && (
            <View key={label}>
              <VynText size="xxs" color={THEME.text_gray} textAlign="left">
                {label}
              </VynText>
              <VynText fontStyle="semiBold" color={color} textAlign="left" numberOfLines={3}>
                {value}
              </VynText>
            </View>
          ),
      )}
    </View>
  );
}

const Bold = ({ children }: { children: string }) => (
  <VynText size="xs" fontStyle="bold">
    {children}
  </VynText>
);

function Important() {
  // `isKnown` guards the two limits: until it is true, the note with the acceptable limit is left
  // out.
  const { onboarding, topUp } = useObserved(() => FdDetailsState.config);
  // Card holders add money to an existing FD. Applicants pay for their first FD, which has other limits.
  const { FD_MINIMUM, FD_MAXIMUM, isKnown } = GLOBAL_DATA.cardToken ? topUp : onboarding;
  // The notes are elements in a list, so each fragment needs a key of its own. Plain strings
  // don't.
  return (
    <Notes
      title="Important"
      notes={[
        <Fragment key="time">
          If you have already made the payment from your registered bank it will get processed{' '}
          <Bold>within 2-3 working days</Bold>
        </Fragment>,
        ...(isKnown
          ? [
              <Fragment key="limit">
                Acceptable Limit <Bold>{`₹${FD_MINIMUM} to ₹${FD_MAXIMUM}`}</Bold> only
              </Fragment>,
            ]
          : []),
        'Payments done from the wrong account will get refunded',
        <Fragment key="refund">
          It will take up to <Bold>5-6 working days for your refund to reflect</Bold>
        </Fragment>,
      ]}
    />
  );
}

/**
 * The cards need a fixed width, because a horizontal scroll view doesn't limit the width of its
 * content and long descriptions would stretch them.
 */
const styles = StyleSheet.create({
  // The vertical padding leaves space for the shadows of the cards.
  cards: { gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.s },
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
});
