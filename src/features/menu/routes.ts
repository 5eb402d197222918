declare module '@/core/navigation' {
  interface RouteParams {
    MENU: undefined;
    SUBCATEGORIE: undefined;
  }
}

export {};
