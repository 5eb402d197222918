import { createContext, type ReactNode, useContext } from 'react';

export { getLevel, getLevelKey, type LevelName } from './levels';

export type UserLevel = 'bronze' | 'silver' | 'gold';

/** Content and requests of the global modal. The empty record means no modal. */
export interface ModalData {
  /** Which component wrote the record, so that none closes or redraws another one's modal. */
  owner?: string;
  children?: ReactNode;
  fullScreen?: boolean;
  fixed?: boolean;
  testID?: string;
  handlerClose?: boolean;
  closeButton?: boolean;
  open?: unknown;
  onClose?: () => void;
}

/** Content and requests of the host bottom sheet. */
export interface BottomSheetData {
  children?: ReactNode;
  fixed?: boolean;
  testID?: string;
  handlerClose?: boolean;
  open?: unknown;
  beforeClose?: (done: () => void) => void;
  onClose?: () => void;
}

export interface AppContextValue {
  cleanUserData: () => void;
  bsData: BottomSheetData;
  setBsData: (data: BottomSheetData) => void;
  cleanBSData: () => void;
  modalData: ModalData;
  setModalData: (data: ModalData | ((held: ModalData) => ModalData)) => void;
  cleanModalData: () => void;
  isLoggedIn: boolean;
  login: () => void;
  logout: () => Promise<void>;
  userLevel?: UserLevel;
  setUserLevel: (level?: UserLevel) => void;
  userPoints: string;
  showOnboarding: boolean;
  setShowOnboarding: (show: boolean) => void;
  skipOnboarding: () => Promise<void>;
  goToHome: boolean;
  setGoToHome: (go: boolean) => void;
  levelUp?: boolean;
}

/** Provided by the shell around the whole navigation tree. */
export const AppContext = createContext<AppContextValue | undefined>(undefined);

export function useAppContextProvider(): AppContextValue {
  const value = useContext(AppContext);
  if (!value) throw new Error('useAppContext must be used within a AppContextProvider');
  return value;
}
