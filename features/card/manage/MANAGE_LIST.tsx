/*
 * Builds the tiles of the "Manage" grid in a fixed order, then drops those that the customer isn't
 * eligible for and adds a picture to the rest. Eligibility is checked during the call, so a later
 * change in the session only shows after another call. The `fetchFunction` and `onPress` functions
 * aren't run here, but by whoever receives the tiles.
 */
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { isMainHolder } from '../../../core/session/cardHolder';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import {
  getEmiEligibility,
  getFamilyEligibility,
  getTripsEligibility,
  mayHaveTokens,
} from '../../../shared/card/manage/eligibilities';
import { type ManageItem, ManageItemEnums } from '../../../shared/card/manage/ManageItem';
import { ManageListService } from './ManageListService';
import { ManagePicture } from './ManagePicture';
import { tokenScreens } from './tokenScreens';

/**
 * Returns the tiles of the "Manage" grid, without the features that the customer can't use. `getPlccBanner` is called
 * with true if the customer can get a loan.
 */
export function MANAGE_LIST(
  getPlccBanner: (isOffered: boolean) => void,
  navigation: Pick<AppNavigation, 'navigate'>,
): ManageItem[] {
  // The entries have no `icon`, because the last step adds the picture that belongs to the `id`.
  const items: Omit<ManageItem, 'icon'>[] = [
    {
      id: ManageItemEnums.EMI,
      title: 'EMIs',
      description: 'Pay in EMIs',
      onPress: () => navigation.navigate('DashboardEmi'),
      fetchFunction: ManageListService.getEmis,
      // `getEmiEligibility` only runs for the main holder. For anyone else the tile is dropped
      // without asking it.
      checkEligibility: () => (isMainHolder() ? getEmiEligibility() : { isEnabled: false }),
      refetchOnFocus: true,
    },
    {
      id: ManageItemEnums.RENT,
      title: 'Rent',
      description: 'Pay your rent',
      onPress: () => navigation.navigate('RentDashboard'),
      fetchFunction: ManageListService.getRent,
      checkEligibility: () => ({ isEnabled: isMainHolder() }),
    },
    {
      id: ManageItemEnums.PLCC,
      title: 'VynCash',
      description: 'Take a card loan',
      onPress: () => navigation.navigate('PlccStory', { eligible: true, fromBanner: true }),
      // Wraps the request so that its result also reaches the caller of `MANAGE_LIST`. If
      // `getLoan` throws an error, `getPlccBanner` isn't called at all.
      fetchFunction: async () => {
        const status = await ManageListService.getLoan();
        // The comparison turns a missing `eligible` into false, so the callback gets a real
        // boolean.
        getPlccBanner(status.eligible === true);
        return status;
      },
      checkEligibility: () => ({ isEnabled: isMainHolder() }),
    },
    {
      id: ManageItemEnums.SUBSCRIPTION,
      title: 'Subscriptions',
      description: 'See repeat payments',
      onPress: () => navigation.navigate('SubscriptionDashboard'),
      fetchFunction: ManageListService.getSubscriptions,
      checkEligibility: () => ({ isEnabled: true }),
      refetchOnFocus: true,
    },
    {
      id: ManageItemEnums.FD,
      title: 'Fixed deposits',
      description: 'See your FDs',
      onPress: () => navigation.navigate('MyFDPage'),
      fetchFunction: ManageListService.getDeposits,
      // `GLOBAL_DATA.product` has to be set before the list is built, otherwise this tile is left
      // out.
      checkEligibility: () => ({ isEnabled: GLOBAL_DATA.product === 'QVL' }),
    },
    {
      id: ManageItemEnums.TRIPS,
      title: 'VynTrips',
      description: 'Plan and pay for trips',
      onPress: () => navigation.navigate('VynTripNavigator'),
      checkEligibility: getTripsEligibility,
    },
    {
      id: ManageItemEnums.FAMILY,
      title: 'My Family',
      description: 'Cards for your family',
      onPress: () => navigation.navigate('FamilyPrimaryDashboard'),
      checkEligibility: getFamilyEligibility,
    },
    {
      id: ManageItemEnums.TOKENS,
      title: 'Card tokens',
      description: 'Save card in apps',
      onPress: () => navigation.navigate(tokenScreens.tokenDashboard),
      checkEligibility: () => ({ isEnabled: mayHaveTokens() }),
    },
    {
      id: ManageItemEnums.CONTROLS,
      title: 'Card controls',
      description: 'Lock card or set limits',
      // Names a fixed `returnScreen`, unlike `CardControlsBanner`, which passes the name of its
      // own route.
      onPress: () => navigation.navigate('CardControlsNavigator', { returnScreen: 'PrimaryControls' }),
      checkEligibility: () => ({ isEnabled: true }),
    },
  ];
  // A tile without `checkEligibility`, or with an undefined `isEnabled`, stays in the list,
  // because `?? true` only replaces null and undefined. An explicit false removes the tile. For
  // example, a customer who isn't the main holder doesn't get EMIs, Rent or VynCash, and no
  // picture is created for them.
  return items
    .filter(({ checkEligibility }) => checkEligibility?.().isEnabled ?? true)
    .map((item) => ({ ...item, icon: <ManagePicture id={item.id} /> }));
}
