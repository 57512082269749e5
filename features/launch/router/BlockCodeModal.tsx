import { useEffect, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { VynCarousel } from '../../../shared/banners/carousel/VynCarousel';
import type { BlockCodeCard } from '../../../shared/kyc-hub/KydStatusCases';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';

interface BlockCodeModalProps {
  data: readonly BlockCodeCard[];
  /** Called when the customer presses a button in the dialog. */
  onHideModal: () => void;
}

/** Explains why the account is restricted, and what the customer can do. */
export function BlockCodeModal({ data, onHideModal }: BlockCodeModalProps) {
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => EventLogger.pageEvent({ pageName: 'StatusScreen_Block_code_modal_open' }), []);

  const close = () => {
    EventLogger.actionEvent({ action: 'close_block_code_modal', pageName: 'StatusSCreen' });
    setIsVisible(false);
  };

  return (
    <Drawer
      isVisible={isVisible}
      // `StatusScreen` renders this dialog and then opens the home page above itself, so the dialog must cover all
      // pages.
      covers="everyPage"
      closeModal={close}
      isSwipeable={false}
      label="About your account"
    >
      <DrawerMarker />
      <VynCarousel
        data={data}
        cardType="BLOCK_CARD"
        pressAction={onHideModal}
        requireMargin={false}
        gap={0}
      />
    </Drawer>
  );
}
