/*
 * Asks the content service for one brand's switched-off functions and reads the answer as a list
 * of control buttons. The caller's signal is passed on with the request.
 */
import { config } from '../config';
import { HttpService, list, readAs, TokenType } from '../http';
import { type ControlButton, controlButton } from './flags';

export class FeatureFlagsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  /** The functions that are switched off for a brand. */
  async getControlButtons(brand: number, signal?: AbortSignal): Promise<ControlButton[]> {
    const answer = await this.get(`/statics/control-buttons?brand_id=${brand}`, { signal });
    return readAs(list(controlButton), answer.data);
  }
}
