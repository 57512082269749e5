/*
 * Builds the page from three sources: the stored access token, the stored UPI ID, and the two
 * lists in UPI_LANDING_DATA, which the page only observes. A focus effect starts reading all
 * three, and each result updates the page when it arrives. The token decides between the page and
 * an error that leads back to Home. The UPI ID decides whether the first row copies the ID or
 * starts the creation of one. The lists decide between two rows of faces and one shared
 * placeholder.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { clipboard } from '../../../platform/clipboard';
import { permissions } from '../../../platform/permissions';
import { toast } from '../../../platform/toast';
import { goHome } from '../../../shared/launch/router/goHome';
import { readPspToken, readUpiId } from '../../../shared/upi/pspItems';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { RowPanel } from '../../../ui/boxes/RowPanel';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { ListError } from '../../../ui/placeholders/ListError';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Face } from './Face';
import { RecentMerchants } from './RecentMerchants';
import { isSample, refreshLanding, UPI_LANDING_DATA } from './UPI_LANDING_DATA';

/** Shows the home page of the older UPI service, with collect requests and recent payees. */
export default function UpiLandingPage() {
  const navigation = useNavigation();
  /**
   * False if the phone has no access token for the older UPI service. Every request to this service needs the token.
   */
  const [hasToken, setHasToken] = useState(true);
  // Undefined until the storage has been read, and also if no UPI ID is stored. In both cases, the
  // page offers to create one.
  const [upiId, setUpiId] = useState<string>();
  const pendingRequests = useObserved(() => UPI_LANDING_DATA.pendingRequests);
  const recentMerchants = useObserved(() => UPI_LANDING_DATA.recentMerchants);
  // The three calls don't wait for each other, so a slow request for the lists doesn't delay the
  // UPI ID or the token check. As the reads belong to focus and not to the first render, a UPI ID
  // created on a later page can appear when the customer comes back.
  useFocusEffect(() => {
    readPspToken().then((token) => setHasToken(token !== undefined));
    readUpiId().then(setUpiId);
    refreshLanding();
  });

  const leave = () => goHome(navigation, 'DashBoardHome');
  // A rejected permission request counts as a refusal, so the customer sees the toast instead of
  // nothing. The focus check is needed because the customer may leave the page while the
  // permission dialog is open, and the scanner must not open on top of another page.
  const scan = async () => {
    const answer = await permissions.request('CAMERA').catch(() => 'denied');
    if (answer !== 'granted')
      toast.show('To scan a QR code, allow camera access in your phone’s settings', 'long');
    else if (navigation.isFocused()) navigation.navigate('QRCodeScan');
  };
  // Only the row that has a UPI ID uses this function, so the empty fallback is there for the type
  // and isn't copied.
  const copy = () =>
    clipboard.copy(upiId ?? '').then(
      () => toast.show('Your UPI ID is copied'),
      () => toast.show('We couldn’t copy your UPI ID. Please try again.'),
    );

  // The placeholder replaces both rows only if both lists are empty. With one request and no
  // merchants, both rows appear, and the second shows its own "No Recent Merchants" text.
  const isEmpty = pendingRequests.length === 0 && recentMerchants.length === 0;
  return (
    <Screen
      navigation={navigation}
      statusBgColor="white"
      barStyle="dark-content"
      onBackPress={() => true}
      isError={!hasToken}
      errorConfig={{
        errorTitle: 'You can’t pay from this page',
        errorDescription: 'Please go to Home and use UPI there.',
        retryBtnText: 'Go to home',
        onRetryPress: leave,
      }}
    >
      <CommonHeader text="UPI" onBackPress={leave} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <RowPanel>
          {upiId ? (
            <ActionRow
              icon="person"
              title={upiId}
              text="Your UPI ID"
              onPress={copy}
              end={<Icon name="content-copy" size={20} color={THEME.waitlist_blue} />}
            />
          ) : (
            <ActionRow
              icon="person"
              title="Create your UPI ID"
              text="We’ll use the mobile number linked to your card"
              onPress={() => navigation.navigate('VerifyMobileNumber')}
            />
          )}
          <ActionRow icon="qr-code-scanner" title="Scan a QR code" onPress={scan} />
          <ActionRow
            icon="arrow-up-right"
            title="Pay by UPI ID"
            onPress={() => navigation.navigate('SendMoney')}
          />
        </RowPanel>
        {!isEmpty && (
          <Row header="Pending Requests" none={pendingRequests.length === 0 && 'No payment requests'}>
            {pendingRequests.map((request) => {
              const { PenPayeeName: name, PenTxnId: txnId, PenPayeeVirAddress: pa } = request;
              const { PenAmount: am, PenRemarks: remark } = request;
              // PendingRequest gets the values under these short parameter names, so a renamed key
              // must change there too.
              const answer = () => navigation.navigate('PendingRequest', { name, txnId, pa, am, remark });
              // An entry that isSample recognizes by its address is shown like the others but has
              // no press handler, so it can't open PendingRequest.
              return <Face key={txnId} name={name} hasBadge onPress={isSample(pa) ? undefined : answer} />;
            })}
          </Row>
        )}
        {!isEmpty && (
          <Row header="Recent Merchants" none={recentMerchants.length === 0 && 'No Recent Merchants'}>
            <RecentMerchants />
          </Row>
        )}
        {isEmpty && (
          <ListError
            header="No Recent Merchants"
            description="Your payment requests and the merchants you have paid will show here."
          />
        )}
      </ScrollView>
    </Screen>
  );
}

interface RowProps {
  header: string;
  /** Text to show if the row is empty. False if the row has content. */
  none: string | false;
  children: ReactNode;
}

const Row = ({ header, none, children }: RowProps) => (
  <View style={styles.row}>
    <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.header}>
      {header}
    </VynText>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.faces}>
      {none ? <VynText color={THEME.text_gray}>{none}</VynText> : children}
    </ScrollView>
  </View>
);

/**
 * Margin that centers the container on the screen: a screen of 400 and a container of 360 give 20.
 * The rows span the full screen width so that faces can scroll to its edges, and this margin
 * aligns the header and the first face with the panel above.
 */
const side = (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2;
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.s },
  row: { width: SCREEN_WIDTH, gap: DIMENSIONS.SPACING.sm, marginTop: DIMENSIONS.SPACING.s },
  header: { marginLeft: side },
  faces: { gap: DIMENSIONS.SPACING.s, paddingHorizontal: side },
  empty: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s, marginTop: DIMENSIONS.SPACING.xl },
});
