/** Sounds of the app. The bundler turns each `require` into a source that the audio player accepts. */
export const soundFiles = {
  /** Played after a prize or a purchase. */
  jackpot: require('../Assets/sounds/jackpot.mp3'),
  /** Played when UPI is set up or a bank account is linked. */
  upimogo: require('../Assets/sounds/upimogo.wav'),
  /** Played after a payment. */
  upimogosmall: require('../Assets/sounds/upimogosmall.wav'),
};
export type SoundName = keyof typeof soundFiles;
