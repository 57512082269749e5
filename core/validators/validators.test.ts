/*
 * Runs the validators on tables of input and compares the whole result or the part that matters.
 * The large table covers results with an error flag. Smaller ones cover UPI numbers, subscription
 * amounts and text that is formatted during typing. The nominee test changes the shared
 * `GLOBAL_DATA` and restores it, since other rows expect a name of 35 letters to be valid. The
 * last tests limit the time for a long email address and check the score of addresses.
 */
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import {
  addressScoreStrength,
  checkAddressValidation,
  cityValidator,
  line1Validator,
  pinCodeValidator,
} from './address';
import { checkBasicDetailsValidations, dobValidator } from './basicDetails';
import { checkMobileNumber } from './checkMobileNumber';
import { checkEmailValidation, isValidEmail } from './email';
import { aadhaarValidator, cardNumberValidator, expiryValidator } from './formats';
import { familyLimitValidator, fdLimitValidator, subscriptionMaxLimit } from './limits';
import { firstNameValidator, lastNameValidator, nomineeNameValidator } from './names';
import { checkPanValidations, isValidPan } from './pan';
import { upiNumberValidator } from './upiNumberValidator';
import type { ValidationResult } from './ValidationResult';

/**
 * Valid in each field. The rows below replace only the fields they test, so an error can't come
 * from another field.
 */
const details = { fName: 'Asha', lName: 'Rao', dob: '01-01-1990', gender: 'FEMALE' };
const address = { pinCode: '560001', line1: '12 MG Road', line2: 'Indiranagar', line3: 'Near Metro' };
/**
 * Both ends belong to the range. The rows choose amounts that break one rule at a time: 5050 is
 * inside but not a multiple of 100, while 100100 is a multiple of 100 but above the maximum.
 */
const range = { minLimit: 2000, maxLimit: 100000 };
/**
 * Repeats the text of the constant in `address.ts`, which isn't exported, so a new wording must be
 * entered in both places.
 */
const FORBIDDEN = `Characters such as  < > " ' & C/0 S/O are not permitted`;

/**
 * `result` is a function, so the validator runs inside the test of its row. If it throws, only
 * that row fails.
 */
type Case = [name: string, result: () => ValidationResult, errMsg: string | null, errType: string];

test.each<Case>([
  ['first name', () => firstNameValidator('Asha', 'Rao'), '', 'fNameError'],
  ['blank first name', () => firstNameValidator('  ', 'Rao'), 'Please enter your first name.', 'fNameError'],
  [
    'digits in a name',
    () => firstNameValidator('4sha', 'Rao'),
    'Your name cannot contain special characters.',
    'fNameError',
  ],
  [
    'last name as first name',
    () => firstNameValidator('Rao', 'rao'),
    'Your first and last name cannot be the same.',
    'fNameError',
  ],
  [
    'no last name',
    () => lastNameValidator('Asha', undefined),
    'Your first name and last name need to be more than 3 characters.',
    'lNameError',
  ],
  ['first name as last name', () => lastNameValidator('Rao', 'Rao'), 'Please Enter Full Name', 'fNameError'],
  [
    'short nominee name',
    () => nomineeNameValidator('Al '),
    'Nominee name needs to be more than 2 characters.',
    'nomineeNameError',
  ],
  ['long nominee name', () => nomineeNameValidator('A'.repeat(35)), '', 'nomineeNameError'],

  ['valid personal details', () => checkBasicDetailsValidations(details), null, ''],
  [
    'personal details without a gender',
    () => checkBasicDetailsValidations({ ...details, gender: '' }),
    'Please select your gender.',
    'genderError',
  ],
  [
    'a full name of two letters',
    () => checkBasicDetailsValidations({ ...details, fName: 'A', lName: 'B' }),
    'Your full name needs to be more than 2 characters.',
    'fNameError',
  ],
  ['no date of birth', () => dobValidator(''), 'Please enter valid date of birth', 'dobError'],
  [
    'a date of birth that doesn’t exist',
    () => dobValidator('31-02-1990'),
    'Please enter valid date of birth',
    'dobError',
  ],
  [
    'a date of birth of a child',
    () => dobValidator(`01-01-${new Date().getFullYear() - 10}`),
    'Age should be greater than 18 years',
    'dobError',
  ],

  ['valid address', () => checkAddressValidation(address), null, ''],
  [
    'address without its last line',
    () => checkAddressValidation({ ...address, line3: ' ' }),
    'Input is compulsory',
    'line3Error',
  ],
  ['address with "&"', () => line1Validator('Rao & Sons'), FORBIDDEN, 'line1Error'],
  ['address with "s/o"', () => line1Validator('s/o Ramesh Rao'), FORBIDDEN, 'line1Error'],
  ['address with another slash', () => line1Validator('Flats/Offices 4'), '', 'line1Error'],
  ['a city in Hindi', () => cityValidator('पुणे'), 'Please enter your city name in English', 'cityError'],
  ['pin code', () => pinCodeValidator('012345'), '', 'pinCodeError'],
  ['short pin code', () => pinCodeValidator('56000'), 'Please enter valid pincode', 'pinCodeError'],
  ['no pin code', () => pinCodeValidator(''), 'Input is compulsory', 'pinCodeError'],

  ['PAN in lower case', () => isValidPan('abcpd1234e', 'pan'), null, 'panError'],
  ["a company's PAN", () => isValidPan('ABCCD1234E', 'pan'), 'Please enter a valid PAN number.', 'panError'],
  [
    'two different PANs',
    () => checkPanValidations({ pan: 'ABCPD1234E', rePan: 'ABCPD1234F' }),
    'Kindly ensure you enter and confirm the same PAN.',
    'rePanError',
  ],

  ['e-mail', () => isValidEmail('asha.rao-1@mail.co.in'), null, 'emailError'],
  [
    'e-mail without a domain',
    () => isValidEmail('asha@mail'),
    'Email ID is incorrect. Please recheck your Email ID',
    'emailError',
  ],
  [
    'e-mail with two dots',
    () => isValidEmail('asha@mail..in'),
    'Email ID is incorrect. Please recheck your Email ID',
    'emailError',
  ],
  [
    'e-mail repeated in capital letters',
    () => checkEmailValidation({ email: 'a@b.co', reEmail: 'A@B.co' }),
    null,
    '',
  ],

  [
    'mobile number',
    () => checkMobileNumber({ mobileNumber: '9876543210' }, '9876543211'),
    null,
    'mobileNumberError',
  ],
  [
    'landline',
    () => checkMobileNumber({ mobileNumber: '5876543210' }, ''),
    'Please enter valid mobile number',
    'mobileNumberError',
  ],
  [
    'mobile number that must differ',
    () => checkMobileNumber({ mobileNumber: '9876543210' }, 9876543210),
    'Please enter a different mobile number',
    'mobileNumberError',
  ],

  ['valid deposit', () => fdLimitValidator({ ...range, limit: '5000' }), null, 'fdError'],
  [
    'deposit that isn’t a multiple of 100',
    () => fdLimitValidator({ ...range, limit: 5050 }),
    'FD amount has to be a multiple of 100',
    'fdError',
  ],
  [
    'too large deposit',
    () => fdLimitValidator({ ...range, limit: 100100 }),
    'FD amount has to be between ₹ 2,000 and ₹ 1,00,000',
    'fdError',
  ],
  [
    'empty family limit',
    () => familyLimitValidator({ ...range, limit: '' }),
    'Family monthly limit has to be between ₹ 2,000 and ₹ 1,00,000',
    'familyLimitError',
  ],
  [
    'family limit from a slider without a value',
    () => familyLimitValidator({ minLimit: 0, maxLimit: 5, limit: Number.NaN }),
    null,
    'familyLimitError',
  ],
])(
  'form validators return the right error message, or no message for valid input: %s',
  (_name, result, errMsg, errType) => {
    // `toEqual` tells an empty message from null, so each row must name the one its validator
    // returns: '' for a valid first name, but null for a valid PAN. When a combined check passes,
    // `firstErrorOf` returns null and an empty `errType`, because no single field is concerned.
    expect(result()).toEqual({ isError: Boolean(errMsg), errMsg, errType });
  },
);

// The invalid rows follow the order of the rules in `errorOf`. "77777777" also ends in three equal
// digits, so its message shows that the rule for equal digits comes first. "98765012" is valid: it
// falls to 5, jumps to 0 and then rises, so it is in neither order.
test.each([
  ['98765012', null],
  ['1234567', 'Please enter 8-9 digits'],
  ['01234567', 'Please do not start with 0'],
  ['77777777', 'Please do not enter same digits'],
  ['98765000', 'Please do not enter same last 3 digits'],
  ['12345678', 'Please do not enter digits in ascending or descending order'],
  ['987654321', 'Please do not enter digits in ascending or descending order'],
])('the error for the UPI number %s is: %s', (number, errMsg) => {
  // The result has no `errType`, and `value` is the input itself even when there is an error.
  expect(upiNumberValidator(number)).toEqual({ isError: errMsg !== null, errMsg, value: number });
});

// An amount must parse to more than 0. The row "20,000" makes sure that a comma in the text is no
// error, and "0.5" that amounts below 1 are accepted.
test.each([
  ['4000', false],
  ['0.5', false],
  ['20,000', false],
  ['.', true],
  ['0', true],
  ['', true],
])('`subscriptionMaxLimit("%s")` returns an error: %s', (amount, isError) => {
  expect(subscriptionMaxLimit(amount).isError).toBe(isError);
});

// The validators run while this table is built, not inside the tests. "XXXX XXXX X" has 11
// characters, fewer than the 12 of the masked start, so the mask is put back. "1225" is cut after
// two digits and becomes "12 / 25". Text that is already formatted must come out the same, because
// each key press sends the formatted text through the validator again.
test.each([
  ['card number, first digits deleted', cardNumberValidator('XXXX XXXX X'), 'XXXX XXXX XX'],
  ['card number, two digits typed', cardNumberValidator('XXXX XXXX XX12'), 'XXXX XXXX XX12'],
  ['complete card number', cardNumberValidator('XXXX XXXX XX12 3456'), 'XXXX XXXX XX12 3456'],
  ['expiry date, only the month', expiryValidator('12'), '12'],
  ['complete expiry date', expiryValidator('1225'), '12 / 25'],
  ['expiry date that is already formatted', expiryValidator('12 / 25'), '12 / 25'],
  ['expiry date, year deleted', expiryValidator('12 / '), '12'],
  ['Aadhaar', aadhaarValidator('1234 56789012'), '1234 5678 9012'],
])('a form field is formatted while the customer types: %s', (_name, result, value) => {
  // `toMatchObject` ignores the other fields, so `errMsg` and `errType` aren't checked here.
  expect(result).toMatchObject({ isError: false, value });
});

test('the bank with the code FED accepts only nominee names with less than 35 characters', () => {
  // The upper limit applies only if both values match, so both are set. The validator reads them
  // when it is called.
  Object.assign(GLOBAL_DATA, { bankCode: 'FED', product: 'QVL' });
  expect(nomineeNameValidator('A'.repeat(34)).isError).toBe(false);
  expect(nomineeNameValidator('A'.repeat(35)).errMsg).toBe(
    'Nominee name needs to be less than 35 characters.',
  );
  // Takes the limit away again, because `GLOBAL_DATA` is shared by the tests of this file.
  Object.assign(GLOBAL_DATA, { bankCode: null, product: null });
});

test('the validation of a long invalid email address takes less than half a second', () => {
  const start = process.cpuUsage();
  // Both texts end in "!", which the pattern can't match, so the search fails only after it has
  // tried the possible splits. This text has one dot before a long run of letters; the next has
  // 2500 dots, each a possible start of the last part of the domain.
  expect(isValidEmail(`a@b.${'a'.repeat(5000)}!`).isError).toBe(true);
  expect(isValidEmail(`a@${'a.'.repeat(2500)}!`).isError).toBe(true);
  // CPU time of this process in microseconds. Other processes don't affect it.
  expect(process.cpuUsage(start).user).toBeLessThan(500_000);
});

test('`addressScoreStrength` returns a high score for real addresses and a low score for meaningless text', () => {
  expect(addressScoreStrength('', '', '')).toBe(0);
  // The lines have 5, 6 and 3 different letters or digits: 14 * 3.5 = 49, plus 16 for the house
  // number, gives 65.
  expect(addressScoreStrength('Flat 2', 'Sea View', 'Juhu')).toBeGreaterThanOrEqual(60);
  // 3 + 3 + 6 = 12 characters give 42, and the number adds 16. The sum of 58 is raised to 60,
  // because three different lines have more than one character each.
  expect(addressScoreStrength('No 5', 'Kot', 'Post Ara')).toBe(60);
  // 8 + 6 + 7 = 21 characters give 73.5, and with 16 for the number the score is rounded to 90.
  expect(addressScoreStrength('12 MG Road', 'Indiranagar', 'Near Metro')).toBeGreaterThanOrEqual(70);
  // Each line counts as a single letter, so the sum is 10.5, rounded to 11. Lines with one
  // distinct letter don't qualify for the minimum of 60.
  expect(addressScoreStrength('aaaaaaaa', 'bbbbbbbb', 'cccccccc')).toBeLessThan(60);
  // Equal lines count once. The 9 different characters are capped at 8, so the score is 28 + 16 =
  // 44.
  expect(addressScoreStrength('Rose Villa 4', 'Rose Villa 4', 'Rose Villa 4')).toBeLessThan(60);
});
