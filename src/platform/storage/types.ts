export interface KeyValueStorage {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
}

export interface ClearableStorage extends KeyValueStorage {
  clear: () => Promise<void>;
  /** Both take several keys as one piece: all of them, or none. */
  multiSet: (entries: [string, string][]) => Promise<void>;
  multiGet: (keys: readonly string[]) => Promise<readonly [string, string | null][]>;
}

/** The member pool's client reads its tokens without waiting. */
export interface ImmediateStorage {
  getItem: (key: string) => string | null;
  setItem: (key: string, value: string) => void;
  removeItem: (key: string) => void;
}
