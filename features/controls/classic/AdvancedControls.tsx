import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { BasicScreen } from '../../../ui/BasicScreen';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Reading } from '../../../ui/placeholders/Reading';
import { useLast } from '../../../ui/sheets/useLast';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { AmountSheet } from '../AmountSheet';
import { channelsOf } from '../channels';
import { type Domain, wholeRupees } from '../limits';
import { LimitRow } from '../myControls/LimitRow';
import { CardToggleLoader } from '../myControls/loaders';
import { PaymentControlToggle } from '../myControls/PaymentControlToggle';
import { limitTexts } from '../questionTexts';
import { useCardControls } from '../useCardControls';
import { CardControlsState } from './CardControlsState';
import { OverLimitModal } from './OverLimitModal';
import { getVelocities, limitErrorOf } from './perTransactionLimit';
import { TitleComponent } from './TitleComponent';
import { limitOf, useAdvancedControls } from './useAdvancedControls';
import { VelocityCardsOthers } from './VelocityCardsOthers';

const tabs: { title: string; domain: Domain }[] = [
  { title: 'Domestic', domain: 'domestic' },
  { title: 'International', domain: 'international' },
];

/** The limit of each channel of the primary card, and whether a little over the credit limit is approved. */
export default function AdvancedControls() {
  const navigation = useNavigation();
  const [tab, setTab] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [asked, setAsked] = useState<boolean | null>(null);
  const { domain } = tabs[tab];
  const { edited, setEdited, isBusy, edit, updateLimit, updateOverLimit } = useAdvancedControls(domain);
  const card = new CardDetailsList().getPrimaryCardDetails();
  const flags = useCardControls((state) => card && state.cardTransactionControls[card.network]?.[domain]);
  const areFlagsMissing = useCardControls((state) => card && state.failed[card.network]);
  useObserved(() => CardControlsState.transactionLimits);
  const areLimitsRead = useObserved(() => CardControlsState.perTransactionLimit[0]) !== null;
  const overLimit = useCardControls((state) => state.accountControls.overLimit);
  const isOverLimitUnread = useCardControls((state) => state.failed.overLimit);

  const shown = useLast(edited);
  const texts = shown && limitTexts(domain, shown.channel.payment);

  const load = () => {
    const { getOverLimit, readControls } = useCardControls.getState();
    getOverLimit();
    if (card) readControls(card.network);
    getVelocities().then((isRead) => setHasFailed(!isRead));
  };
  useEffect(load, []);

  return (
    <BasicScreen navigation={navigation} screenBgColor={THEME.bg_primary_background}>
      <CommonHeader text="Advanced Controls" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <PaymentControlToggle toggles={tabs} onTabChange={setTab} />
        <Reading
          what="your limits"
          hasFailed={hasFailed || areFlagsMissing}
          onRetry={load}
          placeholder={channelsOf(domain).map(({ id }) => <CardToggleLoader key={id} />)}
        >
          {flags &&
            areLimitsRead &&
            channelsOf(domain).map((channel) => (
              <LimitRow
                key={channel.id}
                channel={channel}
                domain={domain}
                amount={limitOf(domain, channel)}
                // A parent's lock of cash machines locks stores too.
                cards={[
                  {
                    status: card?.cardStatus,
                    flags: { ...flags, posLockedByParent: flags.atmLockedByParent },
                  },
                ]}
                onEdit={() => edit(channel)}
              />
            ))}
        </Reading>
        <TitleComponent showDash title="Other" />
        <Reading
          what="your overlimit spends"
          hasFailed={isOverLimitUnread}
          onRetry={useCardControls.getState().getOverLimit}
          placeholder={<CardToggleLoader />}
        >
          {overLimit && (
            <VelocityCardsOthers
              controlName="allowOverLimit"
              showLoader={isBusy}
              {...overLimit}
              handleShowModal={(_, value) => setAsked(value)}
            />
          )}
        </Reading>
      </ScrollView>
      <AmountSheet
        isModalVisible={edited !== null}
        closeModal={() => !isBusy && setEdited(null)}
        modalHeader={texts?.title}
        modalSubHeader={texts?.note}
        modalAmount={shown?.amount}
        changeAmount={(typed) => edited && setEdited({ ...edited, amount: wholeRupees(typed) })}
        error={limitErrorOf(
          shown?.amount ?? '',
          CardControlsState.perTransactionLimit[0] ?? GLOBAL_DATA.cardLimit[0],
        )}
        isLoading={isBusy}
        onSavePress={updateLimit}
      />
      <OverLimitModal
        showOverLimitModal={asked !== null}
        hideOLModal={() => setAsked(null)}
        allowOverLimit={asked ?? false}
        updateOverLimitControl={(allowOverLimit) => {
          setAsked(null);
          updateOverLimit(allowOverLimit);
        }}
      />
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
