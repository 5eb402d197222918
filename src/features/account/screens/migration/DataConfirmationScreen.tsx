import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useMemo, useRef, useState } from 'react';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { AppModal, type AppModalHandle } from '@/Components/Organisms/Modal';
import { isDorrelsEdition } from '@/core/config';
import { DATE_FORMAT, delay, readMadrid } from '@/core/dates';
import { useForm } from '@/core/forms';
import { SCREEN_NAMES } from '@/core/navigation';
import { useAppStore } from '@/core/store';
import { Colors } from '@/theme';

import { useAuthentication, useProfile, useUserSession } from '../../accessors';
import {
  AccountPage,
  BirthDateField,
  ErrorDialog,
  NameField,
  PhoneField,
  PostalCodeField,
} from '../../fields';
import { enterApp } from '../leave';
import { Notice } from '../recovery/Notice';
import {
  type ConfirmedData,
  dataConfirmationSchema,
  knownData,
  SURNAMES_LENGTH,
} from './confirmedData';

/** The last step of a former club's member: right data, and the club's terms accepted. */
export function DataConfirmationScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  const session = useUserSession();
  const flow = useAuthentication();
  const { flatProfile, getSingleFirstName } = useProfile();
  const known = useMemo(() => knownData(flatProfile), [flatProfile]);
  const { values, errors, isValid, set } = useForm(known, dataConfirmationSchema);
  const store = useAppStore();
  const [isKeptOut, setKeptOut] = useState(false);
  const success = useRef<AppModalHandle>(null);
  const busy = flow.isLoading || session.isLoading;
  const { memberUnified } = flow;

  useEffect(() => {
    if (memberUnified) success.current?.open();
  }, [memberUnified]);

  const confirm = () =>
    flow.memberUnification({
      ...values,
      fechaNacimiento: readMadrid(values.fechaNacimiento, DATE_FORMAT['DD/MM/YYYY']).format(
        DATE_FORMAT['YYYY-MM-DD'],
      ),
    });

  const start = async () => {
    success.current?.close();
    await session.getCurrentSession();
    if (!store.getState().user.isLoggedIn) {
      setKeptOut(true);
      return;
    }
    await delay(500);
    if (isDorrelsEdition()) enterApp();
    else navigation.navigate(SCREEN_NAMES.FAVORITE_BRAND);
  };

  // Old data may be wrong, so that its problems show at once.
  const field = (name: keyof ConfirmedData) => ({
    value: values[name],
    problem: errors[name],
    touched: true,
    onChange: (value: string) => set(name, value),
  });

  return (
    <>
      <AccountPage
        title="Confirmar datos"
        backAction={() => !busy && navigation.goBack()}
        footer={{
          loading: busy,
          primaryButton: { label: 'Continuar', disabled: !isValid, onPress: confirm },
        }}
      >
        <Text.Body size="m">
          {`${getSingleFirstName()}, para finalizar confirma o actualiza tus datos`}
        </Text.Body>
        <NameField {...field('nombre')} label="Nombre" placeholder="Introduce tu nombre" />
        <NameField
          {...field('apellidos')}
          label="Apellidos"
          placeholder="Introduce tus apellidos"
          maxLength={SURNAMES_LENGTH}
        />
        <PhoneField {...field('movil')} label="Número de teléfono" />
        <BirthDateField {...field('fechaNacimiento')} />
        <PostalCodeField {...field('codigoPostal')} />
      </AccountPage>
      <AppModal ref={success} hideClose>
        <Notice
          icon="check-circle-fill"
          iconColor={Colors.general.success[0]}
          title="Tu cuenta ha sido actualizada con éxito"
          text={
            <>
              ¡Enhorabuena! El cambio de contraseña se realizó correctamente. Ya puedes disfrutar de{' '}
              <Text.Body strong>Velari</Text.Body>.
            </>
          }
        >
          <Button duduv label="Comenzar" onPress={() => void start()} />
        </Notice>
      </AppModal>
      <ErrorDialog
        visible={!!flow.error || !!session.error || isKeptOut}
        onClose={() => {
          if (isKeptOut) success.current?.open();
          setKeptOut(false);
          flow.clearError();
          session.clearError();
        }}
      />
    </>
  );
}
