import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../../core/helpers/lookups';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import { toast } from '../../../../platform/toast';
import type { ListedMerchant } from '../../../../shared/card-issuance/tokens/TokenApiViewModel';
import { useTokenStore } from '../../../../shared/card-issuance/tokens/useTokenStore';
import { approvalChannel } from '../../../../shared/controls/approval/service/approvalRequests';
import { hideSheet, useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { VynAuth } from '../../../../shared/launch/signIn/VynAuth';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { Skeleton } from '../../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynList } from '../../../../ui/VynList';
import { VynText } from '../../../../ui/VynText';
import { EmptyTokensList } from '../kit/EmptyTokensList';
import { BOX_HEIGHT, TokenBox } from '../kit/TokenBox';
import { TokenPage } from '../kit/TokenPage';
import { TokenTabs } from '../kit/TokenTabs';

const titles: Readonly<Record<CardNetwork, string>> = {
  VISA: 'Visa Card',
  RUPAY: 'RuPay Card',
  MASTER_CARD: 'Mastercard',
};

/** Opens the approval sheet, in which the customer agrees that the selected merchants save the card. */
function askForConsent(): void {
  const { merchantIds, selectedNetwork, provisioningProvider } = useTokenStore.getState();
  if (!selectedNetwork || merchantIds.length === 0) return;
  useTokenStore.setState({
    asked: { merchants: merchantIds, cardNetwork: selectedNetwork, provisioningProvider },
  });
  useSwipeToPay.getState().stateChange({ isVisible: true, modalType: 'TOKEN_AUTH' });
  approvalChannel.emitEvent('needed');
}

/**
 * Closes the approval sheet if it asks whether merchants may save the card. If the sheet already shows a purchase to
 * approve, it stays open.
 */
function closeConsent(): void {
  const { isVisible, modalType } = useSwipeToPay.getState();
  if (isVisible && modalType === 'TOKEN_AUTH') hideSheet();
}

/** Page on which the customer selects the merchants that may save the card. */
export default function TokenPush() {
  const navigation = useNavigation();
  // Uses a separate selector for each value, so that selecting a merchant doesn't re-render the whole page.
  const networks = useTokenStore((state) => state.networks);
  const selectedNetwork = useTokenStore((state) => state.selectedNetwork);
  const isLoading = useTokenStore((state) => state.isLoading);
  const tokenMerchants = useTokenStore((state) => state.tokenMerchants);
  const { enter, leave, getNetworkTokens } = useTokenStore.getState();

  const orLeave = async (loading: Promise<boolean>) => {
    if (await loading) return;
    toast.show('Please try after some time', 'long');
    navigation.navigate('PrimaryControls');
  };

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'PageMerchantList' });
    orLeave(enter());
    const stop = new VynAuth().eventSubscriber.addListener('AUTH_SUCCESS', (proof) => {
      // This event is also emitted after other logins, for example if the customer must log in again to approve a
      // purchase. Only events with a consent id belong to this page.
      const consentId = stringAt('consentId', proof);
      const { asked } = useTokenStore.getState();
      if (!consentId || !asked) return;
      closeConsent();
      navigation.navigate('tokenUpdate', { ...asked, consentId });
    });
    return () => {
      stop();
      closeConsent();
      leave();
    };
  });

  return (
    <TokenPage title="Save your card" onBack={navigation.goBack}>
      {networks.length > 1 && (
        <TokenTabs
          tabs={networks.map((name) => ({ name, title: titles[name] }))}
          selected={selectedNetwork}
          onSelect={(network) => orLeave(getNetworkTokens(network))}
        />
      )}
      {isLoading && (
        <View role="status" style={styles.list} accessibilityLabel="Loading">
          {[0, 1, 2, 3, 4].map((row) => (
            <Skeleton key={row} style={styles.placeholder} />
          ))}
        </View>
      )}
      {!isLoading && tokenMerchants.length === 0 && (
        <EmptyTokensList header="You can’t save this card with any merchant yet" />
      )}
      {!isLoading && tokenMerchants.length > 0 && (
        <>
          <Choice />
          <VynList
            data={tokenMerchants}
            rowHeight={BOX_HEIGHT}
            keyExtractor={({ merchantId }) => merchantId}
            renderItem={renderMerchant}
            showsVerticalScrollIndicator={false}
            style={styles.list}
          />
        </>
      )}
      <SaveButton />
    </TokenPage>
  );
}

const useChosen = () => useTokenStore((state) => state.merchantIds.length);

/** Shows how many merchants are selected, and a button to select all or none. */
function Choice() {
  const chosen = useChosen();
  const isAllTokenised = useTokenStore((state) =>
    state.tokenMerchants.every(({ isTokenized }) => isTokenized),
  );
  return (
    <View style={styles.head}>
      <VynText size="xxs" color={THEME.text_body_main}>
        {isAllTokenised
          ? 'Your card is saved with all merchants in this list'
          : `${chosen} ${chosen === 1 ? 'merchant' : 'merchants'} chosen`}
      </VynText>
      {!isAllTokenised && (
        <UnderlineButton
          text={chosen > 0 ? 'Clear all' : 'Select all'}
          onPress={() => useTokenStore.getState().handleAllSelection(chosen === 0)}
        />
      )}
    </View>
  );
}

const SaveButton = () => (
  <VynButton
    text="Save Card"
    type={useChosen() > 0 ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
    width={VynButtonWidthSize.LARGE}
    onPress={askForConsent}
  />
);

const renderMerchant = ({ item }: { item: ListedMerchant }) => <MerchantRow merchant={item} />;

/**
 * Shows a merchant with whom the customer can save the card. The store selector only returns whether this merchant is
 * selected, so that selecting another merchant doesn't re-render this row.
 */
function MerchantRow({ merchant }: { merchant: ListedMerchant }) {
  const { merchantId, merchantName, logoUrl, isTokenized } = merchant;
  const isSelected = useTokenStore((state) => state.merchantIds.includes(merchantId));
  if (isTokenized) return <TokenBox title={merchantName} logoSrc={logoUrl} status="ALREADY_TOKENIZED" />;
  return (
    <TokenBox
      title={merchantName}
      logoSrc={logoUrl}
      isSelected={isSelected}
      onPress={() => useTokenStore.getState().handleMerchantSelection(merchantId)}
    />
  );
}

const styles = StyleSheet.create({
  head: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  list: { flex: 1, width: DIMENSIONS.CONTAINER_WIDTH },
  placeholder: {
    height: BOX_HEIGHT - DIMENSIONS.SPACING.sm,
    marginBottom: DIMENSIONS.SPACING.sm,
    borderRadius: 16,
  },
});
