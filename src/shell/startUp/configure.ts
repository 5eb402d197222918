/*
 * Runs the start-up steps side by side and resolves when all have ended, whether well or not. Each
 * step comes with words that complete "The app could not …" in its failure report.
 */
import { config } from '@/core/config';
import { REQUEST_TIMEOUT } from '@/core/http';
import { CMS_IMAGES_URL, load, ONBOARDING, save } from '@/core/storage';
import { memberPool } from '@/platform/memberPool';
import { loadFonts } from '@/theme';

import { preloadOnboarding } from '../navigation/routes';
import { reportFailure } from '../reportFailure';

export const cognitoConfig = () => {
  // Used twice: with client `club` and region `eu-west-1` the domain begins `club.auth.eu-west-1`,
  // and the configured ending follows with no dot put between.
  const region = config('AWS_REGION');
  return {
    region,
    userPoolId: config('AWS_POOL_ID'),
    userPoolWebClientId: config('AWS_WEB_CLIENT_ID'),
    endpoint: config('COGNITO_ENDPOINT'),
    requestTimeout: REQUEST_TIMEOUT,
    oauth: {
      domain: `${config('AWS_APP_CLIENT')}.auth.${region}${config('AWS_HOSTED_UI_DOMAIN')}`,
      scope: ['phone', 'email', 'openid', 'profile'],
      redirectSignIn: 'Velari://',
      redirectSignOut: 'Velari://',
    },
    federationTarget: 'COGNITO_USER_POOLS',
  };
};

/**
 * The steps overlap, so none may rely on the result of another.
 */
const steps: [string, () => unknown][] = [
  ['store the address of pictures', () => save(CMS_IMAGES_URL, config('CMS_IMAGES_URL'))],
  ['configure the member pool', () => memberPool.configure(cognitoConfig())],
  ['load the fonts', loadFonts],
  ['load the onboarding', async () => (await load(ONBOARDING)) || preloadOnboarding()],
];

/** Finished before the first screen. A step that fails is reported, and the app still opens. */
export async function configure() {
  await Promise.all(
    steps.map(async ([what, step]) => {
      try {
        // Awaited inside the `try`, so that a rejected promise is caught as well as a direct
        // throw.
        await step();
      } catch (failure) {
        reportFailure(`The app could not ${what}`)(failure);
      }
    }),
  );
}
