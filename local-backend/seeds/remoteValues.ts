/*
 * Provides a full set of remote settings and Spanish texts in the app's own type, so a key added
 * to that type as required fails to compile until it is given here.
 */
import type { RemoteValues } from '../../src/core/remoteConfig';
import { profileTexts } from '../../src/core/remoteConfig/profileTexts';

/**
 * The profile texts are the app's own object, shared between calls; the other groups are built
 * anew.
 */
export const seedRemoteValues = (): RemoteValues => ({
  menu_cache: 7_200_000,
  payment_config: {
    checkStatusScheduledMs: 3000,
    checkStatusTimes: 5,
    checkTransactionTypes: [3, 6],
  },
  profile: profileTexts,
  about: {
    whoAreQuestion: '¿Quiénes somos?',
    whoAre:
      'Somos un grupo de restaurantes con más de treinta años en la mesa. Cuatro marcas, cuatro cocinas y una misma idea: que siempre apetezca volver. Con Velari, nuestro club, cada comida, cada café y cada pedido te acercan a nuevas promociones y beneficios, vayas donde vayas.',
    ourBrands: 'Nuestras marcas',
    ourNews: 'Novedades',
    brandInfo: { singIn: 'Darme de alta' },
    newsCard: { readMore: 'Leer más' },
  },
});
