/*
 * Feeds a mocked `getLRNs` answer through the query and checks the resulting groups, then the
 * shortened list that the summary uses.
 */
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { getFirstThreeElements, legalNotices } from './legalNotices';

const letters = (count: number) => ({
  count,
  data: Array.from({ length: count }, (_, index) => ({
    name: `No. ${index + 1}`,
    sentOn: '2025-02-01T10:00:00',
  })),
});

test('legal notices are grouped by type, and the groups are sorted by importance', async () => {
  await signInAs('kunal');
  // The keys are in another order than `priorityList`, so the expected order comes from the list.
  const letterData = { Reminder: letters(2), Recall: letters(2), Notice: letters(1), Demand: letters(0) };
  const priorityList = ['Demand', 'Recall', 'Reminder', 'Notice'];
  mockNextResponse({
    key: 'getLRNs',
    status: 200,
    body: { data: { dueId: 7, letterData: { ...letterData, priorityList } } },
  });
  const { dueId, groups } = await legalNotices.fetch();
  // `idAt` turns the number 7 into text.
  expect(dueId).toBe('7');
  expect(groups.map(({ type }) => type)).toEqual(['Recall', 'Reminder', 'Notice']);
  expect(groups[0].notices[0].date).toBe('2025-02-01');
  // The most important type has no notices, so no notice is highlighted.
  expect(groups.some(({ isFirst }) => isFirst)).toBe(false);
  // Recall brings the total to 2, which is below 3, so Reminder is added. The total is then 4, so
  // Notice is left out.
  expect(getFirstThreeElements(groups).map(({ type }) => type)).toEqual(['Recall', 'Reminder']);
});
