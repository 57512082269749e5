import axe from 'axe-core';
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    axe: typeof axe;
  }
}

/** Returns accessibility faults of the current page, for example for screen reader users. */
export async function findBarriers(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  if ((await look(page)).length === 0) return [];
  // Checks again after a moment, because a sheet has no role while it opens.
  await page.waitForTimeout(500);
  return look(page);
}

const look = (page: Page): Promise<string[]> =>
  page.evaluate(async () => {
    const { violations } = await window.axe.run({
      resultTypes: ['violations'],
      // This rule requires the landmarks of a website, which an app doesn't have.
      rules: { region: { enabled: false } },
    });
    const lettersOf = (text?: string | null) => text?.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '') ?? '';
    /**
     * Ignores a false alarm: if a label contains the whole visible text, the rule can still fail, because it joins the
     * last word of a line with the first word of the next line.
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
