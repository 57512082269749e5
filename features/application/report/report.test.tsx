/*
 * Runs the address pages against the sandbox backend, from the list of saved addresses to the
 * typed form and the form with suggested lists. A test signs in a sandbox applicant, renders one
 * page with `renderScreen`, and acts through labels and buttons as a user would. The result is
 * read from the text on the screen, the requests that the sandbox recorded or the applicant's
 * stored data. `mockNextResponse` changes the answer to a coming request, so it has to be called
 * before the step that sends that request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AddNewAddress from './AddNewAddress';
import AddressAutofill from './AddressAutofill';
import { readable } from './knownAddresses';
import SelectAddress from './SelectAddress';

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});

/**
 * Routes that a rendered page can open in these tests. An opened page is recognised by its route
 * name as text on the screen.
 */
const pages = ['AddNewAddress', 'AddressAutofill', 'ApplicationStatus', 'ErrorScreen'];
/**
 * Waits until the button appears, so a test can press a choice that is still loading. `fill`
 * doesn't wait and needs a field that is already on the screen.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const fill = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Loading the saved addresses and sending an address use the same `reportAddress` key, so only the
 * method tells them apart.
 */
const reports = () => requests('reportAddress').filter(({ method }) => method === 'POST');

// The double space survives because splitting at single spaces yields an empty word, which is
// joined back unchanged. The numeric pincode becomes a string, while the null `line3` and the
// unknown field `id` are dropped.
test('an address in capital letters is converted to title case', () => {
  const address = readable({
    pinCode: 411001,
    line1: 'FLAT 5B  SUNRISE',
    line2: 'mg road',
    line3: null,
    id: 7,
  });
  expect(address).toEqual({ pinCode: '411001', line1: 'Flat 5b  Sunrise', line2: 'Mg Road' });
  // `toEqual` ignores undefined properties and the order of keys. This line proves that `line3` is
  // absent and that the keys keep the order of the record.
  expect(Object.keys(address)).toEqual(['pinCode', 'line1', 'line2']);
});

describe('addresses that are already saved at the bank', () => {
  test('the applicant can correct an address that the bank already has', async () => {
    await signInAs('yashodhara');
    renderScreen(SelectAddress, undefined, pages);
    await press(/^Flat 5b Sunrise/);
    await screen.findByText('AddNewAddress');
  });

  test.each([
    { status: 200, body: [] },
    { status: 500 },
    { status: 0 },
    { status: 200, body: { nothing: true } },
  ])(
    'if the bank returns no address of the applicant (%j), the page for a new address replaces the address list',
    async (answer) => {
      await signInAs('yashodhara');
      // Has to come before rendering, because the page requests the addresses when it opens.
      mockNextResponse({ key: 'reportAddress', ...answer });
      const page = renderScreen(SelectAddress, undefined, pages);
      await screen.findByText('AddNewAddress');
      // Going back must lead to "home". If the new page had been pushed on top of the address
      // list, the list would appear here instead.
      act(() => page.navigation.goBack());
      await screen.findByText('home');
    },
  );
});

describe('address that the applicant has typed', () => {
  const data = { pinCode: '411001', line1: 'Flat 5B', line2: 'Lake View', line3: 'Near Metro' };
  const open = async (known: object = data) => {
    await signInAs('yashodhara');
    renderScreen(AddNewAddress, { data: known }, pages);
    await press('Confirm Address');
  };

  test('an address that the applicant has typed is saved at the bank', async () => {
    await open();
    await screen.findByText('ApplicationStatus');
    // A typed address is sent with `autofill: false` and without the key `overide`, because
    // spreading `false` adds no properties.
    expect(reports()[0].body).toEqual({ addressDetails: { ...data, autofill: false } });
    expect(personNamed('yashodhara').address).toMatchObject(data);
    expect(personNamed('yashodhara').application.missingData).toEqual([]);
  });

  test('if the applicant opens another page while their address is being sent, going back shows the status of their card application', async () => {
    await signInAs('yashodhara');
    const { navigation } = renderScreen(AddNewAddress, { data }, pages);
    // The answer takes 20 ms, so "ErrorScreen" is already in front when it arrives. The wait of
    // 100 ms below leaves enough time for it.
    mockNextResponse({ key: 'reportAddress', delayMs: 20 });
    fireEvent.press(screen.getByRole('button', { name: 'Confirm Address' }));
    act(() => navigation.push('ErrorScreen'));
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    // The answer has arrived by now but must not navigate while another page is in front. The step
    // to `ApplicationStatus` happens once the applicant returns.
    screen.getByText('ErrorScreen');
    act(() => navigation.pop());
    screen.getByText('ApplicationStatus');
  });

  test('if the applicant enters an incomplete address twice, they must select the area from a list', async () => {
    // The sandbox refuses this short address without a mocked response. The first refusal sets
    // `allowCount` to 1, and dismissing it only closes the message. The second sets it to 2, and
    // dismissing that one opens the lists.
    await open({ ...data, line1: 'Flat' });
    await press('Edit address');
    await press('Confirm Address');
    await press('Choose area');
    await screen.findByText('AddressAutofill');
  });

  test.each([
    [{ status: 226 }, 'ApplicationStatus'],
    [{ status: 206 }, 'ApplicationStatus'],
    [{ status: 0 }, 'ApplicationStatus'],
    [{ status: 422 }, 'Invalid Pincode'],
  ])(
    'if the backend responds with %j to an address that the applicant has typed, the app shows "%s"',
    async (answer, text) => {
      // `open` already presses "Confirm Address", so the answer must be prepared first.
      mockNextResponse({ key: 'reportAddress', ...answer });
      await open();
      await screen.findByText(text);
    },
  );
});

describe('address from the suggested lists of localities and streets', () => {
  // The pincode makes the page load its lists at once. "Pune" is only a fallback, used if the
  // lookup names no city and the pincode is still the one given here.
  const open = async (pinCode = '411001') => {
    await signInAs('yashodhara');
    return renderScreen(AddressAutofill, { pinCode, data: { city: 'Pune' }, transition: 'FadeIn' }, pages);
  };

  test('an applicant can select the locality and street of an address from lists, and then confirm the address', async () => {
    await open();
    // "Camp" is selected without a press, because the first locality of a loaded list is
    // preselected. The same holds for the first street, "North Main Road".
    await press('Locality, Camp');
    fireEvent.press(await screen.findByText('Koregaon Park'));
    await press('Street or area, North Main Road');
    fireEvent.press(await screen.findByText('Lane 6'));
    fill('Flat No./House/Building', '12 B');
    await press('Continue');
    await screen.findByText('12 B, Koregaon Park, Lane 6, Pune, 411001');
    await press('Confirm Address');
    await screen.findByText('ApplicationStatus');
    // `line2` joins locality and street with a space, and `line3` is the landmark, which is empty
    // here. The city appears in the final address on the screen but isn't sent.
    expect(reports()[0].body).toEqual({
      addressDetails: {
        line1: '12 B',
        line2: 'Koregaon Park Lane 6',
        line3: '',
        pinCode: '411001',
        overide: true,
        autofill: true,
      },
    });
  });

  test('if there is no list of localities to choose from, the applicant can type the locality', async () => {
    await open('560001');
    const locality = await screen.findByLabelText('Locality');
    // Leaving the empty field shows no message, whereas the return key in an empty field does.
    fireEvent(locality, 'blur');
    expect(show).not.toHaveBeenCalledWith('Please Enter Valid Information', 'long');
    fireEvent(locality, 'submitEditing');
    expect(show).toHaveBeenLastCalledWith('Please Enter Valid Information', 'long');
    fireEvent.changeText(locality, 'Indiranagar');
    fireEvent(locality, 'blur');
    fireEvent(locality, 'submitEditing');
    await screen.findByLabelText('Street or area');
    // Blur and return key both submit the locality, but only one request goes out. The first
    // submission records the name before it waits for the answer, so the second finds it already
    // requested.
    expect(requests('autofillSubLocality').map(({ query }) => query.locality)).toEqual(['Indiranagar']);
  });

  test.each([
    [{ status: 417 }, 'Uh oh! We couldn’t fetch your details'],
    [{ status: 226 }, 'ApplicationStatus'],
    [{ status: 206 }, 'ApplicationStatus'],
    [{ status: 0 }, 'ApplicationStatus'],
    [{ status: 422 }, 'Complete your address'],
  ])('if the response to saving a suggested address is %j, the applicant sees "%s"', async (answer, text) => {
    await open();
    await press('Street or area, East Street');
    await press('Continue');
    // Prepared only now, so that the lists load normally and just the confirmation gets this
    // answer.
    mockNextResponse({ key: 'reportAddress', ...answer });
    await press('Confirm Address');
    await screen.findByText(text);
  });

  test('after typing a locality, the applicant must choose a street before confirming the address', async () => {
    await open('560001');
    fireEvent.changeText(await screen.findByLabelText('Locality'), 'Indiranagar');
    mockNextResponse({
      key: 'autofillSubLocality',
      status: 200,
      body: { subLocalities: ['1st Cross', '2nd Cross'] },
    });
    // The field hasn't lost the focus, so this press loads the streets itself. As a list arrives,
    // the final address stays closed until the applicant has seen the preselected street and
    // presses "Continue" again.
    await press('Continue');
    await press('Street or area, 1st Cross');
    expect(screen.queryByText('Final Address')).toBeNull();
    fireEvent.press(await screen.findByText('2nd Cross'));
    await press('Continue');
    await screen.findByText('Indiranagar, 2nd Cross, Pune, 560001');
  });

  test('if the list of localities can’t be loaded, the applicant can type the locality of the address', async () => {
    await open();
    await press('Locality, Camp');
    fill('Flat No./House/Building', '12 B');
    mockNextResponse({ key: 'autofillLocality', status: 0 });
    fill('Pincode', '411002');
    fireEvent.changeText(await screen.findByLabelText('Locality'), 'Shivajinagar');
    await press('Continue');
    // The flat number survives the change of pincode. The city is missing because "Pune" belongs
    // to 411001, and the street is missing because none was loaded or typed.
    await screen.findByText('12 B, Shivajinagar, 411002');
  });

  test('the address form clears the city and the locality if the applicant changes the postal code', async () => {
    await open();
    await screen.findByText('Pune');
    await press('Locality, Camp');
    // Five digits are no complete pincode, so the old city and lists are cleared and no new ones
    // are requested.
    fill('Pincode', '41100');
    expect(screen.queryByText('Pune')).toBeNull();
    screen.getByRole('button', { name: 'Locality, nothing chosen' });
    await press('Continue');
    expect(screen.queryByText('Final Address')).toBeNull();

    // The answer for 411002 is held back for 200 ms, so it arrives after the pincode has changed
    // to 560001. It must then be ignored, or it would overwrite the city and localities of the
    // newer pincode.
    mockNextResponse({ key: 'autofillLocality', delayMs: 200 });
    fill('Pincode', '411002');
    fill('Pincode', '560001');
    await screen.findByLabelText('Locality');
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    expect(screen.queryByText('Pune')).toBeNull();
    fill('Locality', 'Indiranagar');
    await press('Continue');
    await screen.findByText('Indiranagar, 560001');
  });

  test('if the applicant changes the locality, the list shows the new streets, even if the old streets load last', async () => {
    await open();
    await press('Locality, Camp');
    mockNextResponse({ key: 'autofillSubLocality', delayMs: 300 });
    fireEvent.press(await screen.findByText('Koregaon Park'));
    await press('Locality, Koregaon Park');
    fireEvent.press(await screen.findByText('Kothrud'));
    await press('Street or area, Karve Road');
    // The streets of "Koregaon Park" arrive after 300 ms, within this wait. They must not replace
    // "Karve Road", which belongs to the locality chosen later.
    await new Promise((resolve) => setTimeout(resolve, 400));
    await waitFor(() => screen.getByText('Karve Road'));
  });
});
