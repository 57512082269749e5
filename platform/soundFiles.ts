/** The app's own sounds; the bundler turns each into what the player takes. */
export const soundFiles = {
  /** Something was won, or bought. */
  jackpot: require('../Assets/sounds/jackpot.mp3'),
  /** UPI is set up, or an account is linked. */
  upimogo: require('../Assets/sounds/upimogo.wav'),
  /** A payment is made. */
  upimogosmall: require('../Assets/sounds/upimogosmall.wav'),
};
export type SoundName = keyof typeof soundFiles;
