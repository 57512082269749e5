/*
 * Looks up a legal document by the customer's bank code, product type and `key`, then hands its
 * URL to `openLink`.
 */
import { toast } from '../../platform/toast';
import { getProductType } from '../helpers/product';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { type LegalDocument, mitcObj } from './mitcObj';
import { openLink } from './openLink';

/** Opens the legal document for the customer's bank and card product. */
export async function openLegalLink(key: LegalDocument): Promise<void> {
  try {
    const productType = await getProductType();
    const link = mitcObj[GLOBAL_DATA.bankCode ?? '']?.[productType]?.[key];
    if (!link) throw new Error(`No link for the legal document ${key}`);
    await openLink(link);
  } catch {
    // Reached if the product type or link isn't found. `openLink` catches its own failures and
    // shows its own toast.
    toast.show('Error Occurred', 'long');
  }
}
