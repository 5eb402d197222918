import type { LegalKind } from './terms';

declare module '@/core/navigation' {
  interface RouteParams {
    /** `deepTheme`: a link's word for a brand. */
    HOME: { deepTheme?: string } | undefined;
    ABOUT: undefined;
    BRAND_INFO: undefined;
    NEWS: undefined;
    SLIDER_DETAIL: undefined;
    /** `from`: "deeplink" when a link opened the inbox. */
    NOTIFICATION_SCREEN: { from?: string } | undefined;
    CONTACT_US: undefined;
    FREQUENT_QUESTIONS: undefined;
    CATEGORY_QUESTIONS: undefined;
    /** `withAlertInfo`: ends the answer with how to ask more. */
    QUESTION_ANSWER: { questionId: string; withAlertInfo?: boolean };
    TERMS_CONDITIONS_FIDELITY: undefined;
    /** The club's policy by default. */
    PRIVACY_POLICY: { kind?: LegalKind } | undefined;
  }
}
