/** In a browser: lets a step back do what Escape does, while it would leave the screen around. */
export const useStepBack = () => undefined;
