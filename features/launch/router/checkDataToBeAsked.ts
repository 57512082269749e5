/*
 * Asks the bank which applicant details are still missing and opens one page where the customer
 * can give them. The session's `family` flag picks one of two handlers, and both search an ordered
 * list of forms for the first that covers a missing detail. The normal path checks the city before
 * the forms and ends on the error page if no form fits, while the family path goes to the city
 * page in that case.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { recordDeltaData } from '../../decision/recordDeltaData';
import { FamilyOnboardingConfig } from '../../family/FamilyOnboardingConfig';
import { read } from './answers';

interface DeltaAnswer {
  /** By detail: false where the customer must still give it. The family's names may stand among them. */
  cardHolderDelta: Record<string, unknown>;
}

/** Opens the first form for which the bank still lacks something. */
export async function checkDataToBeAsked(navigation: AppNavigator): Promise<void> {
  const answer = await read<DeltaAnswer>(API_URLS.retrieve_card_holder_data_to_be_asked);
  const handle = GLOBAL_DATA.family === true ? handleForFamily : handleForNormal;
  handle(navigation, answer);
}

const forms = [
  ['NameAndNationality', ['motherName', 'fatherName', 'nationality']],
  ['OccupationType', ['occupationType', 'maritalStatus', 'annualIncome', 'spouseName']],
  ['DobAndGender', ['dob', 'gender']],
] as const;
/**
 * `slice(1)` leaves out the first entry of `forms`, because the family has its own
 * NameAndNationality with `firstName` added. That form must therefore stay first in `forms`.
 */
const familyForms = [
  ['FamilyPanDetails', ['pan']],
  ['NameAndNationality', ['motherName', 'fatherName', 'nationality', 'firstName']],
  ...forms.slice(1),
] as const;

function firstMissing<Form extends string>(
  cardHolderDelta: Record<string, unknown>,
  wanted: readonly (readonly [form: Form, details: readonly string[]])[],
): Form | undefined {
  // Only an explicit false counts as missing; an absent detail doesn't. The order of the list
  // decides: if `motherName` and `dob` are both false, NameAndNationality opens.
  return wanted.find(([, details]) => details.some((detail) => cardHolderDelta[detail] === false))?.[0];
}

function handleForNormal(navigation: AppNavigator, { cardHolderDelta = {} }: Partial<DeltaAnswer>): void {
  recordDeltaData(cardHolderDelta);
  if (cardHolderDelta.citySelected === false) {
    navigation.navigate('SelectCity');
    return;
  }
  const form = firstMissing(cardHolderDelta, forms);
  if (form) {
    navigation.navigate(form, { cardHolderDelta });
    return;
  }
  // Reached if no form covers a false detail, for example if only `pan` is false or the delta is
  // empty.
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

function handleForFamily(navigation: AppNavigator, answer: Partial<DeltaAnswer>): void {
  FamilyOnboardingConfig.data.deltaData = answer;
  const { cardHolderDelta = {} } = answer;
  const form = firstMissing(cardHolderDelta, familyForms);
  if (form) navigation.navigate(form, { cardHolderDelta });
  else navigation.navigate('SelectCity');
}
