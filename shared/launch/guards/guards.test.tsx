import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { CallWarning } from '../../../features/controls/myControls/CallWarning';
import { SimValidationBlock } from '../../../features/home/prompts/SimValidationBlock';
import { PreventionModel } from '../../../features/launch/guards/PreventionModel';
import { usePreventionStore } from '../../../features/launch/guards/usePreventionStore';
import { os } from '../../../platform/os';
import { screenCapture } from '../../../platform/screenCapture';
import { shell } from '../../../platform/shell';
import { phone, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import { keepSimPermission } from '../binding/simPermission';
import { ScreenRecordGuard } from './ScreenRecordGuard';
import { processCallDetection } from './useCallStateStore';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const reported = (name: string) => phone.reports.filter((each) => JSON.stringify(each).includes(name)).length;

/** Sends the app away and back. */
let moveApp: (state: 'background' | 'active') => void;
beforeEach(() => {
  const listeners = new Set<(state: 'background' | 'active') => void>();
  jest.spyOn(shell, 'onAppState').mockImplementation((fn) => {
    listeners.add(fn);
    return () => listeners.delete(fn);
  });
  moveApp = (state) => act(() => listeners.forEach((fn) => void fn(state)));
});

describe('PreventionModel', () => {
  beforeEach(() => usePreventionStore.setState(usePreventionStore.getInitialState(), true));

  test('warns once in a process and lets the customer go on', async () => {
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
    expect(onSuccessCheck).not.toHaveBeenCalled();

    press('Skip, to Login');
    expect(onSuccessCheck).toHaveBeenCalledTimes(1);
    moveApp('background');
    moveApp('active');
    await waitFor(() => expect(onSuccessCheck).toHaveBeenCalledTimes(2));
    await waitFor(() => expect(screen.queryByText('Important Notice')).toBeNull());
    expect(reported('SkipToLogin')).toBe(1);
  });

  test('a phone that cannot tell warns of nothing', async () => {
    jest.spyOn(screenCapture, 'areScreenMirroringAppsInstalled').mockRejectedValueOnce(new Error('missing'));
    const onSuccessCheck = jest.fn();
    render(<PreventionModel onSuccessCheck={onSuccessCheck} />);
    await waitFor(() => expect(onSuccessCheck).toHaveBeenCalledTimes(1));
    expect(screen.queryByText('Important Notice')).toBeNull();
    expect(reported('HarmfullApps')).toBe(1);
  });
});

describe('SimValidationBlock', () => {
  beforeEach(() => signInAs('asha'));

  test('stands until a SIM card is back', async () => {
    phone.sims = [];
    const { pressBack } = openPage(SimValidationBlock);
    await screen.findByText('Access Locked SIM Card Required');
    pressBack();
    expect(screen.getByText('Access Locked SIM Card Required')).toBeTruthy();
    await phone.send('sim', true);
    moveApp('active');
    await waitFor(() => expect(screen.queryByText('Access Locked SIM Card Required')).toBeNull(), {
      timeout: 2000,
    });
  });

  test('"Retry Access" forgets the sign-in of this phone', async () => {
    phone.sims = [];
    render(<SimValidationBlock />);
    await screen.findByText('Access Locked SIM Card Required');
    press('Retry Access');
    await waitFor(() => expect(authSession.sessionId).toBeNull());
    expect(await SecuredStore.get('TOKEN_OBJECT')).toBeNull();
  });

  test.each([
    ['taken back asks for a new sign-in', true, ['MobileNumber']],
    ['refused when the SIM was bound changes nothing', false, []],
  ])('a permission that was %s', async (_, wasGranted, routes) => {
    const opened: string[] = [];
    jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation((name) => void opened.push(name));
    await keepSimPermission(wasGranted);
    phone.permissions.READ_PHONE_STATE = 'denied';
    render(<SimValidationBlock />);
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    expect(opened).toEqual(routes);
    expect(authSession.sessionId === null).toBe(wasGranted);
    expect(screen.queryByText('Access Locked SIM Card Required')).toBeNull();
  });

  test('an iPhone is never asked', async () => {
    os.name = 'ios';
    phone.sims = [];
    render(<SimValidationBlock />);
    await act(async () => {});
    expect(screen.queryByText('Access Locked SIM Card Required')).toBeNull();
  });
});

test.each([
  ['FED', 'Federal Bank will never'],
  ['ZARA', 'banks will never'],
  [null, 'banks will never'],
])('during a call the customer of %s reads "%s"', (bankCode, text) => {
  GLOBAL_DATA.bankCode = bankCode;
  const stop = processCallDetection();
  render(<CallWarning />);
  expect(screen.queryByText(/On a call/)).toBeNull();
  act(() => void phone.send('call', 'Call_Connected'));
  expect(screen.getByText(new RegExp(text))).toBeTruthy();
  act(() => void phone.send('call', 'Call_Disconnected'));
  expect(screen.queryByText(/On a call/)).toBeNull();
  stop();
});

test('among the open apps an iPhone shows no card number, whatever a page allows', async () => {
  os.name = 'ios';
  await ScreenRecordGuard.forbidScreenRecord();
  await ScreenRecordGuard.allowScreenRecord();
  expect(phone.hidesAmongOpenApps).toBe(true);
});

test('a failing guard is reported and stops nobody; iOS has none', async () => {
  jest.spyOn(screenCapture, 'allow').mockRejectedValue(new Error('refused'));
  await ScreenRecordGuard.allowScreenRecord();
  expect(reported('allowScreenRecord')).toBe(1);
  os.name = 'ios';
  await ScreenRecordGuard.allowScreenRecord();
  expect(reported('allowScreenRecord')).toBe(1);
});
