import { flag, list, number, type ReadBy, record, text } from '../http';
import { scheduleRow } from '../openingHours';

const picture = record({
  tipoImagen: text,
  /** "4" marks those of the carousel. */
  idTipoImagen: text,
  urlImagen: text,
});
export type RestaurantPicture = ReadBy<typeof picture>;

/** A restaurant as the content service keeps it. */
export const restaurantRecord = record(
  {
    /** The restaurant's key here and in orders, baskets and tickets. */
    centroCostosSap: text,
    /** Its key in the menu service and at the point of sale. */
    codigoPos: text,
    nombre: text,
    lineaDeNegocio: text,
    /** Theme id of the brand. */
    marca: text,
    latitud: number,
    longitud: number,
    direccionUbicacion: text,
    /** Street and number, as the point of sale has them. */
    dir1Pos: text,
    codigoPostal: text,
    localidad: text,
    telefono: text,
    /** The same in older records. */
    Telefono: text,
    imagenes: list(picture),
    horarioSf: list(scheduleRow),
    serviciosPorUnidad: list(
      record({ servicio: text, idTipoServicio: text, urlImagen: text }, 'servicio'),
    ),
    /** Its key at the reservation platform; empty or "-" where no tables are booked. */
    codReserva: text,
    /** Shown in the app. */
    app: flag,
    /** Kilometres from where a search was made. */
    distance: number,
  },
  'centroCostosSap',
);
/** One, or as much as is known of it. */
export type RestaurantRecord = Partial<ReadBy<typeof restaurantRecord>>;
