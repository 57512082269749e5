/*
 * Shows the account details for paying an FD by bank transfer and leads on to the page that tracks
 * the transfer. The account is requested whenever the page gets the focus, and again on "Retry".
 * The page has three states: a loader before the first answer, an error with a retry button if
 * there is still no account, and otherwise the details with the rules for the transfer. The amount
 * comes from the route and only changes the texts; it isn't sent with the request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { callBot } from '../../../shared/support/callBot';
import { Detail } from '../../../ui/boxes/Detail';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Notes } from '../Notes';
import { PageColumn } from '../PageColumn';
import { type CollectionAccount, openCollectionAccount } from './transferRequests';

const none = 'N/A';

/** Shows the bank account to which the customer can transfer money for the FD. */
export default function BankTransfer() {
  const navigation = useNavigation();
  // Optional. Without it, the text says "your FD amount" and the note about the exact amount is
  // left out.
  const amount = useParams('BankTransfer')?.amount;
  // Stays null until a request succeeds. It is never set back to null, so null also means that
  // there is nothing older to show.
  const [account, setAccount] = useState<CollectionAccount | null>(null);
  const [isLoading, setIsLoading] = useState(true);

  // Never rejects because of a failed request: the empty handler absorbs the error, so the line
  // that ends the loading is still reached. The error box then follows from `account` being null.
  const getBankTransferDetails = async () => {
    setIsLoading(true);
    // If the request fails, a bank account from an earlier request stays visible, because it is still valid.
    await openCollectionAccount().then(setAccount, () => {});
    setIsLoading(false);
  };
  // `void` drops the promise, so that the effect doesn't return it as its result.
  useFocusEffect(() => void getBankTransferDetails());

  // The loader needs both conditions. When the customer comes back to the page, `isLoading` is
  // true again, but the known account stays on the screen during the new request.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Pay by bank transfer"
      isLoading={isLoading && !account}
      right={<Icon name="help-outline" color={THEME.text_white} />}
      rightLabel="Help"
      onRightPress={() => callBot(navigation, { calledFrom: 'fdSmartCollect' })}
      footer={
        account && (
          <VynButton
            text="Track your transfer"
            onPress={() => navigation.navigate('BankTransferTransactionDetails')}
          />
        )
      }
    >
      <PageColumn>
        {account ? (
          <>
            <BankDetails account={account} amount={amount} />
            <Important amount={amount} />
          </>
        ) : (
          <ListError
            hasFailed
            header="We couldn’t load the account details"
            description="We can’t show this now. Please try again."
          >
            <VynButton text="Retry" onPress={getBankTransferDetails} />
          </ListError>
        )}
      </PageColumn>
    </ScreenWithHeader>
  );
}

interface Shown {
  account: CollectionAccount;
  amount?: number;
}

function BankDetails({ account, amount }: Shown) {
  // The order here is the order on the screen. The labels also serve as React keys, so they must
  // differ from each other.
  const rows = [
    ['Account number', account.virtualAccountNumber],
    ['IFSC', account.virtualAccountIfsc],
    ['Recipient account holder name', account.beneficiaryName],
    ['Account type', account.virtualAccountType],
  ] as const;
  return (
    <View style={styles.card}>
      <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
        {`Send ${amount === undefined ? 'your FD amount' : getMoney(amount)} from your bank account ${
          account.pennyDropAccountNumber ?? none
        } to this account:`}
      </VynText>
      {rows.map(([label, value]) => (
        <Detail key={label} label={label} value={value ?? none} canCopy />
      ))}
    </View>
  );
}

/**
 * The last note is spread from a list of one or no entries, so that no empty note remains if the
 * amount is unknown. With 25,000 it reads "Please make sure you transfer only ₹ 25,000.00 as FD
 * amount."
 */
const Important = ({ amount }: Pick<Shown, 'amount'>) => (
  <Notes
    title="How it works"
    notes={[
      'Make sure to transfer from your account verified with us. Transfer made from any other account will be refunded in 4-5 working days.',
      'Deposit requests done from correct account will be processed within 1 working day of receipt of funds.',
      ...(amount === undefined
        ? []
        : [`Please make sure you transfer only ${getMoney(amount)} as FD amount.`]),
    ]}
  />
);

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
});
