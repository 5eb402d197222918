/*
 * Brings any failure into one plain shape. Axios errors keep their stack and name; others give
 * only code and message.
 */
import { isAxiosError } from 'axios';

/** What every service throws and every rejected operation carries. */
export interface AppError {
  code: string;
  message: string;
  stack?: string;
  name?: string;
}

export function handleError(failure: unknown): AppError {
  if (isAxiosError(failure)) {
    const { code, message, stack, name } = failure;
    return { code: code ?? 'ERROR', message, stack, name };
  }
  // Null, undefined or a thrown text has neither field and gets both defaults.
  const { code, message } = (failure ?? {}) as Partial<AppError>;
  return { code: code ?? 'ERROR', message: message ?? 'Something went wrong' };
}
