import { config } from '../config';
import { handleError } from '../errors';
import { HttpService, TokenType } from '../http';
import type { ControlButton } from './flags';

export class FeatureFlagsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  /** The functions that are switched off for a brand. */
  async getControlButtons(brand: number, signal?: AbortSignal): Promise<ControlButton[]> {
    try {
      const { data } = await this.get<ControlButton[]>(
        `/statics/control-buttons?brand_id=${brand}`,
        { signal },
      );
      if (!Array.isArray(data)) throw { message: 'The control buttons are not a list' };
      return data;
    } catch (failure) {
      throw handleError(failure);
    }
  }
}
