/*
 * Tests the budget pages and their data against the sandbox: adding, changing and creating
 * budgets, the gauge's colours and incomplete responses. Most tests sign in first, as `asha`, who
 * has a budget, or as `vikram`, who has none. A response is altered with `mockNextResponse` before
 * the step that sends the request. Toasts end up in the shared mock `show`, which the tests use to
 * check what the customer is told.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SETTING_UNKNOWN } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import { palette } from '../../../ui/theme/palette';
import { budgetUseColour } from '../budget/BudgetGauge';
import BudgetMonthlySpends from '../budget/BudgetMonthlySpends';
import { budgetRecordOf } from '../budget/BudgetRecord';
import { budget } from '../budget/budget';
import { getBudgetChoice } from '../budget/budgetQuestions';
import BudgetSpendsPlanner from './BudgetSpendsPlanner';

const show = jest.fn();
/**
 * The tests recognise an opened page by its name on the screen, so the pages that they can
 * navigate to are listed here.
 */
const others = ['Analysis', 'BudgetBenefits', 'BudgetSpendsPlanner', 'NewCategoryScreen'];
/**
 * Waits for the button and presses it inside an async `act`, so that state updates that follow
 * directly are applied before the next step.
 */
const press = async (name: string | RegExp) =>
  act(async () => fireEvent.press(await screen.findByRole('button', { name })));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Returns the bodies of the recorded requests, so that a test can check both what was sent and how
 * often.
 */
const bodies = (key: string) => requests(key).map(({ body }) => body);

// `show` is created once for the whole module, so without clearing it, a test would also see the
// toasts of earlier tests.
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

describe('budget planner', () => {
  beforeEach(async () => {
    await signInAs('asha');
    renderScreen(BudgetSpendsPlanner, undefined, others);
    // Waits until the budget is on the screen, because the tests mock the next response or use
    // queries that don't wait.
    await screen.findByText('Food & Dining');
  });

  test('the field for a spend category’s budget starts empty, even if the customer has just typed a monthly budget', async () => {
    await press('Change your monthly budget');
    type('Enter Budget Amount', '45000');
    // Leaves the form without saving, so 45000 has been typed but not sent.
    fireEvent.press(screen.getByTestId('backdrop'));
    await press('Change the budget for Groceries');
    await press('Save');
    // This message proves that the field didn't take over 45000, because a kept amount would have
    // passed the check for 0.
    screen.getByText('Please enter amount greater than 0');
    expect(requests('updateBudgetAmount')).toEqual([]);
    typeKeys('Enter Category Budget Amount', '6500.00');
    await press('Save');
    await screen.findByText(/of budget of ₹ 6,500/);
    // The typed `6500.00` is sent as the string `6500`, and the list has one entry because the
    // failed attempt sent nothing.
    expect(bodies('updateBudgetAmount')).toEqual([
      { budgetId: 'b-c-100', budgetLimitId: 'l-GRO01', amounts: { amount: '6500' } },
    ]);
    expect(show).toHaveBeenCalledWith('Budget updated successfully', 'long');
  });

  test('if the budget for a spend category can’t be saved, the budget planner shows the reason', async () => {
    // Adds a limit as the customer would and then waits until the form is gone. The form closes
    // after a refused amount too, so this helper also serves the cases that fail.
    const add = async (category: string, amount: string) => {
      await press('Add another Budget category');
      await press(category);
      await screen.findByText(`Enter Budget Amount for ${category}`);
      type(`Enter Budget Amount for ${category}`, amount);
      await press('Save');
      await waitFor(() => expect(screen.queryByText(`Enter Budget Amount for ${category}`)).toBeNull());
    };
    await add('Travel', '900');
    await screen.findByLabelText('Change the budget for Travel');
    // The backend refuses the limit, because the customer has already added it on another phone.
    mockNextResponse({ key: 'post_budget_category_limit', status: 400, body: { error: { code: 'OP003' } } });
    await add('Rent', '800');
    // No response is mocked here. The amount itself, which is above the monthly budget, causes the
    // second toast below.
    await add('Fuel', '9999999');
    mockNextResponse({ key: 'post_budget_category_limit', status: 500 });
    await add('Fuel', '100');
    // Compares all toasts in order, which also proves that adding Travel showed none. The first
    // belongs to Rent, the second to the excessive amount for Fuel and the last two to the
    // response with status 500.
    await waitFor(() =>
      expect(show.mock.calls.map(([text]) => text)).toEqual([
        'Limit with these details already exists',
        'Your budget is more than total monthly budget!',
        SETTING_UNKNOWN,
        'Your budget for Fuel was not updated',
      ]),
    );
    await press('Add another Budget category');
    // Fuel is still offered because neither attempt saved it. Waiting for it first makes sure that
    // the list is open before the next line checks that Travel is absent.
    await screen.findByRole('button', { name: 'Fuel' });
    expect(screen.queryByRole('button', { name: 'Travel' })).toBeNull();
  });

  test('after the customer has changed their budget, the budget planner shows the new amount, even if the response is lost', async () => {
    // The app never gets this response, so the new amount and the success toast below can't come
    // from it.
    mockNextResponse({ key: 'updateBudgetAmount', isLost: true });
    await press('Change your monthly budget');
    type('Enter Budget Amount', '45000');
    await press('Save');
    await screen.findByLabelText('₹ 45,000.00');
    expect(show).toHaveBeenLastCalledWith('Budget updated successfully', 'long');
  });
});

test('the budget planner opens the introduction if the customer has no budget', async () => {
  await signInAs('vikram');
  renderScreen(BudgetSpendsPlanner, undefined, others);
  await screen.findByText('BudgetBenefits');
});

describe('creating a budget', () => {
  // Fills in and submits the form for a monthly budget. The customer must be signed in and
  // responses must be mocked before this is called.
  const create = async () => {
    renderScreen(BudgetMonthlySpends, undefined, others);
    type('How much do you want to spend in a month?', '15000');
    await press('Set Budget');
  };
  // Refetches the budget, so that the tests compare the amount saved in the backend and not one
  // that the app remembers. The monthly budget is expected to be the first limit.
  const amount = async () => (await budget.refetch()).limits[0].amount;
  test('if the customer already has a budget, creating a budget changes the amount of the existing budget', async () => {
    await signInAs('asha');
    await create();
    await screen.findByText('BudgetSpendsPlanner');
    expect(await amount()).toBe(15000);
  });
  test('if the app doesn’t know whether a new budget was saved, the customer can enter another amount and save again', async () => {
    await signInAs('vikram');
    mockNextResponse({ key: 'createBudget', bookedAfterMs: 20 });
    await create();
    // The first toast says that the outcome is unknown, and the later one appears once the delayed
    // budget has been saved.
    expect(show).toHaveBeenCalledWith(SETTING_UNKNOWN, 'short');
    await waitFor(() =>
      expect(show).toHaveBeenLastCalledWith('Your monthly budget has been updated', 'long'),
    );
    type('How much do you want to spend in a month?', '25000');
    await press('Set Budget');
    await screen.findByText('BudgetSpendsPlanner');
    // The second amount must replace the 15000 that was saved late.
    expect(await amount()).toBe(25000);
  });
  test('if a new budget was created but can’t be loaded, the customer can press "Set Budget" again', async () => {
    await signInAs('vikram');
    // Creating the budget succeeds here, and only loading it afterwards fails.
    mockNextResponse({ key: 'getBudgetDetails', status: 500 });
    await create();
    expect(show).toHaveBeenCalledWith('Something went wrong!', 'long');
    await press('Set Budget');
    await screen.findByText('BudgetSpendsPlanner');
    expect(bodies('createBudget')[0]).toEqual({ limits: [{ type: 'MASTER', amount: '15000' }] });
  });
});

test('before creating a budget, the customer is asked only questions that they haven’t answered yet', async () => {
  await signInAs('vikram');
  const question = { choiceUUId: 'q', selections: [{ choiceSelectionUUId: 's', label: 'Save' }] };
  const open = { customerStatus: { recorded: false } };
  const choices = [
    question,
    { ...question, customerStatus: { recorded: true } },
    { ...question, ...open, selections: [] },
    { ...question, ...open, metaData: null },
  ];
  mockNextResponse({ key: 'getBudgetChoice', status: 200, body: { choices } });
  // `toMatchObject` also compares the length of an array, so exactly one of the four choices may
  // remain.
  expect(await getBudgetChoice()).toMatchObject([{ submitButtonText: 'Ok' }]);
  mockNextResponse({ key: 'getBudgetChoice', status: 200, body: { choices: [] } });
  // An empty list from the backend counts as a faulty response and must not pass as "no open
  // questions".
  await expect(getBudgetChoice()).rejects.toThrow('Choices has diffrent dataType or isEmpty');
});

// The values lie on and around the limits. Exactly 80 is still green, 90 is amber, exactly 100 is
// green again and anything tested above it is red, so a changed comparison at 80 or 100 would fail
// here.
test.each([
  [80, palette.green],
  [90, palette.amber],
  [100, palette.green],
  [100.5, palette.red],
])('if %s percent of the budget is spent, the budget’s gauge has the colour %s', (percent, colour) =>
  expect(budgetUseColour(percent, 'light')).toBe(colour),
);

// `false` means that the customer is known to have no budget, and `undefined` that the response
// doesn't tell. Keeping them apart prevents an unclear response from being taken for a missing
// budget.
test.each([
  ['an empty response', 'has no budget', {}, false],
  ['`null`', 'has no budget', null, false],
  ['only a message', 'may have a budget', { message: 'Try later' }, undefined],
])('if the backend sends %s instead of a budget, the customer %s', async (_, __, body, optIn) => {
  await signInAs('vikram');
  mockNextResponse({ key: 'getBudgetDetails', status: 200, body });
  await budget.fetchIfNeeded();
  expect(budget.getData()?.optIn).toBe(optIn);
});

test('if the backend sends a budget limit without an amount, the app uses 0 as the amount', () => {
  // The `null` entry is dropped, so three entries give two limits. The percentage must be 0 and
  // not the `NaN` that 0 / 0 would give.
  expect(budgetRecordOf({ limits: [{}, null, { amount: '0' }] }).limits).toMatchObject([
    { amount: 0, customerStatus: { amountSpent: 0, percentageSpent: 0 } },
    { amount: 0, customerStatus: { percentageSpent: 0 } },
  ]);
});
