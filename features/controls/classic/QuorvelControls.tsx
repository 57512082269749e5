import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useObserved } from '../../../core/records/observable';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { analytics } from '../../../platform/analytics';
import { BasicScreen } from '../../../ui/BasicScreen';
import { CommonHeader } from '../../../ui/CommonHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { ControlsModal } from '../../card/tab/controls/ControlsModal';
import { QuickControls } from '../../card/tab/controls/QuickControls';
import { QuorvelStatusControl } from '../../card/tab/controls/QuorvelStatusControl';
import { useQuickControls } from '../../card/tab/controls/useQuickControls';
import { CardControlsState } from '../CardControlsState';
import { LimitIcon } from '../myControls/LimitSection';
import { ArrowIcon } from '../myControls/rowEnds';
import { ToggleControlBar } from '../myControls/ToggleControlBar';
import { SwipeToPayToggle } from '../swipeSwitch/SwipeToPayToggle';
import { useCardControls } from '../useCardControls';
import { PerTransactionLimit } from './PerTransactionLimit';
import { setCardLock } from './setCardLock';

/** The lock of the primary card. Locking has a page of its own. */
function CardLock() {
  const navigation = useNavigation();
  const statuses = useCardControls((state) => state.cardControls);
  const isLockedByParent = useObserved(
    () =>
      CardControlsState.domestic.debitLockedByParent[0] &&
      CardControlsState.international.debitLockedByParent[0],
  );
  const [isAsked, setIsAsked] = useState(false);
  const [isUnlocking, setIsUnlocking] = useState(false);
  const network = new CardDetailsList().getPrimaryCardDetails()?.network;
  const isLocked = network !== undefined && statuses[network]?.status === 'SUSPENDED';

  const unlock = async () => {
    setIsUnlocking(true);
    await setCardLock('UNLOCK');
    setIsUnlocking(false);
    setIsAsked(false);
  };
  return (
    <>
      <QuorvelStatusControl
        lock={isLocked}
        lockedByParent={isLockedByParent}
        onChange={() => (isLocked ? setIsAsked(true) : navigation.navigate('LockCard'))}
      />
      <ControlsModal
        setModal={isAsked}
        current="lock"
        valueForControl={false}
        setLoader={isUnlocking}
        hideModal={() => !isUnlocking && setIsAsked(false)}
        handleControls={unlock}
      />
    </>
  );
}

/** The controls of the primary card on one page, for the links and shortcuts that lead here. */
export default function QuorvelControls() {
  const navigation = useNavigation();
  const calledFrom = useParams('QuorvelControls')?.calledFrom;
  const card = new CardDetailsList().getPrimaryCardDetails();

  useFocusEffect(() => {
    analytics.event('Page_QuorvelControls');
    useCardControls.getState().getAllCardStatus();
  });
  useEffect(() => useQuickControls.getState().setIndex(calledFrom === 'VynTripsHome' ? 1 : 0), [calledFrom]);

  return (
    <BasicScreen navigation={navigation} screenBgColor={THEME.bg_primary_background}>
      <CommonHeader text="Quorvel Controls" onBackPress={navigation.goBack} paddingTopPercentage={4} />
      <ScrollView contentContainerStyle={styles.content}>
        <CardLock />
        {card && <QuickControls card={card} onSessionExpired={showSessionExpired} />}
        <PerTransactionLimit />
        <SwipeToPayToggle />
        <ToggleControlBar
          header="Advanced Controls"
          icon={<LimitIcon id="OverLimit" />}
          centerComp="Limits by channel, overlimit spends"
          leftComp={
            <ArrowIcon
              label="Open the advanced controls"
              onPress={() => navigation.navigate('AdvancedControls')}
            />
          }
        />
      </ScrollView>
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
