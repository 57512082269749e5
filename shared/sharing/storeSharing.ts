import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { toast } from '../../platform/toast';
import { VynStoreEvent } from '../store/VynStoreEvent';
import { QuorvelShare } from './QuorvelShare';

/** A product's link is being made. */
export const useProductSharing = createSessionStore(() => ({ isLoading: false }));

/** Shares something that the store sells, with the picture of its tile where that is on the screen. */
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

/** Sends a gift card that was bought, code and all. `sharedVia`: an app of the share sheet, else the customer chooses. */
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
    // A gift that wasn't sent is still there to be sent.
  }
}
