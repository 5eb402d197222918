declare module '@/core/navigation' {
  interface RouteParams {
    /** `deepTheme`: a link's word for a brand. */
    HOME: { deepTheme?: string } | undefined;
    /** `content`: HTML, whose markup may be written as character references. */
    SLIDER_DETAIL: { content: string };
    /** `from`: "deeplink" when a link opened the inbox. */
    NOTIFICATION_SCREEN: { from?: string } | undefined;
  }
}

export {};
