/*
 * Lets the customer pick one bank from a shared, cached list and passes the whole bank object on
 * to the screen that searches for accounts there. The picture at the top links the customer's
 * phone numbers to the chosen bank and changes with each selection. The list comes from the
 * `fipList` query: the component subscribes to its data and an effect makes sure that it gets
 * loaded. Until data arrives the page shows its loading state.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type Bank, fipList } from '../aggregatorRequests';
import { numbersOf } from '../finvu/SessionData';
import { ConsentFlowPage } from '../journey/ConsentFlowPage';
import { useClient } from '../journey/useClient';
import { useExits } from '../journey/useExits';
import { BankLogoAndName, LOGO, TILE } from './BankLogoAndName';
import { BankPicture } from './BankPicture';

export default function AccountAggregatorBanks() {
  const navigation = useNavigation();
  const client = useClient();
  const { toErrorScreen } = useExits();
  // Undefined until the list has been loaded, which is what `isLoading` below tests. An empty list
  // counts as loaded and shows no tiles.
  const bankList = fipList.useData((state) => state.data);
  // Holds the whole bank, not just its id, because the next screen needs the name and logo as
  // well. Tiles are compared by `fipId`, so the selection still matches if the list is replaced by
  // new objects.
  const [selectedBank, setSelectedBank] = useState<Bank>();
  const [isNotListed, setIsNotListed] = useState(false);
  useEffect(() => {
    fipList.ensureData().catch((error) => {
      // An expired session is left out here, so it doesn't lead to this flow's error screen. For
      // other errors `whenFocused` ties the change of screen to this screen having the focus,
      // because the request may fail while another screen is on top.
      if (!isSessionExpired(error)) navigation.whenFocused(toErrorScreen);
    });
  }, [navigation, toErrorScreen]);

  // Does nothing until a bank is selected. The button's inactive look follows the same condition.
  const goOn = () =>
    selectedBank && navigation.navigate('AccountAggregatorDiscoveredAccounts', { selectedBank });
  return (
    <ConsentFlowPage
      title="Select Bank Account"
      subTitle="Information will be fetched from the Bank to calculate your credit limit"
      isLoading={!bankList}
      footer={
        <>
          <VynText size="xxs" color={THEME.text_body_main}>
            By proceeding ahead you are agreeing to our Terms and Conditions. (Finvu T&C)
          </VynText>
          <VynButton
            text="Continue"
            type={selectedBank ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={goOn}
          />
        </>
      }
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.link}>
          <BankLogoAndName
            logo={<Icon name="call" size={32} color={THEME.waitlist_blue} />}
            text={numbersOf(client.session).join('\n') || 'Your Number'}
          />
          <DashedLine style={styles.line} />
          <BankLogoAndName
            logo={
              selectedBank?.entityLogoUri ? (
                <BankPicture logo={selectedBank.entityLogoUri} size={LOGO} />
              ) : (
                <Icon name="account-balance" size={32} color={THEME.waitlist_blue} />
              )
            }
            text={selectedBank?.fipName ?? 'Your Bank'}
          />
        </View>
        <VynText size="xxs" fontStyle="semiBold">
          For better credit limit, choose an account where you get Salary or maintain monthly balances.
        </VynText>
        <View accessibilityRole="radiogroup" accessibilityLabel="Your Bank" style={styles.banks}>
          {bankList?.map((bank) => (
            <BankLogoAndName
              key={bank.fipId}
              logo={<BankPicture logo={bank.entityLogoUri} size={LOGO} />}
              text={bank.fipName}
              fontStyle="normal"
              isSelected={bank.fipId === selectedBank?.fipId}
              onPress={() => setSelectedBank(bank)}
            />
          ))}
        </View>
        <VynButton text="Bank Not Listed?" {...tinted} onPress={() => setIsNotListed(true)} />
      </ScrollView>
      <InfoSheet
        isVisible={isNotListed}
        onClose={() => setIsNotListed(false)}
        title="Bank Not Listed?"
        text="Sorry, currently we are servicing only the mentioned banks for income assessment."
        button="Got It"
      />
    </ConsentFlowPage>
  );
}

/**
 * The sizes follow from the tile. On a screen 400 wide, TILE is 100, LOGO is 60 and the logo's box
 * is 75 high, so a top margin of 36 puts the dashed line close to the middle of the box. Rounding
 * the column gap down keeps a row within its container: with a width of 365 the gap is 32 instead
 * of 32.5, and three tiles with two gaps take 364. Rounding up would push the third bank onto the
 * next row.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  link: { flexDirection: 'row', justifyContent: 'space-between' },
  line: { flex: 1, marginTop: LOGO * 0.6 },
  banks: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: DIMENSIONS.SPACING.l,
    // This gap lets exactly three banks fit in a row.
    columnGap: Math.floor((DIMENSIONS.CONTAINER_WIDTH - 3 * TILE) / 2),
  },
});
