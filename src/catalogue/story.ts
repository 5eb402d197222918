import { type ComponentType, type ReactElement, type ReactNode } from 'react';

/** What the panel offers to edit an argument with. */
export type Control =
  | { kind: 'boolean' | 'text' | 'number' }
  | {
      kind: 'select' | 'radio';
      options: readonly (string | null | undefined)[];
      /** From a chosen option to the value that the story gets, where they differ. */
      mapping?: Record<string, unknown>;
    };

const plain = (kind: 'boolean' | 'text' | 'number') => ({ kind }) as const satisfies Control;
export const boolean = plain('boolean');
export const text = plain('text');
export const number = plain('number');

type Choice = Extract<Control, { options: unknown }>;
export const select = (options: Choice['options'], mapping?: Choice['mapping']): Control => ({
  kind: 'select',
  options,
  mapping,
});
export const radio = (options: Choice['options']): Control => ({ kind: 'radio', options });

export type Decorator = (story: ReactElement) => ReactElement;

/** The default record of a `*.stories.tsx` file. */
export interface StoryFile {
  /** Path in the tree, its levels joined by "/". Files may share one. */
  title: string;
  component?: unknown;
  notes?: string;
  /** Drawn around each story of the file, the first one outermost. */
  decorators?: Decorator[];
  controls?: Record<string, Control>;
}

/** A named story: a component with the arguments that it starts with. */
export type Story<Args extends object = object> = ((args: Args) => ReactNode) & {
  args?: Partial<Args>;
};

export type StoryModule = { default: StoryFile } & Record<string, unknown>;

export interface StoryEntry {
  /** Title and name: the story's address. */
  id: string;
  name: string;
  file: StoryFile;
  Story: ComponentType<Record<string, unknown>>;
  args: Record<string, unknown>;
}

export const entriesOf = ({ default: file, ...stories }: StoryModule): StoryEntry[] =>
  Object.entries(stories).map(([name, story]) => {
    const Story = story as StoryEntry['Story'] & Story;
    return { id: `${file.title}/${name}`, name, file, Story, args: { ...Story.args } };
  });

/** The arguments as the story gets them: edited ones over its own, options mapped to their values. */
export function argumentsOf({ file, args }: StoryEntry, edited: Record<string, unknown>) {
  const values = Object.entries({ ...args, ...edited }).map(([name, value]) => {
    const control = file.controls?.[name];
    const mapping = control && 'mapping' in control ? control.mapping : undefined;
    return [name, mapping && String(value) in mapping ? mapping[String(value)] : value] as const;
  });
  return Object.fromEntries(values);
}
