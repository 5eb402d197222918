import type { ScheduleRow } from '@/core/openingHours';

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

export interface RestaurantPicture {
  tipoImagen?: string;
  /** "4" marks those of the carousel. */
  idTipoImagen?: string;
  urlImagen?: string;
}

/** A restaurant as the content service keeps it. */
export interface RestaurantRecord {
  /** The restaurant's key here and in orders, baskets and tickets. */
  centroCostosSap?: string;
  /** Its key in the menu service and at the point of sale. */
  codigoPos?: string;
  nombre?: string;
  lineaDeNegocio?: string;
  /** Theme id of the brand. */
  marca?: string;
  latitud?: number;
  longitud?: number;
  direccionUbicacion?: string;
  /** Street and number, as the point of sale has them. */
  dir1Pos?: string;
  codigoPostal?: string;
  localidad?: string;
  telefono?: string;
  /** The same in older records. */
  Telefono?: string;
  imagenes?: RestaurantPicture[];
  horarioSf?: ScheduleRow[];
  serviciosPorUnidad?: { servicio: string; idTipoServicio?: string; urlImagen?: string }[];
  /** Its key at the reservation platform; empty or "-" where no tables are booked. */
  codReserva?: string;
  /** Shown in the app. */
  app?: boolean;
  /** Kilometres from where a search was made. */
  distance?: number;
}

/** A service that restaurants can offer, as the catalogue lists it. */
export interface ServiceRecord {
  Id: string;
  Name: string;
  OMN_ServiceId__c: string;
  /** "0" marks those offered as filters. */
  OMN_ServiceType__c?: string;
}

/** The picture of a restaurant's card. */
export const checkImagesRestaurant = (pictures: RestaurantPicture[] = []): string =>
  pictures.find(({ tipoImagen }) => tipoImagen === TipoImagen.ImagenAPP)?.urlImagen ?? 'no-image';
