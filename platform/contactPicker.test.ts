/*
 * Runs the real contact picker as on an iPhone, with the system's contact list replaced by a fixed
 * answer. Each case puts a contact into `mockContact`, loads a fresh picker and compares what
 * `pick` returns.
 */
import type { Contact } from 'expo-contacts/legacy';
import type { contactPicker } from './contactPicker';

/**
 * Jest moves the mock below to the top of the file and lets its factory use an outer variable only
 * if the name starts with `mock`. The value is read when the picker opens, so each case can set it
 * first.
 */
let mockContact: Partial<Contact> | null;
jest.mock('expo-contacts/legacy', () => ({ presentContactPickerAsync: async () => mockContact }));

/** Returns the real contact picker on an iPhone instead of the simulated one. */
function iosPicker(): typeof contactPicker {
  let picker: typeof contactPicker | undefined;
  jest.isolateModules(() => {
    // With this name, `pick` skips the permission request that Android needs.
    require('./os').os.name = 'ios';
    picker = require('./contactPicker').contactPicker;
  });
  if (!picker) throw new Error('Not loaded');
  return picker;
}

const landline = { label: 'home', number: '020 2612 3456' };
/**
 * Comes second in the first case, so the expected number shows that the label wins over the order.
 */
const mobile = { label: 'mobile', number: '+91 98765 43210' };

test.each<[string, Partial<Contact> | null, Awaited<ReturnType<typeof contactPicker.pick>>]>([
  [
    'a person with a landline and a mobile number',
    { firstName: 'Meera', middleName: 'K', lastName: 'Rao', phoneNumbers: [landline, mobile] },
    { displayName: 'Meera K Rao', number: mobile.number },
  ],
  [
    'a company with a landline only',
    { company: 'Rao Stores', phoneNumbers: [landline] },
    { displayName: 'Rao Stores', number: landline.number },
  ],
  ['a person without a number', { firstName: 'Meera' }, null],
  ['no contact', null, null],
])(
  'the contact picker of an iPhone returns the name and number of the chosen contact: %s',
  async (_, contact, chosen) => {
    mockContact = contact;
    expect(await iosPicker().pick()).toEqual(chosen);
  },
);
