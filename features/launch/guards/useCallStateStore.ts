import { create } from 'zustand';

/** Whether the phone is in a call; the launch screen keeps it up to date for as long as the app runs. */
export const useCallStateStore = create<{ isVisible: boolean }>()(() => ({ isVisible: false }));
