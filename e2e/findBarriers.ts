import axe from 'axe-core';
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    axe: typeof axe;
  }
}

/** Returns the accessibility errors of the current page, for example buttons without a label for screen readers. */
export async function findBarriers(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  if ((await look(page)).length === 0) return [];
  // Checks again after half a second, because a sheet has no ARIA role during its opening animation.
  await page.waitForTimeout(500);
  return look(page);
}

const look = (page: Page): Promise<string[]> =>
  page.evaluate(async () => {
    const { violations } = await window.axe.run({
      resultTypes: ['violations'],
      // This rule requires landmarks, such as `<main>`. Websites need them, but an app doesn't.
      rules: { region: { enabled: false } },
    });
    const lettersOf = (text?: string | null) => text?.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '') ?? '';
    /**
     * Ignores a false alarm of the rule "label-content-name-mismatch". The rule joins the last word of a line with the
     * first word of the next line, and then doesn't find the joined word in the label.
     */
    const isNamedByItsLines = ({ target }: axe.NodeResult) => {
      const element = document.querySelector(String(target[0]));
      return lettersOf(element?.ariaLabel).includes(lettersOf(element?.textContent));
    };
    return violations
      .map((found) =>
        found.id === 'label-content-name-mismatch'
          ? { ...found, nodes: found.nodes.filter((node) => !isNamedByItsLines(node)) }
          : found,
      )
      .filter(({ impact, nodes }) => nodes.length > 0 && (impact === 'critical' || impact === 'serious'))
      .map(({ id, help, nodes }) => `${id}: ${help}, ${nodes[0].html.slice(0, 200)}`);
  });
