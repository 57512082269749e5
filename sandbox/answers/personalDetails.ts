import { on, onOpen, reply } from '../handlers';
import { helpPage } from '../helpPage';
import { moveOn } from '../records/application';
import { allPeople } from '../state';

// Simulates the backend endpoints for the personal details that the bank requires after the applicant has accepted the
// credit offer.

/**
 * Maps names in the bank's list of missing details to the names that the app sends. Only contains the details whose
 * names differ.
 */
const sentAs: Readonly<Record<string, string>> = {
  motherName: 'motherFName',
  fatherName: 'fatherFName',
  spouseName: 'spouseFName',
};

/**
 * Returns a flag for each personal detail: `true` if the bank already has the detail, `false` if the app must ask for
 * it. Also returns the known names of the applicant's parents and spouse.
 */
on('retrieve_card_holder_data_to_be_asked', 'GET', ({ person }) => {
  const asked = [
    ...['citySelected', 'motherName', 'fatherName', 'nationality', 'firstName', 'occupationType'],
    ...['maritalStatus', 'annualIncome', 'dob', 'gender', 'pan', 'country'],
  ];
  const { missingDetails, details } = person.application;
  const isMarried = details.maritalStatus === 'MARRIED';
  return {
    cardHolderDelta: {
      ...Object.fromEntries(asked.map((each) => [each, !missingDetails.includes(each)])),
      // The bank only requires the spouse's name if the applicant is married.
      ...(isMarried && { spouseName: 'spouseFName' in details }),
      motherFirstName: details.motherFName,
      motherLastName: details.motherLName,
      fatherFirstName: details.fatherFName,
      fatherLastName: details.fatherLName,
      spouseFirstName: details.spouseFName,
      spouseLastName: details.spouseLName,
    },
  };
});

on<{ preCardHolder: Record<string, unknown> }>(
  'create_precardholder',
  'PUT',
  ({ person, body: { preCardHolder } }) => {
    const { missingDetails, details } = person.application;
    const { firstName, lastName, pan, maritalStatus = 'MARRIED' } = preCardHolder;
    if (allPeople().some((each) => each !== person && each.pan === pan)) return reply(409, {});
    if (firstName) Object.assign(person, { firstName, lastName });
    const isSettled = (detail: string) =>
      (sentAs[detail] ?? detail) in preCardHolder || (detail === 'spouseName' && maritalStatus !== 'MARRIED');
    moveOn(person, {
      details: { ...details, ...preCardHolder },
      missingDetails: missingDetails.filter((each) => !isSettled(each)),
    });
    return reply(201, {});
  },
);

const professions = (...entries: [label: string, value: string][]) =>
  entries.map(([label, value]) => ({ label, value }));

on('fetchProfessionList', 'GET', () => [
  {
    label: 'Salaried',
    value: 'SALARIED',
    subCategories: professions(
      ['Private sector', 'PRIVATE_SECTOR'],
      ['Public sector', 'PUBLIC_SECTOR'],
      ['Government', 'GOVERNMENT'],
    ),
  },
  {
    label: 'Self-employed',
    value: 'SELF_EMPLOYED',
    subCategories: professions(
      ['Business', 'BUSINESS'],
      ['Doctor, lawyer, architect or another profession', 'PROFESSIONAL'],
    ),
  },
  { label: 'Student', value: 'STUDENT' },
  { label: 'Homemaker', value: 'HOMEMAKER', subCategories: [] },
  { label: 'Retired', value: 'RETIRED' },
]);

on('referralStatus', 'GET', () => ({ isValidAssociation: true }));

onOpen('onBoardingAssistantPersonalDetails', 'GET', () =>
  helpPage(
    ['Why does the bank need my parents’ names?', 'By law, the bank must record them for every card.'],
    ['Who is politically exposed?', 'Ministers, members of parliament, judges, and their families.'],
  ),
);
