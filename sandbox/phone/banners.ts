import { create } from 'zustand';
import type { AppNotification } from '../../platform/notifications';
import { phone, whenReset } from './phone';

/** Notifications of the simulated phone, which `PhoneOverlay` shows. */
export const useBanners = create<{ banners: AppNotification[] }>(() => ({ banners: [] }));

export const refreshBanners = () => useBanners.setState({ banners: phone.shownNotifications });

whenReset(refreshBanners);
