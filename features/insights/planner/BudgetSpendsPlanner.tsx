/*
 * Splits the limits of the budget into the monthly one and those of categories, and sends edits
 * and additions through one shared amount sheet. Whoever needs an amount puts a heading and a
 * callback into `asked`, and the sheet calls back with the typed rupees. Adding a category limit
 * takes two sheets in turn: the first sets `category`, and once it is hidden, `askForLimit` opens
 * the amount sheet. A loaded budget without limits redirects to another page.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { mayBeSilent } from '../../../shared/home/prompts/mayBeSilent';
import { NotiAlertModal } from '../../../shared/home/prompts/NotiAlertModal';
import { Icon } from '../../../ui/icons/Icon';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import type { BudgetLimit } from '../budget/BudgetRecord';
import { budget, postCategoryBudgetAmount, updateLimit } from '../budget/budget';
import { type AskedAmount, BudgetAmountSheet } from './BudgetAmountSheet';
import { type BudgetCategory, budgetCategories, getModalCateogires } from './budgetCategories';
import { CategoryBudgetModal } from './CategoryBudgetModal';
import { CategoryBudgets } from './CategoryBudgets';
import { MonthlyBudget } from './MonthlyBudget';

const pageName = 'BudgetSpendsPlanner';

/**
 * Shows the monthly budget, how much of it is spent, and the limits of single spend categories. The customer can change
 * all limits here.
 */
export default function BudgetSpendsPlanner() {
  const navigation = useNavigation();
  // Counts only if the parameter is exactly true, so opening the page without parameters gives
  // false.
  const toShowNotiAlert = useParams('BudgetSpendsPlanner')?.toShowNotiAlert === true;
  const { isBusy, run } = useTask();
  const { data, hasFailed } = budget.useData();
  const categories = budgetCategories.useData((state) => state.data);
  const [asked, setAsked] = useState<AskedAmount>();
  const [showCategoryModal, setShowCategoryModal] = useState(false);
  // Category chosen in the category sheet, kept only until that sheet is hidden and the amount
  // sheet takes over.
  const [category, setCategory] = useState<BudgetCategory>();
  const [showNotiAlertModal, setShowNotiAlertModal] = useState(false);
  // The result of the check decides whether the alert is visible. If the check fails, the error is
  // dropped and the alert stays as it is.
  const getNotificationDetails = () => mayBeSilent().then(setShowNotiAlertModal, () => {});

  // Runs when the page mounts, and again only if the parameter changes, so returning to the page
  // doesn't log another page event by itself.
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    getModalCateogires();
    if (toShowNotiAlert) mayBeSilent().then(setShowNotiAlertModal, () => {});
  }, [toShowNotiAlert]);
  // Refetches the budget when the page gets the focus, because each purchase changes the spent amount.
  useFocusEffect(() => {
    // Must come before `fetchIfNeeded`, which could otherwise keep the budget that is already
    // loaded.
    budget.invalidate();
    budget.fetchIfNeeded();
  });

  const limits = data?.limits ?? [];
  // Takes the first limit as the monthly budget, so the list must start with it. It is undefined
  // while the budget is loading.
  const [month] = limits;
  const categoryLimits = limits.filter(({ type }) => type !== 'MASTER');
  // One limit can cover several category codes, so the codes are flattened first. If the limits
  // cover A and B together and C alone, only D of the categories A to D is left in `unlimited`.
  const limited = categoryLimits.flatMap(({ typeParticulars }) => typeParticulars.categoryCodes);
  // Empty while the categories are loading or once each has a limit. In both cases the page offers
  // no way to add one.
  const unlimited = categories?.filter(({ code }) => !limited.includes(code)) ?? [];
  // Checks `data` first, because `month` is also missing during loading. The return must stay
  // below all hooks, since React needs the same hooks in each render.
  if (data && !month) return <Redirect to="BudgetBenefits" />;

  // Goes to a fixed page instead of the previous one. Returning true follows React Native's
  // convention for a back press that has been handled.
  const onBackPress = () => {
    navigation.navigate('Analysis');
    return true;
  };
  // The update runs as a task, so the page shows as busy meanwhile. Without a confirmed change
  // there is neither a toast nor an alert check.
  const updateBudget = (limit: BudgetLimit, amount: string) => {
    EventLogger.actionEvent({ action: 'EditBudget', pageName });
    run(async () => {
      const isChanged = await updateLimit(limit, amount);
      if (isChanged) toast.show('Budget updated successfully', 'long');
      // Compares by identity. This works after a refetch too, because `limit` and `month` come
      // from the render in which the customer pressed edit.
      if (isChanged && limit === month) getNotificationDetails();
      return undefined;
    });
  };
  // Creates a new object for each request. `BudgetAmountSheet` ties the typed text to that object,
  // so reusing one would bring back the old amount.
  const askForChange = (heading: string, limit: BudgetLimit) =>
    setAsked({ heading, onConfirm: (amount) => updateBudget(limit, amount) });

  const addLimit = ({ code }: BudgetCategory, amount: string) => {
    EventLogger.handleRating(categoryLimits.length > 0, pageName);
    EventLogger.actionEvent({ action: 'AddBudgetAmountToCategory', pageName });
    postCategoryBudgetAmount(code, amount);
  };
  // Choosing only stores the category and hides the sheet. The amount is asked for later, in
  // `askForLimit`.
  const setCategorySelected = (chosen: BudgetCategory) => {
    setCategory(chosen);
    setShowCategoryModal(false);
  };
  // Opens the amount sheet only after the category sheet has closed, because the closing sheet would take the focus
  // away from the amount field.
  const askForLimit = () => {
    // The category sheet was closed without a choice, so there is nothing to ask for.
    if (!category) return;
    // Cleared so that closing the category sheet next time without a choice doesn't ask for this
    // category again. The constant `category` keeps its value in this call, so the heading and the
    // callback below can still use it.
    setCategory(undefined);
    setAsked({
      heading: `Enter Budget Amount for ${category.name}`,
      onConfirm: (amount) => addLimit(category, amount),
    });
  };
  return (
    <>
      <ScreenWithHeader
        navigation={navigation}
        title="Spends Planner"
        onBackPress={onBackPress}
        isLoading={isBusy}
        right={<Icon name="help-outline" color={THEME.text_white} />}
        rightLabel="Help with your budget"
        onRightPress={() => navigation.navigate('NewCategoryScreen', { id: 1 })}
      >
        <ScrollView contentContainerStyle={styles.page}>
          <QueryContent
            isWholePage
            what="your budget"
            hasFailed={hasFailed}
            onRetry={budget.fetchIfNeeded}
            placeholder={<VynLoader />}
          >
            {month && (
              <MonthlyBudget limit={month} onEdit={() => askForChange('Enter Budget Amount', month)} />
            )}
          </QueryContent>
          <BannerComponent navigation={navigation} screenName={pageName} />
          {data && categories && (
            <CategoryBudgets
              limits={categoryLimits}
              onAdd={unlimited.length > 0 ? () => setShowCategoryModal(true) : undefined}
              onEdit={(limit) => askForChange('Enter Category Budget Amount', limit)}
            />
          )}
        </ScrollView>
      </ScreenWithHeader>
      <CategoryBudgetModal
        isVisible={showCategoryModal}
        close={() => setShowCategoryModal(false)}
        onHidden={askForLimit}
        data={unlimited}
        setCategorySelected={setCategorySelected}
      />
      <BudgetAmountSheet asked={asked} close={() => setAsked(undefined)} />
      <NotiAlertModal
        showNotiAlertModal={showNotiAlertModal}
        setShowNotiAlertModal={setShowNotiAlertModal}
        heading="Budget Utilization"
        text="Total spends in June: ₹10,000.00"
        subtext="You have spent 33.3% of your ₹30,000.00 budget"
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
});
