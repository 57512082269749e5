import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { toast } from '../../platform/toast';
import { VynStoreEvent } from '../store/VynStoreEvent';
import { QuorvelShare } from './QuorvelShare';

/** `isLoading` is true while the app creates the link for a shared product. */
export const useProductSharing = createSessionStore(() => ({ isLoading: false }));

/** Shares a product of the store. If the product's tile is on the screen, a screenshot of the tile is shared too. */
export async function shareProduct(
  product: Parameters<QuorvelShare['setProductDetails']>[0],
  productType: string,
): Promise<void> {
  const { itemNo, name } = product;
  VynStoreEvent.logAction({
    action: 'ShareProduct',
    pageName: 'CreateVoucher',
    itemNo,
    name,
  });
  useProductSharing.setState({ isLoading: true });
  try {
    const share = await new QuorvelShare().setProductType(productType).setProductDetails(product);
    await share.share();
  } catch {
    toast.show('Error in Service', 'long');
  }
  useProductSharing.setState({ isLoading: false });
}

/**
 * Shares a gift card that the customer has bought, with its code. `sharedVia` is the app to share with. If `sharedVia`
 * isn't a supported app, the customer chooses an app.
 */
export async function shareGiftCard(
  productType: string,
  { sharedVia, ...gift }: { sharedVia: string } & Record<string, unknown>,
): Promise<void> {
  const sharedBy = [GLOBAL_DATA.firstName, GLOBAL_DATA.lastName].filter(Boolean).join(' ');
  try {
    await new QuorvelShare()
      .setProductType(productType)
      .setSocialShareApp(sharedVia)
      .setGiftHolderDetails({ ...gift, sharedBy })
      .giftCardShare();
  } catch {
    // Shows no error message, because the customer still has the gift card and can share it later.
  }
}
