import { Button } from '@/Components/Atoms/Button';

import { Notice } from '../Modal/Notice';

export const UNREACHABLE_TITLE = 'Ha ocurrido un error';
export const UNREACHABLE_TEXT =
  'No hemos podido conectar con el servicio en este momento. Por favor, vuelve a intentarlo más tarde.';

/** What a dialog says when a service can't be reached. Its screen closes the dialog. */
export const GeneralErrorTemplate = ({ onButtonPress }: { onButtonPress: () => void }) => (
  <Notice icon="cloud-slash" title={UNREACHABLE_TITLE} text={UNREACHABLE_TEXT}>
    <Button duduv label="Entendido" onPress={onButtonPress} />
  </Notice>
);
