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
    QUESTION_ANSWER: { question: string; answer: string; withAlertInfo?: boolean };
    TERMS_CONDITIONS_FIDELITY: undefined;
    PRIVACY_POLICY: { body?: string } | undefined;
  }
}

export {};
