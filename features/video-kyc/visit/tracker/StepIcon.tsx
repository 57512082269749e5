/*
 * Chooses the icon of a step by its code.
 */
import { Icon, type IconName } from '../../../../ui/icons/Icon';

const icons: Readonly<Record<string, IconName>> = {
  PICK_SCH: 'calendar-today',
  AGN_ASSI: 'person',
  KYC_PICK: 'receipt',
  KYC_PROC: 'account-balance',
};

/**
 * Object.hasOwn ignores inherited keys, so a code such as "constructor" gives the info icon.
 */
export const StepIcon = ({ titleCode, color }: { titleCode: string; color: string }) => (
  <Icon name={(Object.hasOwn(icons, titleCode) && icons[titleCode]) || 'info'} size={22} color={color} />
);
