/*
 * Shows the waiting page while an agent is being searched for, and replaces it with the web view
 * once the call has a link. `useCallWaiting` owns the whole process: its `stage` decides what is
 * visible, and the dialogs only report button presses back to it. `refusal` is separate from
 * `stage` and controls the permission dialog. The page itself keeps just one decision, which is
 * whether the status was known when it opened.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeepAwake } from '../../../core/navigation/useKeepAwake';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { KycPermissionModal } from '../../../shared/kyc-hub/call/KycPermissionModal';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { SafariPermissionModal } from '../SafariPermissionModal';
import { AgentNotAvailable } from './AgentNotAvailable';
import { AgentsTimeOut } from './AgentsTimeOut';
import { useCallWaiting } from './useCallWaiting';
import { VideoCallWebView } from './VideoCallWebView';

/**
 * `as const` keeps the icon names as literal types instead of plain strings. The texts also serve
 * as React keys, so they must differ.
 */
const items = [
  { icon: 'credit-card', text: 'Original PAN Card' },
  { icon: 'edit', text: 'Pen & Paper' },
] as const;

/** Finds a free agent, and then shows the video call. */
export default function CallWaiting() {
  // The status of the video call is unknown if a push notification has opened this page directly.
  const [isKnown] = useState(() => VKYC_CONFIG.data.status !== null);
  // The answer is fixed on the first render, so a later change of the status can't remove
  // `Waiting` in the middle of a call.
  return isKnown ? <Waiting /> : <Redirect to="StartVideoKyc" />;
}

/**
 * A separate component, so that its hooks don't run at all when the page only redirects. Otherwise
 * the search for an agent could start without a known status.
 */
function Waiting() {
  const navigation = useNavigation();
  const call = useCallWaiting(navigation);
  // Stands before the early return, because hooks must run in the same order on each render.
  // `Waiting` stays mounted when the call begins, so this also applies during the call.
  useKeepAwake();
  const { stage } = call;
  // Checking `stage.is` lets TypeScript know that `link` exists. The return leaves out everything
  // below, so no waiting dialog can lie over the call.
  if (stage.is === 'inCall') return <VideoCallWebView link={stage.link} closeWebView={call.closeWebView} />;
  // The handler for the back button returns true and does nothing else, which in React Native
  // marks the press as handled. The applicant leaves with "Cancel" or "Schedule for later" in the
  // dialogs instead. At most one of the two agent dialogs is visible, because each needs a
  // different `stage`.
  return (
    <Screen navigation={navigation} onBackPress={() => true} hasSafeArea>
      <View style={styles.page}>
        <KycIllustration subject="call" width={SCREEN_WIDTH * 0.55} />
        <VynText size="s" fontStyle="semiBold" style={styles.text}>
          Connecting you to the next available agent. This will take less than 30 seconds.
        </VynText>
        <LoaderAnimation width={56} height={56} />
        <View style={styles.box}>
          <VynText textAlign="left">Please keep the following items handy for your call.</VynText>
          {items.map(({ icon, text }) => (
            <View key={text} style={styles.row}>
              <RoundIcon name={icon} />
              <VynText fontStyle="semiBold" textAlign="left">
                {text}
              </VynText>
            </View>
          ))}
        </View>
      </View>
      {stage.is === 'allBusy' && (
        <AgentsTimeOut
          retryHandler={call.retry}
          cancelHandler={call.cancel}
          scheduleLaterHandler={call.scheduleLater}
        />
      )}
      {stage.is === 'noAgent' && (
        <AgentNotAvailable
          retryAvailable={call.canRetry}
          retryHandler={call.retry}
          cancelHandler={call.cancel}
          scheduleLaterHandler={call.scheduleLater}
        />
      )}
      <SafariPermissionModal
        showPermissionModal={stage.is === 'browserHelp'}
        onConfirmPress={call.onBrowserInstructionGiven}
      />
      <KycPermissionModal
        isVisible={call.refusal !== null}
        modalType={call.refusal}
        handleGrantPermission={call.onPermissionPress}
      />
    </Screen>
  );
}

/**
 * `page` takes up the free height and centres its content, while `text` and `box` share one width
 * so that their edges line up.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.l },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 22 },
  box: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_update,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
});
