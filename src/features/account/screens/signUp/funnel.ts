/** Where in the sign-up something happened, for the analytics records. */
export const funnelPage = (name: string) => ({
  processFunnelType: 'registro',
  contentGroup1: 'registro',
  contentGroup2: name,
  contentScreenName: name,
});

export const funnelStep = (name: string) => ({
  ...funnelPage(name),
  processStepDescription: name,
});

/**
 * Uses the first text that isn't empty: an error with a blank message and the name 'TypeError' is
 * described as 'TypeError', one with neither by the fixed sentence.
 */
export const funnelError = (error: { message?: string; name?: string }) => ({
  ...funnelPage('confirmacion'),
  errorType: error,
  errorDescription: error.message || error.name || 'Error al crear la cuenta nueva',
});
