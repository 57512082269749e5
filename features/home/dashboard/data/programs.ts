/*
 * Loads the referral programme and the family's cards into their shared records. The referral
 * answer also goes to the home tab's store, while the family list is kept only in its record. The
 * two loads are independent of each other.
 */
import { FAMILY_DATA } from '../../../../core/records/FAMILY_DATA';
import { REFERRAL_DATA } from '../../../../core/records/REFERRAL_DATA';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { noteExpiry, readHome, reportHome } from './readHome';
import { useHomeTab } from './useHomeTab';

// What the customer may invite others to: the referral programme and cards for the family.

export async function getReferralDashboard(): Promise<void> {
  try {
    const { status, data } = await readHome<typeof REFERRAL_DATA>(API_URLS.referralDashboard);
    if (status === 200) {
      // Naming each field with a null default clears what an earlier answer left behind; assigning
      // the answer directly would keep old values for missing fields.
      const { referralCode = null, referralActive = null, referralFeatures = null } = data;
      const { featureName = null, referralShareText = null } = data;
      const programme = { referralCode, referralActive, referralFeatures, featureName, referralShareText };
      Object.assign(REFERRAL_DATA, programme);
      useHomeTab.setState({ referralData: programme });
      return;
    }
    if (!noteExpiry(status)) reportHome('getReferralDashboard', status);
  } catch (error) {
    reportHome('getReferralDashboard', error);
  }
  // Reached after an error status or an exception. The store gets an object rather than null,
  // because null means that the programme is still loading.
  REFERRAL_DATA.referralActive = null;
  useHomeTab.setState({ referralData: { referralActive: null } });
}

export async function getFamilyList(): Promise<void> {
  try {
    const { status, data } = await readHome<typeof FAMILY_DATA>(API_URLS.familyList);
    // An expired session opens the dialog; other statuses are dropped without a report, and the
    // record keeps its earlier values.
    if (status !== 200) return void noteExpiry(status);
    const { activeRelationships = null, newFamilyMembersAllowed = null, familyScreenToBeShown = null } = data;
    const { addOnMembersCount = null, primaryCardholderName = null } = data;
    Object.assign(FAMILY_DATA, {
      activeRelationships,
      newFamilyMembersAllowed,
      familyScreenToBeShown,
      addOnMembersCount,
      primaryCardholderName,
    });
  } catch (error) {
    reportHome('getFamilyList', error);
  }
}
