import axe from 'axe-core';
import type { Page } from 'playwright-core';

declare global {
  interface Window {
    axe: typeof axe;
  }
}

/** What keeps people who see little, use keys or listen from using the page in front. */
export async function findBarriers(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  if ((await look(page)).length === 0) return [];
  // A sheet that is just opening has no role for a moment, which keeps nobody out.
  await page.waitForTimeout(500);
  return look(page);
}

const look = (page: Page): Promise<string[]> =>
  page.evaluate(async () => {
    const { violations } = await window.axe.run({
      resultTypes: ['violations'],
      // It asks for the landmarks of a web page.
      rules: { region: { enabled: false } },
    });
    const lettersOf = (text?: string | null) => text?.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '') ?? '';
    /** A name that holds all that shows. The rule takes the end of a line and the next one's beginning for one word. */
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
