/*
 * Shows the payment limits of the chosen tab and the switch for spending above the credit limit,
 * and loads their data whenever the page gets focus. Pressing a limit row opens the amount sheet
 * through `edit`; the sheet changes `edited`, and `updateLimit` saves it. The switch itself
 * changes nothing: it opens a question, and only the answer in `OverLimitModal` calls
 * `updateOverLimit`. Add-on card holders see the switch but no limits.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsAddOnHolder } from '../../../core/session/cardHolder';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { cardControls, limits, overLimit, refetch } from '../../../shared/controls/cardQueries';
import { channelsOf } from '../../../shared/controls/channels';
import type { Domain } from '../../../shared/controls/limits';
import { limitTexts } from '../../../shared/controls/questionTexts';
import { useAllControls } from '../../../shared/controls/useAllControls';
import { BasicScreen } from '../../../ui/BasicScreen';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { LimitRow } from '../myControls/LimitRow';
import { CardToggleLoader } from '../myControls/loaders';
import { PaymentControlToggle } from '../myControls/PaymentControlToggle';
import { OverLimitModal } from './OverLimitModal';
import { limitOf } from './shownLimits';
import { TitleComponent } from './TitleComponent';
import { useAdvancedControls } from './useAdvancedControls';
import { VelocityCardsOthers } from './VelocityCardsOthers';

/**
 * The state `tab` is an index into this list, so the order decides which domain a tab shows. The
 * page starts at index 0, "Domestic".
 */
const tabs: { title: string; domain: Domain }[] = [
  { title: 'Domestic', domain: 'domestic' },
  { title: 'International', domain: 'international' },
];

/**
 * Page with the limit of each payment channel of the primary card, and the switch for purchases above the credit limit.
 */
export default function AdvancedControls() {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  const [tab, setTab] = useState(0);
  // The switch position that the customer asked for, or null while no question is open. False is a
  // real request, to turn the setting off, so the code compares with null instead of testing for a
  // truthy value.
  const [asked, setAsked] = useState<boolean | null>(null);
  const isAddOnHolder = useIsAddOnHolder();
  const { domain } = tabs[tab];
  // `edited` is null while the amount sheet is closed. `isBusy` serves both the sheet and the
  // switch.
  const { edited, error, setEdited, close, isBusy, edit, updateLimit, updateOverLimit } =
    useAdvancedControls(domain);
  // There may be no primary card, so the code below checks `card` before it uses the network.
  const card = new CardDetailsList().getPrimaryCardDetails();
  const queries = useAllControls();
  const controls = card && queries[card.network];
  // Undefined until the controls of this card's network have loaded. The limit rows need both
  // these flags and the limits, and the placeholders are passed for the time before that.
  const flags = controls?.data?.[domain];
  const ofPayments = limits.useData();
  const ofSpends = overLimit.useData();

  // `edited` decides whether the sheet is open, while its title, note and amount come from
  // `shown`. They therefore don't depend on `edited`, which becomes null when the sheet closes.
  const shown = useLastNonNull(edited);
  const texts = shown && limitTexts(domain, shown.channel.payment);

  // Leaves out what doesn't apply: the limits for an add-on holder, who can't see them, and the
  // card's controls if there is no card. An add-on holder without a primary card refetches only
  // `overLimit`. The promise is dropped because the page reads failures from `hasFailed` of each
  // query.
  const load = () =>
    void refetch(
      overLimit,
      ...(isAddOnHolder ? [] : [limits]),
      ...(card ? [cardControls[card.network]] : []),
    );
  // Values that were changed on another page are read again when the customer comes back.
  useFocusEffect(load);

  // Limits and the over-limit setting each have their own `QueryContent`, so one can fail and be
  // retried while the other stays usable. The limits section also reports a failure of the card's
  // controls, because its rows can't be drawn without the flags. For the same reason its retry is
  // the whole `load`, whereas the other section fetches only its own query.
  return (
    <BasicScreen navigation={navigation} screenBgColor={THEME.bg_primary_background}>
      <CommonHeader text="Advanced Controls" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
        {/* Only the main card holder can change limits. */}
        {!isAddOnHolder && (
          <>
            <PaymentControlToggle toggles={tabs} onTabChange={setTab} />
            <QueryContent
              what="your payment limits"
              hasFailed={ofPayments.hasFailed || controls?.hasFailed}
              onRetry={load}
              placeholder={channelsOf(domain).map(({ id }) => <CardToggleLoader key={id} />)}
            >
              {flags &&
                ofPayments.data &&
                channelsOf(domain).map((channel) => (
                  <LimitRow
                    key={channel.id}
                    channel={channel}
                    domain={domain}
                    amount={ofPayments.data && limitOf(ofPayments.data, domain, channel)}
                    // If the main card holder has locked ATM withdrawals, payments in stores are locked too.
                    cards={[
                      {
                        network: card?.network,
                        status: card?.cardStatus,
                        flags: { ...flags, posLockedByParent: flags.atmLockedByParent },
                      },
                    ]}
                    onEdit={() => edit(channel)}
                  />
                ))}
            </QueryContent>
          </>
        )}
        <TitleComponent showDash={!isAddOnHolder} title="Other" />
        <QueryContent
          what="your setting for spending above the limit"
          hasFailed={ofSpends.hasFailed}
          onRetry={overLimit.fetchIfNeeded}
          placeholder={<CardToggleLoader />}
        >
          {ofSpends.data && (
            <VelocityCardsOthers
              controlName="allowOverLimit"
              showLoader={isBusy}
              {...ofSpends.data}
              handleShowModal={(_, value) => setAsked(value)}
            />
          )}
        </QueryContent>
      </ScrollView>
      <AmountSheet
        isModalVisible={edited !== null}
        closeModal={close}
        modalHeader={texts?.title}
        modalSubHeader={texts?.note}
        modalAmount={shown?.amount}
        changeAmount={(amount) => edited && setEdited({ ...edited, amount })}
        error={error}
        isLoading={isBusy}
        onSavePress={updateLimit}
      />
      <OverLimitModal
        showOverLimitModal={asked !== null}
        hideOLModal={() => setAsked(null)}
        allowOverLimit={asked ?? false}
        updateOverLimitControl={(allowOverLimit) => {
          // Closes the question before the request starts. The progress then shows on the switch,
          // through `isBusy`.
          setAsked(null);
          updateOverLimit(allowOverLimit);
        }}
      />
    </BasicScreen>
  );
}

/**
 * The bottom padding is added during rendering, because it depends on the inset of the device.
 */
const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
  },
});
