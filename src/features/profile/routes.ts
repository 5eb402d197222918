/**
 * Adds the profile screens to the navigation's `RouteParams` by declaration merging; `undefined`
 * means that a route takes no params.
 */
declare module '@/core/navigation' {
  interface RouteParams {
    PROFILE: undefined;
    MY_ACCOUNT_SCREEN: undefined;
    PERSONAL_INFORMATION_SCREEN: undefined;
    MODIFY_PERSONAL_INFORMATION_SCREEN: undefined;
    CONTACT_INFORMATION_SCREEN: undefined;
    MODIFY_CONTACT_INFORMATION_SCREEN: undefined;
    SECURITY_AND_PRIVACY_SCREEN: undefined;
    COMMUNICATIONS_SCREEN: undefined;
    DELETE_ACCOUNT: undefined;
    MY_PAYMENT_METHODS_SCREEN: undefined;
  }
}

/**
 * Makes this a module. Without it the block above would declare '@/core/navigation' anew instead
 * of extending it.
 */
export {};
