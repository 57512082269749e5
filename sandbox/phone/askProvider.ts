import { settings } from '../../core/settings';
import { BACK, type SdkPage } from '../sdkPages';
import { askOnPage } from './questions';

export interface ProviderRequest {
  requestId?: string;
  service?: string;
  payload: object;
}

async function send(request: ProviderRequest): Promise<{ page?: SdkPage }> {
  const headers = { 'Content-Type': 'application/json' };
  const url = `${settings.baseUrl}/sandbox/provider/process`;
  const response = await fetch(url, { method: 'POST', headers, body: JSON.stringify(request) });
  return response.json();
}

/**
 * Sends a request of the payment SDK to the simulated payment provider. Shows the provider's pages until the provider
 * returns a result.
 */
export async function askProvider(request: ProviderRequest, onFirstPage = () => {}): Promise<object> {
  const choices: string[] = [];
  for (;;) {
    const answer = await send({ ...request, payload: { ...request.payload, choices } });
    if (!answer.page) return answer;
    if (choices.length === 0) onFirstPage();
    choices.push(await askOnPage(answer.page, BACK));
  }
}
