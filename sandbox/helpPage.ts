/** Returns a web page with questions and answers, which simulates a help page on the card issuer's website. */
export const helpPage = (...entries: [question: string, answer: string][]): Response =>
  new Response(
    `<!doctype html><meta name="viewport" content="width=device-width">
<body style="margin:24px;font:16px/1.5 sans-serif;color:#0F1B33">
${entries.map(([question, answer]) => `<h2>${question}</h2>\n<p>${answer}</p>`).join('\n')}`,
    { headers: { 'Content-Type': 'text/html' } },
  );
