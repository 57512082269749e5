/** Returns the HTML of a simple web page, which simulates the website of another company. */
export const page = (
  title: string,
  body: string,
) => `<!doctype html><meta name="viewport" content="width=device-width">
<title>${title}</title><style>body{font:17px/1.5 sans-serif;margin:24px;color:#0F1B33}a,button{display:block;width:100%;
box-sizing:border-box;margin:10px 0;padding:12px;border:0;border-radius:12px;background:#E8EDFF;color:#0A1C54;
font:inherit;text-align:center;text-decoration:none}</style><h1>${title}</h1>${body}`;
export const links = (choices: [text: string, address: string][]) =>
  choices.map(([text, address]) => `<a href="${address.replaceAll('&', '&amp;')}">${text}</a>`).join('');
