import { look, type PartnerPage, sortChoices } from './partnerPage';

const html = (title: string, css: string, body: string) =>
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${css}</style>${body}`;

export const links = (choices: [text: string, address: string][]) =>
  choices.map(([text, address]) => `<a href="${address.replaceAll('&', '&amp;')}">${text}</a>`).join('');

/** Returns the HTML of a simple web page, such as a receipt. */
export const plainPage = (title: string, body = '') =>
  html(
    title,
    `body{font:17px/1.5 sans-serif;margin:24px;color:#0F1B33}a{display:block;margin:10px 0;padding:12px;border-radius:12px;
background:#E8EDFF;color:#0A1C54;text-align:center;text-decoration:none}`,
    `<h1>${title}</h1>${body}`,
  );

/** Prevents a double click from also pressing the button of the next page, which is at the same place. */
const IGNORE_DOUBLE_CLICKS = `addEventListener('click', (event) => event.detail > 1 && event.preventDefault());
`;

/**
 * Returns the HTML of a partner's web page. `phone/PartnerPage.tsx` renders the pages of native SDKs in the same way.
 */
export function page(content: PartnerPage<string>, script = ''): string {
  const { partner, title = '', text = '' } = content;
  const { blue, cancel, others } = sortChoices(content);
  return html(
    title,
    `body{max-width:480px;margin:auto;background:#fff;font:16px/24px system-ui,sans-serif;color:${look.text}}
main{box-sizing:border-box;min-height:calc(100svh - ${look.edge}px);padding:24px}
b,h1{color:${look.ink}}h1{margin:24px 0 8px;font-size:28px;line-height:36px}p{margin:0 0 32px}
a{display:block;padding:12px;color:${look.blue};font-weight:600;text-align:center;text-decoration:none}
div a{margin-bottom:8px;border-radius:12px;background:${look.blue};color:#fff}
footer{padding:0 24px 24px;color:${look.grey};text-align:center;line-height:${look.edge}px}
footer a{color:${look.grey};font-weight:400;line-height:24px}`,
    `<main><b>${partner}</b><h1>${title}</h1><p>${text}</p>
<div>${links(blue)}</div>${links(cancel)}</main>
${others.length > 0 ? `<footer>Other choices ↓${links(others)}</footer>` : ''}
<script>${IGNORE_DOUBLE_CLICKS}${script}</script>`,
  );
}
