/*
 * Follows the photo of the PAN card and the selfie through their pages, including refused
 * permissions, failed requests and new attempts. A test first prepares the phone and the next
 * answer of a server, then renders a page and presses its buttons by their labels. The results are
 * read from the toasts, the recorded requests and the applicant's open tasks. The preparation has
 * to come before `renderScreen`, because pages ask for the camera as soon as they open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { permissions } from '../../../platform/permissions';
import { toast } from '../../../platform/toast';
import type { Scene } from '../../../sandbox/phone/scenes';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DocumentScan from './DocumentScan';
import SelfiePreview from './SelfiePreview';
import SelfieScreen from './SelfieScreen';
import TakeASelfie from './TakeASelfie';

/**
 * Cleared before each test, so that a toast from an earlier test can't satisfy an expectation.
 */
const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
beforeEach(() => show.mockClear());

/**
 * Waits for the button to appear, so a press can directly follow the rendering or a failed
 * attempt.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * A function, so that `waitFor` reads the current tasks on each try.
 */
const tasks = () => personNamed('suhana').application.tasks;

describe('picture of the PAN card', () => {
  test('the picture of the PAN card is uploaded with a signed URL and without session headers', async () => {
    await signInAs('suhana');
    renderScreen(DocumentScan);
    await press('Take picture');
    await waitFor(() => expect(tasks()).not.toContain('PAN_PICTURE'));
    expect(requests('documentStore')[0].headers).toMatchObject({ 'content-type': 'image/jpeg' });
    expect(requests('documentStore')[0].headers).not.toHaveProperty('authorization-info');
  });

  // Only status 500 has its own text. An answer of 200 without a URL is treated like a failed
  // request.
  test.each([
    [{ key: 'retrieve_doc_upload_url', status: 500 }, 'Service Unavailable.'],
    [{ key: 'retrieve_doc_upload_url', status: 404 }, 'Please try after some time.'],
    [{ key: 'retrieve_doc_upload_url', status: 200, body: {} }, 'Please try after some time.'],
    [{ key: 'retrieve_doc_upload_url', status: 0 }, 'Please try after some time.'],
  ])(
    'if the request for the upload URL returns %j, the picture of the PAN card can be taken again',
    async (answer, text) => {
      await signInAs('suhana');
      mockNextResponse(answer);
      renderScreen(DocumentScan);
      await press('Take picture');
      await waitFor(() => expect(show).toHaveBeenLastCalledWith(text, 'long'));
      // Nothing may be uploaded without a URL.
      expect(requests('documentStore')).toHaveLength(0);
      // The prepared answer was used up by the first attempt, so this one gets the normal answer
      // and succeeds.
      await press('Take picture');
      await waitFor(() => expect(tasks()).not.toContain('PAN_PICTURE'));
    },
  );

  // If the store has answered, the dialog adds the status and the body to the text. With status 0
  // there is nothing to add.
  test.each([
    [{ key: 'documentStore', status: 403, body: 'expired' }, 'Please try again. 403 "expired",'],
    [{ key: 'documentStore', status: 0 }, 'Please try again.'],
  ])(
    'if the upload of the PAN card’s picture fails with %j, a system dialog shows an error',
    async (answer, text) => {
      await signInAs('suhana');
      mockNextResponse(answer);
      renderScreen(DocumentScan);
      await press('Take picture');
      // Compares the whole list, so a second dialog would fail the test.
      await waitFor(() => expect(phone.told).toEqual([text]));
    },
  );

  test('the picture of the PAN card can be taken after the applicant has allowed the camera', async () => {
    phone.permissionAnswer = 'denied';
    await signInAs('suhana');
    renderScreen(DocumentScan);
    await screen.findByText('Please allow camera access');
    // Changed only after the page has shown the refusal, so that the button's request gets the new
    // answer.
    phone.permissionAnswer = 'granted';
    await press('Allow camera');
    await screen.findByRole('button', { name: 'Take picture' });
  });
});

test.each([
  ['dismissed', 'granted', []],
  ['refused permanently', 'blocked', ['settings:']],
] as const)(
  'after the permission dialog for the camera was %s, "Open settings" opens the settings only if a second request is refused',
  async (_, answer, links) => {
    // The first prepared answer is for the request on opening the page, and the second is for the
    // button. Both runs therefore start with "Open settings" and differ only in what the press
    // leads to.
    await signInAs('suhana');
    // Android reports "blocked" in both cases.
    jest.spyOn(permissions, 'request').mockResolvedValueOnce('blocked').mockResolvedValueOnce(answer);
    renderScreen(DocumentScan);
    await press('Open settings');
    // Both runs have to end at the camera, even the one whose second request is refused.
    await screen.findByRole('button', { name: 'Take picture' });
    expect(phone.openedLinks).toEqual(links);
  },
);

test('if the customer doesn’t allow the camera in Android’s settings, the button still opens the settings', async () => {
  await signInAs('suhana');
  jest.spyOn(permissions, 'request').mockResolvedValueOnce('blocked').mockResolvedValueOnce('blocked');
  // Android's check returns "denied" even if the camera is blocked.
  const check = jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  renderScreen(DocumentScan);
  await press('Open settings');
  await waitFor(() => expect(check).toHaveBeenCalledTimes(2));
  // Lets pending promises and state updates finish, so that the button is looked up after the
  // result of the last check has been handled.
  await act(async () => {});
  // DocumentScan labels the button "Allow camera" for "denied", so this fails if the result of the
  // check replaces "blocked".
  screen.getByRole('button', { name: 'Open settings' });
  // Later tests in this file need the real check again.
  check.mockRestore();
});

describe('taking a selfie', () => {
  // The scene is set before rendering, so the camera opens with it. The pages in the list are
  // shown as their names only, which is why tests look for texts such as "SelfiePreview".
  const takeOf = async (scene: Scene) => {
    await signInAs('suhana');
    phone.scene = scene;
    renderScreen(SelfieScreen, undefined, ['SelfiePreview', 'TakeASelfie']);
    await press('Take picture');
  };

  test('a selfie can be taken after another app has released the camera', async () => {
    await signInAs('suhana');
    // Without a scene, the camera fails to open and PhotoCamera shows its message instead of the
    // hint.
    phone.scene = null;
    renderScreen(SelfieScreen, undefined, ['SelfiePreview']);
    await screen.findByText(/^We couldn’t open the camera/);
    phone.scene = 'face';
    // The return to the app resets `isBroken` in PhotoCamera, which mounts the camera again, now
    // with a face in front of it.
    await act(async () => {
      await phone.send('appState', 'background');
      await phone.send('appState', 'active');
    });
    await press('Take picture');
    await screen.findByText('SelfiePreview');
  });

  test('if the face check succeeds while another page is open, the applicant needn’t take the selfie again', async () => {
    await signInAs('suhana');
    phone.scene = 'face';
    const { navigation } = renderScreen(SelfieScreen, undefined, ['SelfiePreview', 'TakeASelfie']);
    mockNextResponse({ key: 'liveness', delayMs: 50 });
    await press('Take picture');
    // Makes sure that the check is under way before the other page opens.
    await waitFor(() => expect(requests('liveness')).toHaveLength(1));
    act(() => navigation.push('TakeASelfie'));
    // Waits 150 ms, longer than the delay of 50 ms, so the check succeeds while the other page is
    // open. That page must stay in front, and the preview must appear only when it is closed.
    await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
    screen.getByText('TakeASelfie');
    act(() => navigation.pop());
    screen.getByText('SelfiePreview');
  });

  test('a selfie with one clear face can be sent', async () => {
    await takeOf('face');
    await screen.findByText('SelfiePreview');
    // The recorded body has no `data`, although `checkFace` sends the picture there, so the
    // comparison covers just the two ids.
    expect(requests('liveness')[0].body).toEqual({ task_id: expect.any(String), group_id: 'ch-435' });
    expect(requests('liveness')[0].headers).not.toHaveProperty('authorization-info');
    // The selfie outlives this page in GLOBAL_DATA, where the preview rendered next finds it.
    screen.unmount();

    renderScreen(SelfiePreview, undefined, ['TakeASelfie']);
    await press('Use this selfie');
    await waitFor(() => expect(tasks()).not.toContain('SELFIE'));
  });

  test.each<[Scene, string]>([
    ['nobody', 'No Face Detected'],
    ['twoFaces', 'Multiple Faces Detected'],
    ['dark', 'Image quality not optimal'],
  ])('a selfie with the problem "%s" must be taken again', async (scene, text) => {
    await takeOf(scene);
    await waitFor(() => expect(show).toHaveBeenLastCalledWith(text));
    // The page isn't rendered again, which shows that the camera still works after a rejected
    // selfie.
    phone.scene = 'face';
    await press('Take picture');
    await screen.findByText('SelfiePreview');
    const [first, second] = requests('liveness').map(({ body }) => body as { task_id: string });
    // The service has to get a new id for each attempt.
    expect(first.task_id).not.toBe(second.task_id);
  });

  // Lacks `face_quality`, so `accepts` throws although a single face was detected.
  const result = { face_detected: true, multiple_faces_detected: false, face_coverage: {} };
  // Status 0 gives the text of the `catch` in `checkFace`, unlike 503: the request itself fails,
  // and no status reaches the code.
  test.each([
    [{ key: 'sdkInitParameters', status: 500 }, 'Service Unavailable'],
    [{ key: 'sdkInitParameters', status: 200, body: {} }, 'Error in Service'],
    [{ key: 'liveness', status: 422 }, 'Service Unavailable'],
    [{ key: 'liveness', status: 503 }, 'Please Try After Some Time'],
    [{ key: 'liveness', status: 0 }, 'Error in Service'],
    [{ key: 'liveness', status: 200, body: { result } }, 'Error in Service'],
  ])('a selfie must be taken again if the face check fails with %j', async (answer, text) => {
    // The key ties the answer to one service, so it can be prepared before `takeOf` signs in and
    // sends other requests.
    mockNextResponse(answer);
    await takeOf('face');
    await waitFor(() => expect(show).toHaveBeenLastCalledWith(text));
    await screen.findByRole('button', { name: 'Take picture' });
  });

  test('if the app restarts before the applicant has sent their selfie, they must take a new one', async () => {
    await signInAs('suhana');
    // The state after a restart: the applicant is signed in, but the selfie in memory is gone.
    GLOBAL_DATA.userSelfieImageObject[0] = null;
    renderScreen(SelfiePreview, undefined, ['TakeASelfie']);
    await screen.findByText('TakeASelfie');
  });

  // The texts are those of the two variants of CameraDrawer. TakeASelfie passes `onGrant` for
  // "denied" and leaves it out for "blocked".
  test.each([
    ['denied', /It is essential to continue/, 'Grant Access'],
    ['blocked', /Allow access in the settings/, 'Open settings'],
  ] as const)(
    'if the camera permission for the selfie is %s, the page explains what to do',
    async (answer, text, button) => {
      phone.permissionAnswer = answer;
      await signInAs('suhana');
      renderScreen(TakeASelfie, undefined, ['SelfieScreen']);
      await press('Open camera');
      await screen.findByText(text);
      // No waiting is needed, because the button is rendered together with the text found before.
      screen.getByRole('button', { name: button });
    },
  );
});
