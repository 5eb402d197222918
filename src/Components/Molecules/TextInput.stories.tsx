/*
 * Describes the TextInput to the catalogue as two stories, a field of several lines and one of a
 * single line, which start from the same values and differ in what each lays over them.
 */
import { framed, iconNames } from '@/catalogue/layouts';
import { boolean, number, select, type Story, type StoryFile } from '@/catalogue/story';
import { showAlert } from '@/platform/alert';

import { TextInput, type TextInputProps } from './TextInput';

const file: StoryFile = {
  title: 'Molecules/TextInput',
  component: TextInput,
  decorators: [framed({ name: 'TextInput', category: 'molecule' })],
  controls: {
    required: boolean,
    error: boolean,
    disabled: boolean,
    icon: select(['none', ...iconNames]),
    actionIcon: select(['none', ...iconNames]),
    numberOfLines: number,
    type: select(['normal', 'phone', 'pin']),
  },
};
export default file;

/**
 * Spread into each story's own args, so a change here shows in both.
 */
const args: Partial<TextInputProps> = {
  required: false,
  error: false,
  disabled: false,
  actionIcon: 'close',
  type: 'normal',
  label: 'Label',
  placeholder: 'Placeholder',
  helperText: 'Helper text',
  // Gives the press a visible result in the catalogue.
  onAction: () =>
    showAlert({ title: 'The action was clicked!', message: '', buttons: [{ text: 'OK' }] }),
};

/**
 * Set after the spread, so the given args cannot turn it off.
 */
export const Area: Story<TextInputProps> = given => <TextInput {...given} multiline />;
Area.args = { ...args, numberOfLines: 2 };

export const Basic: Story<TextInputProps> = given => <TextInput {...given} />;
// The field draws an icon only for a name in its list, which lets "none" stand for no icon.
Basic.args = { ...args, icon: 'none' };
