/** Very long texts, to test if components still look right with them. */
export const LONG_NAME = 'Thiruvananthapuram Venkata Subrahmanya Lakshminarasimhan-Chattopadhyay';
export const LONG_TEXT = 'Every purchase that you make with the card counts. '.repeat(6).trim();
export const nowhere = { goBack: () => {}, navigate: () => {}, isFocused: () => true };
