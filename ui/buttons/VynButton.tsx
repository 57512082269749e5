import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { Button, type ButtonProps } from './Button';

export enum VynButtonTypes {
  ACTIVE = 'active',
  INACTIVE = 'inactive',
  LOADING = 'loading',
  SECONDARY_ACTIVE = 'secondaryActive',
}

export const VynButtonWidthSize = {
  /** Width for two buttons side by side. */
  SMALL: SCREEN_WIDTH * 0.38,
  MEDIUM: SCREEN_WIDTH * 0.5,
  LARGE: SCREEN_WIDTH * 0.85,
  AUTO: 'auto',
} as const;

const muted = { color: THEME.button_inactive, textColor: THEME.text_inactive };
const presets: Record<VynButtonTypes, ButtonProps> = {
  [VynButtonTypes.ACTIVE]: { color: THEME.waitlist_blue, textColor: THEME.text_white },
  [VynButtonTypes.INACTIVE]: { ...muted, disabled: true },
  [VynButtonTypes.LOADING]: { loading: true, disabled: true },
  [VynButtonTypes.SECONDARY_ACTIVE]: muted,
};

/** Colours of the secondary button beside a main button. Don't use grey, because a grey button looks disabled. */
export const tinted = { color: THEME.bg_blue_tint, textColor: THEME.waitlist_blue };

/** Style of a button inside a white box (`PANEL_STYLE`). Use this style if the page also has a main button. */
export const outlined = {
  color: THEME.bg_white,
  textColor: THEME.waitlist_blue,
  borderColor: THEME.waitlist_blue,
  borderWidth: 1,
};

export interface VynButtonProps extends Omit<ButtonProps, 'font' | 'fontSize' | 'shadow'> {
  type?: VynButtonTypes;
}

/**
 * `Button` with small, bold text and no shadow. `type` sets the colours, and whether the button is disabled or loading.
 * Props such as `color` and `disabled` override these presets.
 */
export function VynButton({ type, ...rest }: VynButtonProps) {
  return (
    <Button {...(type && presets[type])} {...rest} font="bold" fontSize={THEME.text_size_xs} shadow={false} />
  );
}
