/*
 * Catalogue entry for the password field. The story plays the parent: it holds the text and the
 * latest verdict, feeds the text back as value and puts the verdict in words above the field.
 */
import { useState } from 'react';

import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { framed } from '@/catalogue/layouts';
import { boolean, type Story, type StoryFile, text } from '@/catalogue/story';
import { Colors } from '@/theme';

import { EnhancedPassword } from './EnhancedPassword';

const file: StoryFile = {
  title: 'Organisms/EnhancedPassword',
  component: EnhancedPassword,
  decorators: [framed({ name: 'EnhancedPassword', category: 'organism' })],
  controls: { label: text, placeholder: text, required: boolean },
};
export default file;

const { success, danger } = Colors.general;

/**
 * The args are spread before the props that come from state, so nothing set in the controls can
 * displace the text or the two callbacks.
 */
export const Base: Story<Parameters<typeof EnhancedPassword>[0]> = function Base(args) {
  const [password, setPassword] = useState('');
  // Starts as false, in line with the field's first report on an empty password.
  const [isValid, setIsValid] = useState(false);
  return (
    <View flex1 centerItems>
      <View marginBottom="spacer12">
        <Text.Body size="m" strong color={isValid ? success[300] : danger[0]}>
          {isValid ? 'Contraseña Válida' : 'Contraseña Inválida'}
        </Text.Body>
      </View>
      <View width="100%">
        <EnhancedPassword
          {...args}
          value={password}
          onChangeText={setPassword}
          onValidation={setIsValid}
        />
      </View>
    </View>
  );
};
Base.args = { label: 'Password', placeholder: 'example', maxLength: 256 };
