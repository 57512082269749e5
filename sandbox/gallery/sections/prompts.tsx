/*
 * Builds a panel of buttons that open prompts on demand. Three modals are controlled by local
 * state, whereas the sheet for locked features is opened through a shared store and drawn outside
 * this panel. The two ContinueUPI variants are simply always shown.
 */
import { useState } from 'react';
import { PermissionModal } from '../../../features/controls/swipeSwitch/PermissionModal';
import { ActivateQuorvelModal } from '../../../features/home/prompts/ActivateQuorvelModal';
import { StoriesModal } from '../../../shared/home/prompts/StoriesModal';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { useOpenDashboard } from '../../../shared/upi/useOpenDashboard';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { Column } from '../Row';
import type { Section } from '../Section';
import { nowhere } from './samples';

/**
 * The `as const` turns these names into the type of the open state, so a misspelt name in a
 * comparison below fails the type check.
 */
const names = ['PermissionModal', 'ActivateQuorvelModal', 'StoriesModal'] as const;

/** Opens the sheet for locked features by changing its store. The app shows this sheet above the gallery. */
const showLockedFeature = () => useOpenDashboard.getState().changeState({ modalState: 'FEATURE_LOCKED' });

function Prompts() {
  // Holds one name or undefined, so at most one of the three modals is visible at a time.
  // Finishing or dismissing a modal sets it back to undefined.
  const [open, setOpen] = useState<(typeof names)[number]>();
  const close = () => setOpen(undefined);
  return (
    <Column>
      {names.map((name) => (
        <UnderlineButton key={name} text={name} onPress={() => setOpen(name)} />
      ))}
      <UnderlineButton text="OpenDashboardModal" onPress={showLockedFeature} />
      <ContinueUPI showAlways />
      <ContinueUPI showAlways isButton />
      <PermissionModal isVisible={open === 'PermissionModal'} onFinish={close} onDismiss={close} />
      <ActivateQuorvelModal
        isVisible={open === 'ActivateQuorvelModal'}
        onClose={close}
        navigation={nowhere}
      />
      <StoriesModal
        isVisible={open === 'StoriesModal'}
        calledFrom="controls"
        onFinish={close}
        onBackButton={close}
      />
    </Column>
  );
}

/** Prompts that are hard to reach in the app, because they only open in special situations. */
export const prompts: Section = { title: 'Prompts', specimens: [['Prompts', Prompts]] };
