/*
 * Builds a panel of buttons that open drawers, sheets, the session dialog and toasts. One state
 * value names the open sheet, and each sheet compares it with its own name. The session dialog and
 * the toasts don't use that state; their buttons call functions of the app directly.
 */
import { useState } from 'react';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { BottomDrawer } from '../../../ui/sheets/BottomDrawer';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { VynText } from '../../../ui/VynText';
import { Column } from '../Row';
import type { Section } from '../Section';
import { LONG_TEXT } from './samples';

/**
 * Each name is a button label, a React key and a possible value of the open state. A name added
 * here also needs a sheet that compares with it, or its button will show nothing.
 */
const names = ['Drawer', 'BottomDrawer', 'BottomDrawer as a card', 'InfoSheet'] as const;

function Sheets() {
  // A single value instead of a flag for each sheet means that two of them can't be open together.
  const [open, setOpen] = useState<(typeof names)[number]>();
  const close = () => setOpen(undefined);
  // Shared by Drawer and both BottomDrawers, so they can be compared with the same content. Its
  // button calls close, which clears the state and so works for whichever of them is open.
  const content = (
    <>
      <VynText size="l" fontStyle="bold">
        Lock your card?
      </VynText>
      <ItemSeparator height={8} />
      <VynText style={{ width: '80%' }}>No one can pay with it until you unlock it again.</VynText>
      <ItemSeparator height={24} />
      <VynButton
        text="Lock it"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.MEDIUM}
        onPress={close}
      />
    </>
  );
  // The two BottomDrawers are separate instances with their own names: one is swipeable, the other
  // has the modal type. InfoSheet takes its texts as props instead of the shared content, with one
  // long point to test wrapping.
  return (
    <Column>
      {names.map((name) => (
        <UnderlineButton key={name} text={name} onPress={() => setOpen(name)} />
      ))}
      <UnderlineButton text="SessionExpiredModal" onPress={showSessionExpired} />
      <UnderlineButton text="Toast" onPress={() => toast.show('Copied', 'short')} />
      <UnderlineButton text="Long toast" onPress={() => toast.show(LONG_TEXT, 'long')} />
      <Drawer isVisible={open === 'Drawer'} closeModal={close}>
        <DrawerMarker />
        {content}
      </Drawer>
      <BottomDrawer isVisible={open === 'BottomDrawer'} closeModal={close} isSwipeable>
        {content}
      </BottomDrawer>
      <BottomDrawer isVisible={open === 'BottomDrawer as a card'} closeModal={close} modalType="modal">
        {content}
      </BottomDrawer>
      <InfoSheet
        isVisible={open === 'InfoSheet'}
        onClose={close}
        icon="info"
        title="Please note"
        text="No one can pay with it until you unlock it again."
        points={[LONG_TEXT, 'Payments that you have set up will continue.']}
        button="Got It"
      />
    </Column>
  );
}

export const sheets: Section = { title: 'Sheets', specimens: [['Open one', Sheets]] };
