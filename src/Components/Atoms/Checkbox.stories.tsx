/*
 * Shows the checkbox in the catalogue, with controls for its label and its required, error and
 * disabled states. The story itself holds whether it is checked.
 */
import { useState } from 'react';

import { centred, framed } from '@/catalogue/layouts';
import { boolean, type Story, type StoryFile, text } from '@/catalogue/story';

import { Checkbox, type CheckboxProps } from './Checkbox';

const file: StoryFile = {
  title: 'Atoms/Checkbox',
  component: Checkbox,
  notes: 'Custom Checkbox component',
  decorators: [framed({ name: 'Checkbox', category: 'atom' }), centred],
  controls: { label: text, required: boolean, hasError: boolean, disabled: boolean },
};
export default file;

export const Basic: Story<CheckboxProps> = function Basic(args) {
  const [checked, setChecked] = useState(false);
  // checked and onCheck follow the spread, so the story's own state wins over anything in args.
  return <Checkbox {...args} checked={checked} onCheck={() => setChecked(!checked)} />;
};
Basic.args = { label: 'Example', required: false, hasError: false, disabled: false };
