/*
 * Shows one mandate, taken from the navigation params and replaced by the entry in the shared list
 * as soon as that has one. Edits of the nickname go straight to the backend request, while a new
 * limit or a cancellation first passes through a sheet. Both sheets share one piece of state and
 * one busy flag, and both send their request through `change`, which decides whether the sheet
 * closes. The buttons that open them appear only for an active mandate.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { copyUtil } from '../../../../core/helpers/copyUtil';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { type CardMandate, isActive, mandateOf } from '../../../../shared/subscriptions/mandates/CardMandate';
import { findMandate, subscriptions } from '../../../../shared/subscriptions/mandates/subscriptions';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { InfoNoteContainer } from '../../../../ui/boxes/InfoNoteContainer';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { CategoryIcon } from '../../../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { Redirect } from '../../../../ui/Redirect';
import { ScreenWithHeader } from '../../../../ui/ScreenWithHeader';
import { ConfirmSheet } from '../../../../ui/sheets/ConfirmSheet';
import { useSheetChange } from '../../../../ui/sheets/useSheetChange';
import { Tag } from '../../../../ui/Tag';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { Category } from '../Category';
import { ActionContainer } from './ActionContainer';
import { getTheFreqInt, infoRows } from './mandateInfo';
import { cancelSubscription, setLimit, updateNickName } from './mandateRequests';
import { NameInput } from './NameInput';
import { SetLimitModal } from './SetLimitModal';

/**
 * `logAnswer` logs the customer's debit answers under the same page name as a separate literal.
 * Changing only one of them would split the events over two page names.
 */
const pageName = 'SubscriptionDetails';

/** Shows a mandate with its details, and lets the customer set a limit or deactivate it. */
export default function SubscriptionDetails() {
  // The params may be missing, for example if the page is opened without an item. `mandateOf`
  // still returns an object then, and its missing id leads to the redirect.
  const item = mandateOf(useParams('SubscriptionDetails')?.item);
  if (!item.mandate_id) return <Redirect to="SubscriptionDashboard" />;
  // The `key` prop resets the state of `Details` if the page is opened with another mandate.
  return <Details key={item.mandate_id} item={item} />;
}

/**
 * Expects an item with a `mandate_id`, which the caller has checked. The id is used to find the
 * mandate in the list and is shown at the end of the page.
 */
function Details({ item }: { item: CardMandate }) {
  const navigation = useNavigation();
  // Subscribes to the shared list, so a change of the stored mandate appears here without
  // reopening the page. The result is undefined until the list has data.
  const listed = subscriptions.useData(({ data }) => data && findMandate(item.mandate_id, data));
  // The item from the params bridges the time until the list is loaded, and also serves if the
  // list doesn't contain the mandate. Everything below must read `mandate`, because `item` keeps
  // the values from the moment of navigation.
  const mandate = listed ?? item;
  // Names the open sheet, or is undefined if both are closed. A single state instead of two
  // booleans means that the two sheets can't be visible together.
  const [sheet, setSheet] = useState<'deactivate' | 'limit'>();
  // One instance serves both sheets, so `isBusy` puts either of them into its loading state.
  const { isBusy, run, forget } = useSheetChange();
  // Runs on mount only, so refetches and opened sheets don't log the page again. Another mandate
  // does, because its `key` mounts a new `Details`.
  useEffect(() => EventLogger.pageEvent({ pageName }), []);

  const { mandate_id, merchant, merchantLogo, category, amount, max_amount, status } = mandate;
  // Used when the customer dismisses a sheet and also after an accepted change, so `forget` is
  // called on both paths before the sheet is hidden.
  const close = () => {
    forget();
    setSheet(undefined);
  };
  /**
   * Sends a change of the mandate, and closes the sheet afterwards. If the backend refuses the change, the sheet stays
   * open, so that the customer can try again.
   */
  const change = async (request: () => Promise<boolean>) => {
    // `run` reports only whether the change is still awaited, so the backend's answer is carried
    // out of the callback in this variable. Mind the direction: `request` resolves to true if the
    // change was refused. With true, `isRefused` keeps the sheet open; with false, the sheet
    // closes if `isAwaited` is true.
    let isRefused = false;
    const isAwaited = await run(async () => {
      isRefused = await request();
    });
    // Both conditions are needed. Without `isAwaited`, a request that finishes late could close a
    // sheet that the customer has opened in the meantime.
    if (isAwaited && !isRefused) close();
  };
  // May be an empty string, in which case the amount stands alone without a text after it.
  const suffix = getTheFreqInt(mandate);
  return (
    <ScreenWithHeader navigation={navigation} title="Subscription">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <View style={styles.head}>
            <CategoryIcon category={category} merchantLogo={merchantLogo} isSquare />
            <View style={styles.names}>
              <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={3}>
                {merchant ?? 'Merchant'}
              </VynText>
              <Category name={category} size="small" />
            </View>
            {status && (
              <Tag
                text={isActive(mandate) ? 'Active' : 'Inactive'}
                tone={isActive(mandate) ? 'good' : 'bad'}
              />
            )}
          </View>
          {amount !== undefined && (
            <View style={styles.amount}>
              <MoneyComp amount={amount} size="xl" />
              {suffix !== '' && <VynText color={THEME.text_body_main}>{suffix}</VynText>}
            </View>
          )}
          <View style={styles.rows}>
            <View style={styles.wide}>
              <RowTitle text="Nickname" />
              <NameInput
                value={mandate.custNickName}
                updateNickName={(name) => updateNickName(mandate, name)}
              />
            </View>
            {infoRows(mandate).map(({ title, value }) => (
              <View key={title} style={styles.half}>
                <RowTitle text={title} />
                <VynText fontStyle="bold" textAlign="left" numberOfLines={1}>
                  {value}
                </VynText>
              </View>
            ))}
          </View>
        </View>
        <ActionRow
          icon="history"
          title="Payment History"
          text="See past payments for this subscription"
          onPress={() => navigation.navigate('SubscriptionHistory', { item: mandate })}
        />
        {isActive(mandate) && (
          <>
            <InfoNoteContainer
              header="Note:"
              text={`You will be notified at least 24 hours before your debit for ${merchant ?? 'this merchant'}`}
              style={{ backgroundColor: THEME.bg_light_blue }}
            />
            <ActionContainer
              showDeactivateModal={() => setSheet('deactivate')}
              showSetLimitModal={() => setSheet('limit')}
              maxAmount={max_amount}
            />
          </>
        )}
        <Touchable
          onLongPress={() => copyUtil({ str: mandate_id, copyMsg: 'Subscription ID Copied!' })}
          pressedOpacity={1}
          style={styles.id}
        >
          <VynText size="xxs">{`Subscription ID: ${mandate_id}`}</VynText>
        </Touchable>
      </ScrollView>
      <ConfirmSheet
        isVisible={sheet === 'deactivate'}
        isLoading={isBusy}
        closeModal={close}
        icon="cancel"
        isFinal
        title="Deactivate Subscription"
        text={`Are you sure you want to deactivate your subscription? The subscription will be cancelled according to ${merchant ?? 'merchant'}'s cancellation policy.`}
        confirm="Confirm"
        cancel="Not now"
        onConfirmPress={() => change(() => cancelSubscription(mandate))}
      />
      <SetLimitModal
        isVisible={sheet === 'limit'}
        closeModal={close}
        onConfirmPress={(rupees) => change(() => setLimit(mandate, rupees))}
        setLimitLoading={isBusy}
        merchant={merchant}
      />
    </ScreenWithHeader>
  );
}

/**
 * Shared by the nickname and the info rows, so that all titles in the card look the same. A long
 * title is cut after one line, which keeps the two columns level.
 */
const RowTitle = ({ text }: { text: string }) => (
  <VynText size="xxs" color={THEME.text_inactive} textAlign="left" numberOfLines={1}>
    {text}
  </VynText>
);

/**
 * `rows` wraps its children: `wide` fills a line by itself, and two `half` items share one, so
 * five info rows take three lines. Only `rowGap` is set, because a gap between columns would push
 * two halves beyond 100% and place each on its own line.
 */
const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: DIMENSIONS.SPACING.sm },
  names: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  amount: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs,
  },
  rows: { flexDirection: 'row', flexWrap: 'wrap', rowGap: DIMENSIONS.SPACING.r },
  wide: { width: '100%' },
  half: { width: '50%', gap: DIMENSIONS.SPACING.xs },
  id: { alignSelf: 'center', padding: DIMENSIONS.SPACING.s, opacity: 0.5 },
});
