/*
 * Puts together the page with the controls of the primary card and links to the customer's other
 * cards. The list of cards is read again on each render, and the subscription to the locks makes
 * the page render when one changes. Which rows appear depends on whether there is a primary card,
 * whether it is virtual and whether the customer is an add-on holder. Unlocking happens on this
 * page in a sheet, while locking goes through a page of its own. The choice between domestic and
 * international controls lives in a store that outlasts the page, so it is set on opening and put
 * back on leaving.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useIsAddOnHolder } from '../../../core/session/cardHolder';
import { analytics } from '../../../platform/analytics';
import type { CardDetails } from '../../../shared/card/details/CardDetails';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { cardControls } from '../../../shared/controls/cardQueries';
import { isCardLockedByParent } from '../../../shared/controls/controlState';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { nameOf, networkNames } from '../../../shared/controls/questionTexts';
import { ControlsModal } from '../../../shared/controls/quick/ControlsModal';
import { QuickControls } from '../../../shared/controls/quick/QuickControls';
import { useQuickControls } from '../../../shared/controls/quick/useQuickControls';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { useControlsCheck } from '../../../shared/controls/useControlsCheck';
import { BasicScreen } from '../../../ui/BasicScreen';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { useSheetChange } from '../../../ui/sheets/useSheetChange';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { CardLockRow } from '../myControls/CardLockRow';
import { ArrowIcon } from '../myControls/rowEnds';
import { useCardLock } from '../myControls/useCardLock';
import { SwipeToPayToggle } from '../swipeSwitch/SwipeToPayToggle';
import { PerTransactionLimit } from './PerTransactionLimit';
import { QuorvelStatusControl } from './QuorvelStatusControl';
import { ResetContainer } from './ResetContainer';
import { setCardLock } from './setCardLock';
import { TitleComponent } from './TitleComponent';

/** Switch that unlocks the primary card, or opens the page on which the customer locks it. */
function CardLock({ card }: { card: CardDetails }) {
  // Locking and unlocking take different ways: a suspended card opens the sheet below, and
  // otherwise the switch leads to the page that asks for a reason.
  const navigation = useNavigation();
  const [isAsked, setIsAsked] = useState(false);
  const { isBusy: isUnlocking, run, forget } = useSheetChange();
  // Covers only a card that is suspended itself. A lock set by the main card holder comes from the
  // controls and is passed on separately, so a card can be out of use although this is false.
  const isLocked = card.cardStatus === 'SUSPENDED';
  const controls = cardControls[card.network].useData((query) => query.data);
  // Without a `question` there is nothing to ask the customer about locking, as for a blocked card
  // or one that isn't activated. The row then shows the status and has no switch.
  const { text, color, question } = useCardLock(card);

  // Also runs when the customer dismisses the sheet during a request. The request is forgotten
  // first, so its result can't close a sheet opened later.
  const close = () => {
    forget();
    setIsAsked(false);
  };
  const unlock = async () => {
    // The sheet closes only if `run` reports that its result is still wanted.
    if (await run(() => setCardLock(card, 'UNLOCK'))) close();
  };
  return (
    <View style={styles.lock}>
      <TitleComponent title={`${networkNames[card.network]} card`} />
      {question ? (
        <QuorvelStatusControl
          lock={isLocked}
          lockedByParent={isCardLockedByParent(controls)}
          status={text}
          color={color}
          onChange={() => (isLocked ? setIsAsked(true) : navigation.navigate('LockCard'))}
        />
      ) : (
        <CardLockRow card={card} />
      )}
      <ControlsModal
        setModal={isAsked}
        current="lock"
        network={card.network}
        valueForControl={false}
        setLoader={isUnlocking}
        hideModal={close}
        handleControls={unlock}
      />
    </View>
  );
}

/** Page with all controls of the primary card. Deep links and shortcuts open it. */
export default function QuorvelControls() {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  // The parameters can be missing, for example when the page is opened without any. The domestic
  // controls are shown then.
  const calledFrom = useParams('QuorvelControls')?.calledFrom;
  // Re-renders the page when a card is locked or unlocked.
  useCardControls((state) => state.locks);
  // The instance is cheap to replace because the cards aren't kept in it: another instance sees
  // the same cards after a refresh. Creating it during the render is what brings a new card status
  // onto the page.
  const cards = new CardDetailsList();
  const card = cards.getPrimaryCardDetails();
  const isAddOnHolder = useIsAddOnHolder();
  // Compares objects and not card numbers or networks, so the primary card is left out only as
  // long as both methods return the same object. Without a primary card, each card that has been
  // created is listed.
  const others = cards.getAllCardsList().filter((each) => each !== card && each.cardStatus !== 'NOT_CREATED');

  useControlsCheck();
  useFocusEffect(() => analytics.event('Page_QuorvelControls'));
  // Index 1 selects the international controls and 0 the domestic ones. Coming from 'VynTripsHome'
  // gives 1, and any other origin gives 0. The store is read with `getState`, so this effect
  // doesn't make the page render again when the index changes.
  useEffect(() => {
    const { setIndex } = useQuickControls.getState();
    setIndex(calledFrom === 'VynTripsHome' ? 1 : 0);
    // The card tab uses the same store, so it would also show the international controls.
    return () => setIndex(0);
  }, [calledFrom]);

  return (
    <BasicScreen navigation={navigation} screenBgColor={THEME.bg_primary_background}>
      <CommonHeader text="Card Controls" onBackPress={navigation.goBack} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}
      >
        {card && <CardLock card={card} />}
        {/*
         * Links to the customer's other cards. This page only controls the primary card, but the customer may have lost
         * another card and want to lock it.
         */}
        {others.map(({ network }) => (
          <ToggleControlBar
            key={network}
            header={`${networkNames[network]} card`}
            icon={<ControlBarIcon id="QuorvelStatus" />}
            centerComp="Lock this card or choose where it works"
            leftComp={
              <ArrowIcon
                label={`Open controls for ${nameOf(network)}`}
                onPress={() => navigation.navigate('TransactionControls', { network })}
              />
            }
          />
        ))}
        {card && <QuickControls card={card} />}
        {/* Only the main card holder can change limits. */}
        {!isAddOnHolder && <PerTransactionLimit />}
        {card && !card.virtual && <ResetContainer navigation={navigation} />}
        <SwipeToPayToggle />
        <ToggleControlBar
          header="Advanced Controls"
          icon={<ControlBarIcon id="OverLimit" />}
          centerComp={
            isAddOnHolder
              ? 'Spending above your credit limit'
              : 'Set payment limits, and choose if you can spend above your credit limit'
          }
          leftComp={
            <ArrowIcon
              label="Open advanced card controls"
              onPress={() => navigation.navigate('AdvancedControls')}
            />
          }
        />
      </ScrollView>
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  lock: { gap: DIMENSIONS.SPACING.xs },
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
  },
});
