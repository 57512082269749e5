/*
 * Sorts a score into a mood: up to 6 is red, 7 and 8 are yellow, 9 and 10 green, higher ones none.
 */
import { THEME } from '../../../ui/theme/THEME';

export type Mood = 'red' | 'yellow' | 'green';

export function getEmojiAndColor(score: number): { emoji: Mood | null; color: string | null } {
  if (score <= 6) return { emoji: 'red', color: THEME.bg_brick_red };
  if (score <= 8) return { emoji: 'yellow', color: THEME.bg_tint_yellow };
  if (score <= 10) return { emoji: 'green', color: THEME.bg_tint_green };
  return { emoji: null, color: null };
}
