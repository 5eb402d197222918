import { Button } from '@/Components/Atoms/Button';

import type { useFirstEntry } from './useFirstEntry';

/** Lead a new member in, or on without it where that doesn't succeed. */
export const StartButtons = ({ enter, putOff }: ReturnType<typeof useFirstEntry>) => (
  <>
    <Button duduv label="Comenzar" onPress={() => void enter()} />
    {putOff && <Button duduv mode="text" label="Continuar sin iniciar sesión" onPress={putOff} />}
  </>
);
