import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { toast } from '../../../platform/toast';
import { isCallApproved } from '../../../shared/kyc-hub/call/isCallApproved';
import { useKycPermissions } from '../../../shared/kyc-hub/call/useKycPermissions';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import type { CallEnd } from '../../../shared/video-kyc/endOfCall';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { isSwitchedOn } from '../isSwitchedOn';
import { logCallPage } from '../start/logCallPage';
import { remindOfReturn } from './remindOfReturn';

const { AGENT_DELAY, RETRY_AVAILABLE_ATTEMPTS, VIDEO_TIMEOUT } = VKYC_CONFIG.config;
const pageName = 'CallWaiting';
/**
 * Delay before the app requests an agent, in milliseconds. Starts when the permissions are granted, or when the
 * applicant presses "Retry".
 */
const ASK_DELAY_MS = 1000;

/** Returns true for iOS before 14.3, where web views have no camera access and the call must open in Safari. */
const isOldPhone = () => os.name === 'ios' && Number.parseFloat(shell.release()) < 14.3;
const callsInBrowser = () => isOldPhone() || isSwitchedOn('isVkycOnBrowser');

/** Content of the page. `link` is the URL of the video call. */
type Stage = { is: 'waiting' | 'browserHelp' | 'allBusy' | 'noAgent' } | { is: 'inCall'; link: string };

/**
 * Requests the permissions and an agent, and starts the video call. If the applicant leaves the page, nothing more is
 * requested.
 */
export function useCallWaiting(navigation: ScreenNavigation) {
  const [stage, setStage] = useState<Stage>({ is: 'waiting' });
  const retryDone = useRef(0);
  const hasBegun = useRef(false);
  const isInFront = useRef(false);
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);

  const later = (step: () => void, delay: number) => {
    clearTimeout(next.current);
    if (isInFront.current) next.current = setTimeout(step, delay);
  };
  /** Opens the start page, which fetches the result of the video call. */
  const goBack = () => {
    if (isInFront.current) navigation.navigate('StartVideoKyc');
  };

  const permissions = useKycPermissions({
    pageName,
    onGranted: () => later(getAgents, ASK_DELAY_MS),
    onUnavailable: goBack,
  });

  async function getAgents(): Promise<void> {
    let answer: Stage = { is: 'noAgent' };
    try {
      const isApproved = await isCallApproved();
      if (!isInFront.current) return;
      if (isApproved) return navigation.navigate('StatusScreen');
      const agent = await KycAPI.getAgent();
      if (!isInFront.current) return;
      if ('navToScreen' in agent) return navigation.navigate(agent.navToScreen, agent.navObj);
      if ('Link' in agent) {
        if (callsInBrowser()) return await callInBrowser(agent.Link);
        answer = { is: 'inCall', link: agent.Link };
      } else if (agent.areBusy) answer = { is: 'allBusy' };
    } catch (error) {
      if (isSessionExpired(error) || !isInFront.current) return;
      EventLogger.errorLog({ error, funcName: 'getAgents', fileName: pageName });
    }
    setStage(answer);
  }

  async function callInBrowser(link: string): Promise<void> {
    try {
      if (!(await links.canOpen(link))) throw new Error('No browser can open the link');
      remindOfReturn();
      await links.open(link);
    } catch (error) {
      sendErrorToFirebase(`Error in opening webpage in videokyc in iOS, ${error}`);
      toast.show('Error in service', 'long');
      goBack();
    }
  }

  useFocusEffect(() => {
    isInFront.current = true;
    logCallPage(pageName);
    if (!GLOBAL_DATA.bankCode) navigation.navigate('ErrorScreen');
    else if (!hasBegun.current)
      later(isOldPhone() ? () => setStage({ is: 'browserHelp' }) : permissions.askPermissions, AGENT_DELAY);
    // The applicant has returned to this page. Opens the start page if the video call hasn't started yet or has already
    // ended.
    else if (stage.is === 'waiting') goBack();
    hasBegun.current = true;
    return () => {
      isInFront.current = false;
      clearTimeout(next.current);
    };
  });
  useOnForeground(() => {
    if (callsInBrowser()) goBack();
  });

  return {
    stage,
    refusal: permissions.devicePermissionModal,
    onPermissionPress: permissions.handlePermissonModalAction,
    canRetry: retryDone.current <= RETRY_AVAILABLE_ATTEMPTS,
    onBrowserInstructionGiven() {
      setStage({ is: 'waiting' });
      getAgents();
    },
    retry() {
      retryDone.current++;
      setStage({ is: 'waiting' });
      later(getAgents, ASK_DELAY_MS);
    },
    scheduleLater: () => navigation.navigate('CallSchedule'),
    cancel: goBack,
    closeWebView(end: CallEnd) {
      setStage({ is: 'waiting' });
      if (end === 'timeout') later(() => setStage({ is: 'noAgent' }), VIDEO_TIMEOUT);
      else goBack();
    },
  };
}
