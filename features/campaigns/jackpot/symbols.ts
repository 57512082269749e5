/** Names of the slot machine symbols that the app shows if the pictures of a campaign can't be loaded. */
const combinations = {
  1: 'vynIcon',
  2: 'points',
  3: 'apple',
  4: 'bell',
  5: 'cherry',
  6: 'dimond',
  7: 'horseShoe',
  8: 'lemon',
  9: 'watermelon',
} as const;

export const elements = Object.values(combinations);

export const symbolPictures: Readonly<Record<(typeof elements)[number], number>> = {
  vynIcon: require('../../../Assets/Jackpot/SpinToWin/vynIcon.png'),
  points: require('../../../Assets/Jackpot/SpinToWin/points.png'),
  apple: require('../../../Assets/Jackpot/SpinToWin/apple.png'),
  bell: require('../../../Assets/Jackpot/SpinToWin/bell.png'),
  cherry: require('../../../Assets/Jackpot/SpinToWin/cherry.png'),
  dimond: require('../../../Assets/Jackpot/SpinToWin/dimond.png'),
  horseShoe: require('../../../Assets/Jackpot/SpinToWin/horseShoe.png'),
  lemon: require('../../../Assets/Jackpot/SpinToWin/lemon.png'),
  watermelon: require('../../../Assets/Jackpot/SpinToWin/watermelon.png'),
};
