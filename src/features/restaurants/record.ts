import { type ReadBy, record, text } from '@/core/http';
import type { RestaurantPicture } from '@/core/restaurantRecord';

export type { RestaurantPicture, RestaurantRecord } from '@/core/restaurantRecord';

/** `Estado` of the restaurants that searches ask for. */
export enum Estado {
  A = 'A',
}

export enum TipoImagen {
  CarruselWeb = 'Carrusel Web',
  ImagenAPP = 'Imagen APP',
  LogoWeb = '2',
  LocalisticoEXTERIOR = 'Localistico EXTERIOR',
  LocalisticoINTERIOR = 'Localistico INTERIOR',
  RichCard = 'Rich Card',
  WebReservas = 'Web - Reservas',
}

/** A service that restaurants can offer, as the catalogue lists it. */
export const serviceRecord = record(
  {
    Id: text,
    Name: text,
    OMN_ServiceId__c: text,
    /** "0" marks those offered as filters. */
    OMN_ServiceType__c: text,
  },
  'Id',
  'Name',
  'OMN_ServiceId__c',
);
export type ServiceRecord = ReadBy<typeof serviceRecord>;

/** The picture of a restaurant's card. */
export const checkImagesRestaurant = (pictures: RestaurantPicture[] = []): string =>
  pictures.find(({ tipoImagen }) => tipoImagen === TipoImagen.ImagenAPP)?.urlImagen ?? 'no-image';
