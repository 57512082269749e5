/*
 * Tests how the app reacts to screen recording apps, a missing or unreadable SIM card, phone calls
 * and blocked screenshots. Each test sets up the simulated `phone`, renders a component or calls a
 * guard, and then checks the screen, the session or the logged reports. App state changes come
 * from `moveApp`, which reaches only the listeners registered through the mocked
 * `shell.onAppState`. The SIM tests start with a signed-in customer, because several of them check
 * whether the session survives.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { CallWarning } from '../../../features/controls/myControls/CallWarning';
import { SimValidationBlock } from '../../../features/home/prompts/SimValidationBlock';
import { PreventionModel } from '../../../features/launch/guards/PreventionModel';
import { usePreventionStore } from '../../../features/launch/guards/usePreventionStore';
import { os } from '../../../platform/os';
import { permissions } from '../../../platform/permissions';
import { screenCapture } from '../../../platform/screenCapture';
import { shell } from '../../../platform/shell';
import { phone, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { approvalChannel, takeApprovalRequest } from '../../controls/approval/service/approvalRequests';
import { keepSimPermission } from '../binding/simPermission';
import { ScreenRecordGuard } from './ScreenRecordGuard';
import { processCallDetection } from './useCallStateStore';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Counts the reports that contain the text anywhere in their JSON. A report that contains it twice
 * still counts once.
 */
const reported = (name: string) => phone.reports.filter((each) => JSON.stringify(each).includes(name)).length;

/** Moves the app to the background or the foreground. */
let moveApp: (state: 'background' | 'active') => void;
beforeEach(() => {
  // A new set for each test, so that `moveApp` doesn't call listeners left over from an earlier
  // test.
  const listeners = new Set<(state: 'background' | 'active') => void>();
  jest.spyOn(shell, 'onAppState').mockImplementation((fn) => {
    listeners.add(fn);
    return () => listeners.delete(fn);
  });
  // Doesn't wait for promises that the listeners return, so tests must wait for the effects
  // themselves.
  moveApp = (state) => act(() => listeners.forEach((fn) => void fn(state)));
});

describe('warning about apps that can record the screen', () => {
  // The store outlives a single test. `true` replaces the whole state instead of merging the
  // initial values into it.
  beforeEach(() => usePreventionStore.setState(usePreventionStore.getInitialState(), true));

  test('when the customer returns to the app, the warning about apps that can record the screen doesn’t appear again', async () => {
    phone.mirroringApps = ['AnyScreen', 'Mirror'].map((appName) => ({
      appName,
      appIcon: '',
      packageName: `com.${appName}`,
    }));
    const onSuccessCheck = jest.fn();
    render(<PreventionModel onSuccessCheck={onSuccessCheck} />);
    await screen.findByText('Important Notice');
    press('Settings of Mirror');
    expect(phone.openedLinks).toEqual(['settings:com.Mirror']);
    // Opening the settings of an app doesn't complete the check. Only skipping does.
    expect(onSuccessCheck).not.toHaveBeenCalled();

    press('Skip to login');
    expect(onSuccessCheck).toHaveBeenCalledTimes(1);
    moveApp('background');
    moveApp('active');
    // The second call proves that the check ran again after the return. Without it, the missing
    // warning could just mean that nothing had happened yet.
    await waitFor(() => expect(onSuccessCheck).toHaveBeenCalledTimes(2));
    await waitFor(() => expect(screen.queryByText('Important Notice')).toBeNull());
    expect(reported('SkipToLogin')).toBe(1);
  });

  test('if the app can’t check the phone for screen recording apps, it continues without a warning', async () => {
    jest.spyOn(screenCapture, 'areScreenMirroringAppsInstalled').mockRejectedValueOnce(new Error('missing'));
    const onSuccessCheck = jest.fn();
    render(<PreventionModel onSuccessCheck={onSuccessCheck} />);
    await waitFor(() => expect(onSuccessCheck).toHaveBeenCalledTimes(1));
    expect(screen.queryByText('Important Notice')).toBeNull();
    // The customer sees nothing of the failure, but it is still logged.
    expect(reported('HarmfullApps')).toBe(1);
  });
});

describe('missing SIM card', () => {
  beforeEach(() => signInAs('asha'));

  test('if the SIM card is missing, a page blocks the app until a SIM card is inserted again', async () => {
    phone.sims = [];
    const { pressBack } = renderScreen(SimValidationBlock);
    await screen.findByText('Access Locked: SIM Card Required');
    // The back button must not close the page, or the customer could use the app without a SIM
    // card.
    pressBack();
    expect(screen.getByText('Access Locked: SIM Card Required')).toBeTruthy();
    await phone.send('sim', true);
    moveApp('active');
    await waitFor(() => expect(screen.queryByText('Access Locked: SIM Card Required')).toBeNull(), {
      timeout: 2000,
    });
  });

  test.each([
    [0, false],
    [1, true],
  ])(
    'if the phone has %i SIM card(s) when the customer presses "Retry Access", the customer stays logged in: %s',
    async (sims, isKept) => {
      // The page only appears without a SIM card, so the phone starts with none. The number of the
      // test case is sent afterwards, before the button is pressed.
      phone.sims = [];
      renderScreen(SimValidationBlock, undefined, ['MobileNumber']);
      await screen.findByText('Access Locked: SIM Card Required');
      await phone.send('sim', sims);
      press('Retry Access');
      await waitFor(() => expect(screen.queryByText('Access Locked: SIM Card Required')).toBeNull());
      // The page disappears in both cases, so the session, the stored token and the opened page
      // must tell them apart.
      expect(authSession.sessionId !== null).toBe(isKept);
      expect((await SecuredStore.get('TOKEN_OBJECT')) !== null).toBe(isKept);
      expect(screen.queryAllByText('MobileNumber')).toHaveLength(isKept ? 0 : 1);
    },
  );

  describe('asking again for the permission to read the SIM card after Android has revoked this permission', () => {
    // Gives pending work 20 ms to finish. `waitFor` can't replace this where a test expects that
    // something doesn't happen, because it would succeed at once.
    const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    let ask: jest.SpyInstance;
    beforeEach(() => {
      ask = jest.spyOn(permissions, 'request').mockClear();
      phone.permissions.READ_PHONE_STATE = 'denied';
    });

    // The title uses only the first two values. The others are the stored permission, the answer
    // to the new question and the expected number of questions. In the last row the stored value
    // is `refused`, so the app asks 0 times and the customer stays logged in.
    test.each([
      ['allows it again', false, true, 'granted', 1],
      ['refuses it', true, true, 'denied', 1],
      ['has already refused it during the SIM verification', false, false, 'denied', 0],
    ] as const)(
      'if Android has revoked the permission to read the SIM card, a customer who %s is logged out: %s',
      async (_, isOut, wasGranted, answer, questions) => {
        phone.permissionAnswer = answer;
        await keepSimPermission(wasGranted);
        renderScreen(SimValidationBlock, undefined, ['MobileNumber']);
        await settle();
        moveApp('active');
        await settle();
        // Counted after both the first display and the return to the app, so a customer is asked
        // at most once.
        expect(ask).toHaveBeenCalledTimes(questions);
        expect(screen.queryAllByText('MobileNumber')).toHaveLength(isOut ? 1 : 0);
        expect(authSession.sessionId === null).toBe(isOut);
        expect(screen.queryByText('Access Locked: SIM Card Required')).toBeNull();
      },
    );

    test('while the customer is approving a purchase, the app doesn’t ask for the permission to read the SIM card', async () => {
      phone.permissionAnswer = 'denied';
      approvalChannel.emitEvent('open');
      renderScreen(SimValidationBlock, undefined, ['MobileNumber']);
      await settle();
      expect(ask).not.toHaveBeenCalled();

      takeApprovalRequest();
      // Another approval opens while the question is still unanswered. The refusal must not log
      // the customer out during that approval.
      ask.mockImplementationOnce(async () => {
        approvalChannel.emitEvent('open');
        return 'denied';
      });
      act(() => approvalChannel.emitEvent('postClose'));
      await settle();
      expect(ask).toHaveBeenCalledTimes(1);
      expect(authSession.sessionId).not.toBeNull();

      takeApprovalRequest();
      // Once the second approval closes, the earlier refusal takes effect. The count stays at 1,
      // so the app doesn't ask again.
      act(() => approvalChannel.emitEvent('postClose'));
      await screen.findByText('MobileNumber');
      expect(ask).toHaveBeenCalledTimes(1);
    });
  });

  test('the page about a missing SIM card never appears on an iPhone', async () => {
    os.name = 'ios';
    phone.sims = [];
    renderScreen(SimValidationBlock);
    // Lets pending promises continue before the check, which could otherwise pass too early.
    await act(async () => {});
    expect(screen.queryByText('Access Locked: SIM Card Required')).toBeNull();
  });
});

test.each([
  ['FED', 'Federal Bank will never'],
  ['ZARA', 'banks will never'],
  [null, 'banks will never'],
])('during a phone call, a customer of the bank %s sees the warning "%s"', (bankCode, text) => {
  GLOBAL_DATA.bankCode = bankCode;
  // Must run before the call events are sent, because it connects them to the store that
  // `CallWarning` depends on.
  const stop = processCallDetection();
  render(<CallWarning />);
  expect(screen.queryByText(/On a call/)).toBeNull();
  act(() => void phone.send('call', 'Call_Connected'));
  expect(screen.getByText(new RegExp(text))).toBeTruthy();
  act(() => void phone.send('call', 'Call_Disconnected'));
  expect(screen.queryByText(/On a call/)).toBeNull();
  stop();
});

test('an iPhone hides the app’s preview in the app switcher on all screens', async () => {
  os.name = 'ios';
  await ScreenRecordGuard.forbidScreenRecord();
  // Does nothing on an iPhone, so the preview stays hidden.
  await ScreenRecordGuard.allowScreenRecord();
  expect(phone.hidesAmongOpenApps).toBe(true);
});

test('if allowing screenshots on a page fails, the app logs the error instead of crashing', async () => {
  jest.spyOn(screenCapture, 'allow').mockRejectedValue(new Error('refused'));
  await ScreenRecordGuard.allowScreenRecord();
  expect(reported('allowScreenRecord')).toBe(1);
  // `allow` would still fail here. The count stays at 1 because the guard doesn't call it on an
  // iPhone.
  os.name = 'ios';
  await ScreenRecordGuard.allowScreenRecord();
  expect(reported('allowScreenRecord')).toBe(1);
});
