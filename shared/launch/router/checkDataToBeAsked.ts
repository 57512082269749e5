import { required } from '../../../core/errors/basicValidators';
import { objectAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { readRecord } from './answers';
import { recordDeltaData } from './recordDeltaData';

/**
 * Details of the card holder. A detail is `false` if the customer must still enter it. The object can also contain the
 * names of family members.
 */
type Delta = Record<string, unknown>;

/** Fetches the details of the card holder that the bank still needs. */
export const readMissingDetails = () => readRecord(API_URLS.retrieve_card_holder_data_to_be_asked);

export const deltaIn = (answer: unknown): Delta =>
  required(objectAt('cardHolderDelta', answer), 'cardHolderDelta');

/** Opens the first form with a detail that the bank still needs from the customer. */
export async function checkDataToBeAsked(navigation: AppNavigation): Promise<void> {
  const cardHolderDelta = deltaIn(await readMissingDetails());
  if (GLOBAL_DATA.family === true) handleForFamily(navigation, cardHolderDelta);
  else handleForNormal(navigation, cardHolderDelta);
}

/**
 * Forms for personal details, in order. A form opens if one of its details is missing. `openMissingForm` checks
 * `spouseName` separately.
 */
const forms = [
  ['NameAndNationality', ['motherName', 'fatherName', 'nationality']],
  ['OccupationType', ['occupationType', 'maritalStatus', 'annualIncome']],
  ['DobAndGender', ['dob', 'gender']],
] as const;
/** Forms for family members, who also enter their PAN and their own name. */
const familyForms = [['FamilyPanDetails', ['pan']], ['NameAndNationality', ['firstName']], ...forms] as const;

function firstMissing<Form extends string>(
  cardHolderDelta: Delta,
  wanted: readonly (readonly [form: Form, details: readonly string[]])[],
): Form | undefined {
  return wanted.find(([, details]) => details.some((detail) => cardHolderDelta[detail] === false))?.[0];
}

/** Returns the next form after `form` that asks for a missing detail. Undefined if no later form is needed. */
export function formAfter(form: (typeof forms)[number][0], cardHolderDelta: Delta) {
  const position = forms.findIndex(([name]) => name === form);
  return firstMissing(cardHolderDelta, forms.slice(position + 1));
}

/**
 * Opens the first form in which an applicant must still enter a detail. Returns false if no detail is missing. Family
 * members have other forms, which `checkDataToBeAsked` opens.
 */
export function openMissingForm(navigation: AppNavigation, cardHolderDelta: Delta): boolean {
  recordDeltaData(cardHolderDelta);
  if (cardHolderDelta.citySelected === false) {
    navigation.navigate('SelectCity');
    return true;
  }
  // Checks `spouseName` last, because the bank also reports it as missing for unmarried applicants.
  const form = firstMissing(cardHolderDelta, [...forms, ['OccupationType', ['spouseName']]]);
  if (form) navigation.navigate(form, { cardHolderDelta });
  return form !== undefined;
}

function handleForNormal(navigation: AppNavigation, cardHolderDelta: Delta): void {
  if (openMissingForm(navigation, cardHolderDelta)) return;
  const { LOGIC } = EventLogger.errorTypes;
  EventLogger.errorLog({
    showMessage: false,
    type: LOGIC,
    fileName: 'StatusScreen',
    funcName: 'handleForNormal',
    error: 'Invalid State',
  });
  navigation.navigate('ErrorScreen');
}

function handleForFamily(navigation: AppNavigation, cardHolderDelta: Delta): void {
  const form = firstMissing(cardHolderDelta, familyForms);
  if (form) navigation.navigate(form, { cardHolderDelta });
  else navigation.navigate('SelectCity');
}
