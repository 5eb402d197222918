import type { ReactNode } from 'react';

/** Where a page inside the app has got to. */
export interface PageState {
  /** Empty when a browser doesn't tell which page failed. */
  address: string;
  canGoBack: boolean;
  /** Nothing, or an error, stands in its place. */
  hasFailed: boolean;
}

export interface WebPageProps {
  address: string;
  /** Read out for the page. */
  title: string;
  /** What the addresses that may be shown start with: "https://". */
  origins: string[];
  /** Each time that a page has loaded, or could not. */
  onPage: (page: PageState) => void;
}

export type WebPageComponent = (props: WebPageProps) => ReactNode;
