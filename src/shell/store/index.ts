/*
 * Builds a Redux store from the slices of the features and gives thunks the services they call.
 * `setupStore` joins three parts: the combined reducer, a `Services` object that becomes the
 * thunks' extra argument, and the middleware chain. One store is made as soon as the module loads,
 * with the connection check; other callers of `setupStore` go without that check unless they ask
 * for it.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { analyticsSlice } from '@/core/analytics';
import { appVersionSlice, AppVersionService } from '@/core/appVersion';
import { CmsService, cmsSlice } from '@/core/cms';
import { isDevelopmentBuild } from '@/core/config';
import { FeatureFlagsService, featureFlagsSlice } from '@/core/featureFlags';
import { loggerSlice } from '@/core/serviceLogger';
import type { RootState, Services } from '@/core/store';
import { latestMiddleware } from '@/core/store/latest';
import { noInternetConnectionMiddleware, utilsSlice } from '@/core/utils';
import { AuthService, authSlice, MemberService, userSlice } from '@/features/account';
import {
  benefitsSlice,
  BenefitsService,
  DiscountPromoService,
  discountPromoSlice,
  PromotionService,
  promotionsSlice,
  QRService,
  ValidatePromoService,
  validatePromoSlice,
} from '@/features/club';
import {
  FAQService,
  faqSlice,
  TermsConditionsService,
  termsConditionsSlice,
} from '@/features/content';
import { MenusService, menusSlice } from '@/features/menu';
import {
  BasketService,
  deliveryTakeawaySlice,
  ordersSlice,
  shoppingCartSlice,
} from '@/features/ordering';
import { paymentSlice } from '@/features/payments';
import { restaurantsSlice, RestaurantsService } from '@/features/restaurants';
import { configurationReducer } from '@/theme';

/**
 * These keys are the field names of the state, so selectors such as `state.user.isLoggedIn` and
 * any preloaded state depend on them. A preloaded slice replaces the initial state of that slice
 * whole, without merging; slices left out start with their own.
 */
const reducer = combineReducers({
  analytics: analyticsSlice.reducer,
  configuration: configurationReducer,
  user: userSlice.reducer,
  restaurants: restaurantsSlice.reducer,
  cms: cmsSlice.reducer,
  auth: authSlice.reducer,
  menus: menusSlice.reducer,
  payment: paymentSlice.reducer,
  serviceLogger: loggerSlice.reducer,
  utils: utilsSlice.reducer,
  termsConditions: termsConditionsSlice.reducer,
  featureFlags: featureFlagsSlice.reducer,
  appVersion: appVersionSlice.reducer,
  shoppingCart: shoppingCartSlice.reducer,
  deliveryTakeaway: deliveryTakeawaySlice.reducer,
  orders: ordersSlice.reducer,
  promotions: promotionsSlice.reducer,
  benefits: benefitsSlice.reducer,
  faq: faqSlice.reducer,
  validatePromo: validatePromoSlice.reducer,
  discountPromo: discountPromoSlice.reducer,
});

/**
 * Gives new instances at each call, so two stores share a service only if the caller passes it to
 * both. Thunks find a service by its key here, not by its class name.
 */
const createServices = (): Services => ({
  accounts: new AuthService(),
  appVersion: new AppVersionService(),
  baskets: new BasketService(),
  benefits: new BenefitsService(),
  cms: new CmsService(),
  couponChecks: new ValidatePromoService(),
  couponDiscounts: new DiscountPromoService(),
  faq: new FAQService(),
  featureFlags: new FeatureFlagsService(),
  members: new MemberService(),
  menus: new MenusService(),
  promotions: new PromotionService(),
  qr: new QRService(),
  restaurants: new RestaurantsService(),
  terms: new TermsConditionsService(),
});

/** A store of the app's state; tests pass a starting state and services of their own. */
export const setupStore = (
  preloadedState?: Partial<RootState>,
  services: Services = createServices(),
  checkConnection = false,
) =>
  configureStore({
    reducer,
    preloadedState,
    devTools: isDevelopmentBuild(),
    // The order matters: the default chain runs thunk functions and doesn't pass them on, so the
    // middlewares added after it see the actions that thunks dispatch, not the thunks themselves.
    middleware: defaults => {
      const chain = defaults({
        thunk: { extraArgument: services },
        // Session objects and modal actions live in the state as they are.
        immutableCheck: false,
        serializableCheck: false,
      }).concat(latestMiddleware);
      // `concat` returns a new chain and leaves the old one as it was, so its result has to be
      // returned.
      return checkConnection ? chain.concat(noInternetConnectionMiddleware) : chain;
    },
  });

/**
 * The two `undefined` arguments pick the defaults: initial state from the slices, and newly made
 * services.
 */
export const store = setupStore(undefined, undefined, true);
