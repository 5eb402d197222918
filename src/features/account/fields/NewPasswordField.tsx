import { type ComponentProps } from 'react';

import { EnhancedPassword } from '@/Components/Organisms/EnhancedPassword';

/** A password being chosen, with what it still lacks. */
export const NewPasswordField = (props: ComponentProps<typeof EnhancedPassword>) => (
  <EnhancedPassword
    label="Contraseña"
    placeholder="Crea tu contraseña"
    required
    maxLength={50}
    {...props}
  />
);
