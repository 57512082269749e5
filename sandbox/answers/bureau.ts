import { LONG_CODE } from '../codes';
import { on, reply } from '../handlers';
import { moveOn } from '../records/application';
import type { Person } from '../records/person';

// Simulates the backend endpoints for the credit bureau, which verifies applicants before it returns a credit report.

/**
 * Security questions of the credit bureau. Each row contains the question, the correct answer and the wrong answers.
 */
const questions = [
  ['Which bank gave you a car loan in 2021?', 'None of these', 'Harbour Bank', 'Northern Cooperative'],
  ['What was the limit of your first credit card?', '₹ 25,000', '₹ 60,000', '₹ 1,10,000'],
  ['Which of these places have you lived in?', 'Kothrud, Pune', 'Salt Lake, Kolkata', 'Anna Nagar, Chennai'],
  [
    'How much did you pay each month for the loan on household appliances that ended last year?',
    'Between ₹ 1,000 and ₹ 2,000, for twelve months',
    'Between ₹ 4,000 and ₹ 5,000, for twenty-four months',
    'I had no such loan',
  ],
  ['Who is your two-wheeler loan with?', 'I have none', 'Coastal Finance', 'Hill State Bank'],
].map(([questionText, ...options], index) => ({
  questionKey: `k${index + 1}`,
  questionText,
  optionArray: options.map((optionText) => ({ optionText })),
}));

/**
 * Returns the credit bureau's next verification step. The response contains no step if the applicant is already
 * verified.
 */
export function bureauAnswer({ application, mobile, customerNo, email }: Person): object {
  const ids = { answerKey: 'a1', questionSetKey: 's1', reportType: 'CIBIL', customerNo };
  switch (application.bureauProof) {
    case 'CODE':
      return { ...ids, questionKey: 'q1', mobile, email, resendEligible: true };
    case 'OTHER_NUMBER':
      return { ...ids, questionKey: 'q1', alternateMobile: true };
    case 'QUESTIONS':
      return { ...ids, questions };
    default:
      return {};
  }
}

on<{ otp: string; isResend: boolean }>('cibilOtpSubmit', 'POST', ({ person, body: { otp, isResend } }) => {
  if (isResend) return {};
  const correctReportGenerated = otp === LONG_CODE;
  if (correctReportGenerated) moveOn(person, { bureauProof: null });
  return { correctReportGenerated };
});

on<{ altMobile: string }>('cibilAltenateMobile', 'POST', ({ person, body: { altMobile } }) => {
  moveOn(person, { bureauProof: altMobile ? 'CODE' : 'QUESTIONS' });
  return { ...bureauAnswer(person), ...(altMobile && { mobile: altMobile, email: null }) };
});

on<{ answers: { option: number }[] }>('cibilKbaSubmit', 'POST', ({ person, body: { answers } }) => {
  if (answers.length !== questions.length) return reply(400, {});
  const correctAnswers = answers.filter(({ option }) => option === 0).length;
  if (correctAnswers >= 4) moveOn(person, { bureauProof: null });
  return { correctAnswers };
});
