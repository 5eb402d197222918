import type { LegalKind } from './terms';

declare module '@/core/navigation' {
  interface RouteParams {
    ABOUT: undefined;
    BRAND_INFO: { id: string };
    NEWS: { id: string };
    CONTACT_US: undefined;
    FREQUENT_QUESTIONS: undefined;
    /** `withAlertInfo`: ends each answer with how to ask more. */
    CATEGORY_QUESTIONS: { categoryid: string; withAlertInfo?: boolean };
    QUESTION_ANSWER: { questionId: string; withAlertInfo?: boolean };
    TERMS_CONDITIONS_FIDELITY: undefined;
    /** The club's policy by default. */
    PRIVACY_POLICY: { kind?: LegalKind } | undefined;
  }
}
