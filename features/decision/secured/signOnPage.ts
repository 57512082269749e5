import { settings } from '../../../core/settings';

const entities: Record<string, string> = { '&': '&amp;', '"': '&quot;', '<': '&lt;', '>': '&gt;' };
const asAttribute = (text: string) => text.replace(/[&"<>]/g, (character) => entities[character]);

/**
 * Returns an HTML page that sends the token to the bank in a form, because the bank accepts the token only as a POST
 * request.
 */
export const signOnPage = (token: string) => `<!doctype html>
<html>
<head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"></head>
<body>
<form method="POST" action="${asAttribute(`${settings.sbmOnboardingUrl}/api/user/token`)}">
<input type="hidden" name="token" value="${asAttribute(token)}">
</form>
<script>document.addEventListener('DOMContentLoaded', function () { document.forms[0].submit(); });</script>
</body>
</html>`;
