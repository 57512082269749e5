/*
 * Draws one row of the profile page together with the sheet its press may open. `options.action`
 * decides both what a press does and which sheet is mounted, and the `sheet` state decides whether
 * that sheet is visible. Plain routes navigate at once. Deletion and the bill day first wait for
 * an asynchronous step, whose result decides what the customer sees next.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { RouteName } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { isAddOnHolder } from '../../../core/session/cardHolder';
import { LogoutModal } from '../../../shared/launch/signOut/LogoutModal';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import type { IconName } from '../../../ui/icons/Icon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { WebSheet } from '../../../ui/web/WebSheet';
import { EditBillDateModal } from '../billDay/EditBillDateModal';
import { useBillDay } from '../billDay/useBillDay';
import { membersNotice } from './membersNotice';
import { logDeletePress, openAccountDeletion } from './openAccountDeletion';

/** Pages that a row of the profile page can open. They need no parameters. */
type PlainRoute = Extract<
  RouteName,
  | 'PreviousLimitRequests'
  | 'QuorvelCharges'
  | 'QuickActionsScreen'
  | 'MultipleBanks'
  | 'Rewards'
  | 'CustomerSupport'
  | 'OpenClosedTicket'
>;

export interface ProfileTile {
  title: string;
  icon: IconName;
  text?: string;
  isLoading?: boolean;
  options:
    | { action: 'redirect'; redirectTo: PlainRoute }
    | { action: 'appUsageTips' | 'logout' | 'delete' | 'openEditModal' }
    | { action: 'none' };
}

const pageName = 'DashboardProfileScreen';
type Sheet = 'tips' | 'logout' | 'notice' | 'billDay';

/** Row of the profile page. A press opens a page or a sheet. */
export function ProfileTab({ tile }: { tile: ProfileTile }) {
  const navigation = useNavigation();
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setSheet(null);
  const { title, icon, text, isLoading, options } = tile;

  // Holders of an add-on card get the notice straight away, so no ticket request is sent for them.
  const askForDeletion = async () => {
    logDeletePress();
    if (isAddOnHolder()) return setSheet('notice');
    setIsAsking(true);
    // `openAccountDeletion` handles a failed request itself, so the loading mark on the row is
    // also removed after a failure.
    await openAccountDeletion(navigation);
    setIsAsking(false);
  };
  const openBillDay = async () => {
    EventLogger.actionEvent({ action: 'BillGeneration_Clicked', pageName });
    // The sheet becomes visible before `open()` has finished, so the press has an immediate
    // effect. If `open()` resolves to a falsy value, the sheet is closed again.
    setSheet('billDay');
    if (!(await useBillDay.getState().open())) close();
  };
  // Closes both the local sheet and the bill day store. Hiding the sheet alone would leave the
  // store without its `close()` call.
  const closeBillDay = () => {
    close();
    useBillDay.getState().close();
  };

  // "none" has no case here because such a row gets no `onPress` at all.
  const press = () => {
    switch (options.action) {
      case 'redirect':
        return navigation.navigate(options.redirectTo);
      case 'appUsageTips':
        return setSheet('tips');
      case 'logout':
        return setSheet('logout');
      case 'delete':
        return void askForDeletion();
      case 'openEditModal':
        return void openBillDay();
    }
  };

  // This return must stay below the hooks, because React needs the same hooks in the same order on
  // each render, whether the row is loading or not.
  if (isLoading) return <Skeleton style={styles.placeholder} />;
  return (
    <View>
      <ActionRow
        icon={icon}
        title={title}
        text={text}
        isLoading={isAsking}
        onPress={options.action === 'none' ? undefined : press}
      />
      {options.action === 'appUsageTips' && (
        <WebSheet
          isVisible={sheet === 'tips'}
          close={close}
          title="Secure App Usage Tips"
          url={API_URLS.secureAppUsageTips}
        />
      )}
      {options.action === 'logout' && <LogoutModal isVisible={sheet === 'logout'} onClose={close} />}
      {options.action === 'delete' && (
        <InfoSheet {...membersNotice} isVisible={sheet === 'notice'} onClose={close} />
      )}
      {options.action === 'openEditModal' && (
        <EditBillDateModal isVisible={sheet === 'billDay'} onClose={closeBillDay} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { height: 38, margin: DIMENSIONS.SPACING.r, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
