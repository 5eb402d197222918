/*
 * Builds the restaurants of all brands and the catalogue of services they can offer. Each
 * restaurant is written as a short description, and one function expands it into the full record:
 * it derives the codes, splits the town, picks pictures, and turns compact hours into a row per
 * weekday and kind of service. The brands' lists are functions, because one closing day and one
 * seasonal closure depend on the current date. Service ids come from the same tables in the
 * catalogue and in the restaurants, which keeps the two in agreement.
 */
import { day } from '../days';

/**
 * Initials of the Spanish weekdays from Monday to Sunday; Wednesday is X, since M is Tuesday.
 */
type Letter = 'L' | 'M' | 'X' | 'J' | 'V' | 'S' | 'D';

/**
 * Two shapes share this type. A weekly row has a weekday and hours, while a closure has a range of
 * dates and a reason instead, which is why all but the kind are optional.
 */
type ScheduleRow = {
  tipoDia: string;
  diaSemana?: Letter;
  /**
   * Weekly rows fill both shifts: a day with a single one has '-' in the second pair, not
   * undefined.
   */
  horaInicio?: string;
  horaFin?: string;
  horaInicio2?: string;
  horaFin2?: string;
  fechaInicio?: string;
  fechaFin?: string;
  motivoCierre?: string;
};

/** A restaurant. Addresses of pictures are paths on this server. */
export type Store = {
  /**
   * The restaurant's id, by which orders refer to their store.
   */
  centroCostosSap: string;
  /**
   * Derived from the id by dropping its second digit: 1001 becomes UNI0101 and 2007 becomes
   * UNI0207.
   */
  codigoPos: string;
  nombre: string;
  lineaDeNegocio: string;
  marca: string;
  marcaPos: string;
  /**
   * Null, along with the longitude, for a restaurant whose place isn't known yet. Check for it
   * before measuring distances.
   */
  latitud: number | null;
  longitud: number | null;
  direccionUbicacion: string;
  dir1Pos: string;
  codigoPostal: string;
  localidad: string;
  telefono: string | null;
  /**
   * There are two forms of "no reservations": '-' where no key was given, and null for the
   * restaurant that is hardly filled in.
   */
  codReserva: string | null;
  app: true;
  estado: 'A';
  /**
   * This list, the timetable and the services may each be null as a whole, so readers can't loop
   * over them unchecked.
   */
  imagenes: { tipoImagen: string; idTipoImagen: string; urlImagen: string }[] | null;
  horarioSf: ScheduleRow[] | null;
  serviciosPorUnidad: { servicio: string; idTipoServicio: string; urlImagen: string }[] | null;
};

/** Ids of the services, as `.env.example` and the app know them. */
const SERVICES = {
  terrace: ['1', 'Terraza'],
  wifi: ['2', 'Wifi gratis'],
  parking: ['3', 'Aparcamiento'],
  access: ['4', 'Accesible'],
  children: ['5', 'Zona infantil'],
  coeliacs: ['6', 'Carta sin gluten'],
  takeAway: ['7', 'Para llevar'],
  delivery: ['9', 'A domicilio'],
  pets: ['11', 'Admite mascotas'],
  charging: ['12', 'Carga de móviles'],
  booking: ['20', 'Reservas'],
} as const;

/**
 * Taken from the table's keys, so a misspelt service in a restaurant fails to compile.
 */
type ServiceName = keyof typeof SERVICES;

/** Whether orders are taken at present; searched for together with the service itself. */
const OPERATIONAL = { takeAway: ['8', 'Para llevar activo'], delivery: ['10', 'Domicilio activo'] };

/**
 * These get type '1' in the catalogue, where the remaining ordinary services get '0'.
 */
const NOT_A_FILTER: readonly ServiceName[] = ['pets', 'charging'];

/**
 * Lists the eleven services in the order of their table, then the two operational ones with type
 * '2', 13 entries in all.
 */
export const seedServiceCatalogue = () => {
  // The id appears twice: bare, as the restaurants' service lists use it, and with a prefix as the
  // record's own key. Wifi is "2" and "servicio-2".
  const entry = ([id, Name]: readonly string[], OMN_ServiceType__c: string) => ({
    Id: `servicio-${id}`,
    Name,
    OMN_ServiceId__c: id,
    OMN_ServiceType__c,
  });
  // The cast is needed because Object.keys is typed as returning plain strings.
  const names = Object.keys(SERVICES) as ServiceName[];
  return [
    ...names.map(name => entry(SERVICES[name], NOT_A_FILTER.includes(name) ? '1' : '0')),
    ...Object.values(OPERATIONAL).map(service => entry(service, '2')),
  ];
};

/**
 * Keyed by line of business, and both fields are spread into the store. Neither field alone
 * identifies a line: DS and DM share the brand 66, while KR and XN share the name Kiro.
 */
const BRANDS = {
  KR: { marca: '10', marcaPos: 'Kiro' },
  XN: { marca: '20', marcaPos: 'Kiro' },
  DS: { marca: '66', marcaPos: "Dorrel's Sandera" },
  DM: { marca: '66', marcaPos: 'Mareval' },
  PL: { marca: '70', marcaPos: 'Pellini' },
  QT: { marca: '60', marcaPos: 'Zelt Quenta' },
};

/** Two fronts, which the restaurants of a line take in turn, and what is behind them. */
const PICTURES = {
  KR: ['kiro-calle', 'kiro-noche', 'kiro-sala'],
  XN: ['kiro-noche', 'kiro-noche', 'kiro-sala'],
  DS: ['dorrels-calle', 'dorrels-esquina', 'dorrels-sala'],
  DM: ['mareval-calle', 'mareval-calle', 'mareval-terraza'],
  PL: ['pellini-calle', 'pellini-noche', 'pellini-sala'],
  QT: ['quentas-calle', 'quentas-noche', 'quentas-sala'],
};

/**
 * Gives one picture for the app, then the carousel: the same front, the inside and, where there is
 * a terrace, a picture common to all terraces. 1001 gets five entries fewer one, so four: the
 * app's and three for the carousel.
 */
function picturesOf({ id, line, services }: Known): NonNullable<Store['imagenes']> {
  const [front1 = '', front2 = '', inside = ''] = PICTURES[line];
  // Odd ids take the first front and even ids the second, so 1001 shows kiro-calle and 1002
  // kiro-noche.
  const front = Number(id) % 2 ? front1 : front2;
  const urlOf = (name: string) => `/images/restaurants/${name}.jpg`;
  const shown = [front, inside, ...(services.includes('terrace') ? ['terraza'] : [])];
  return [
    { tipoImagen: 'Imagen APP', idTipoImagen: '1', urlImagen: urlOf(front) },
    ...shown.map(name => ({
      tipoImagen: 'Carrusel Web',
      idTipoImagen: '4',
      urlImagen: urlOf(name),
    })),
  ];
}

/**
 * Must start on Monday. getUTCDay counts from Sunday as 0, and adding 6 modulo 7 shifts it to this
 * order: Sunday 0 becomes 6, which is D, and Monday 1 becomes 0, which is L.
 */
const WEEK: readonly Letter[] = ['L', 'M', 'X', 'J', 'V', 'S', 'D'];

/** The letter of the weekday in Madrid. */
const letterOfToday = () => WEEK[(new Date(day(0)).getUTCDay() + 6) % 7];

type Hours = {
  /** One or two shifts, as "13:00-16:00 20:00-23:30". */
  week: string;
  /**
   * Applies from Friday to Sunday, and equals the weekday hours when left out.
   */
  weekend?: string;
  /**
   * That day gets no row at all, rather than a row marked as closed.
   */
  closedOn?: Letter;
};

/**
 * Makes one row per open weekday for a single kind of service; the caller repeats it for each kind
 * the restaurant offers.
 */
const rows = (tipoDia: string, { week, weekend = week, closedOn }: Hours): ScheduleRow[] =>
  WEEK.filter(letter => letter !== closedOn).map(diaSemana => {
    const shifts = 'VSD'.includes(diaSemana) ? weekend : week;
    // Splitting at both spaces and dashes gives the times in order. "13:00-16:30 20:00-23:30"
    // fills all four, while "12:30-23:30" fills two and leaves the defaults for the second shift.
    // A third shift would be dropped silently.
    const [horaInicio, horaFin, horaInicio2 = '-', horaFin2 = '-'] = shifts.split(/[ -]/);
    return { diaSemana, tipoDia, horaInicio, horaFin, horaInicio2, horaFin2 };
  });

/**
 * Kinds of schedule row, as strings. The first three mark weekly hours, and the closure marks a
 * range of dates.
 */
const ORDINARY = '3';
const DELIVERY = '4';
const TAKE_AWAY = '5';
const CLOSURE = '7';

const RESTAURANT_HOURS = '13:00-16:30 20:00-23:30';
const ALL_DAY = '12:30-23:30';
const CAFE_HOURS = '08:00-23:00';

/**
 * What is written by hand for a restaurant. Anything that can be derived from it is left to the
 * function below, so that it can't disagree.
 */
type Known = {
  /** Cost centre; the point of sale's code has its first and last two digits. */
  id: string;
  line: keyof typeof BRANDS;
  name: string;
  address: string;
  /**
   * Postal code, one space, then the town, which may itself contain spaces.
   */
  town: string;
  at: [latitude: number, longitude: number];
  phone?: string;
  hours: Hours;
  /** Key at the reservation platform. */
  booking?: string;
  /**
   * Leave 'booking' out of this list: it is added when there is a reservation key, and would
   * otherwise appear twice.
   */
  services: ServiceName[];
};

/**
 * Expands a description into the full record. The optional closure is added after the weekly rows
 * and doesn't remove them, so a reader has to look for closures before relying on the hours.
 */
function store(known: Known, closure?: ScheduleRow): Store {
  const { id, line, name, address, town, at, hours, booking, services } = known;
  // The captured group keeps the rest of the text in one piece: "28801 Alcalá de Henares" gives
  // "28801" and "Alcalá de Henares". Splitting at each space would leave only "Alcalá".
  const [codigoPostal = '', localidad = ''] = town.split(/ (.*)/);
  const offered = booking ? [...services, 'booking' as const] : services;
  // A restaurant that delivers or serves take-away gets a second, operational entry for it. One
  // with both therefore carries ids 7 and 9 as services, and 8 and 10 as being active.
  const operational = (['takeAway', 'delivery'] as const).filter(kind => services.includes(kind));
  // Take-away and delivery repeat the restaurant's own hours under their own kinds. 1001 offers
  // both and opens daily, which makes 21 rows; 1004 has take-away only and one closing day, which
  // makes 12.
  return {
    centroCostosSap: id,
    codigoPos: `UNI0${id[0]}${id.slice(2)}`,
    nombre: name,
    lineaDeNegocio: line,
    ...BRANDS[line],
    latitud: at[0],
    longitud: at[1],
    direccionUbicacion: address,
    dir1Pos: address,
    codigoPostal,
    localidad,
    telefono: known.phone ?? '',
    codReserva: booking ?? '-',
    app: true,
    estado: 'A',
    imagenes: picturesOf(known),
    horarioSf: [
      ...rows(ORDINARY, hours),
      ...(services.includes('takeAway') ? rows(TAKE_AWAY, hours) : []),
      ...(services.includes('delivery') ? rows(DELIVERY, hours) : []),
      ...(closure ? [closure] : []),
    ],
    serviciosPorUnidad: [
      ...offered.map(service => ({
        servicio: SERVICES[service][0],
        idTipoServicio: 'Informacionales',
        urlImagen: `/images/services/${service}.svg`,
      })),
      ...operational.map(service => ({
        servicio: OPERATIONAL[service][0]!,
        idTipoServicio: 'Operacionales',
        urlImagen: '',
      })),
    ],
  };
}

/**
 * Covers several edge cases. 1002 has neither phone nor reservation key, 1003 stays open past
 * midnight, and 1004 is closed on whichever weekday the list is built, so its closing day moves
 * with the date.
 */
const kiro = (): Store[] => [
  store({
    id: '1001',
    line: 'KR',
    name: 'Kiro Centro',
    address: 'Calle Mayor 1',
    town: '28013 Madrid',
    at: [40.42, -3.7],
    phone: '910000001',
    hours: { week: ALL_DAY, weekend: '12:30-00:00' },
    booking: 'kiro-centro',
    services: ['takeAway', 'delivery', 'terrace', 'wifi', 'access', 'coeliacs', 'children'],
  }),
  store({
    id: '1002',
    line: 'KR',
    name: 'Kiro Norte',
    address: 'Calle Norte 2',
    town: '28020 Madrid',
    at: [40.47, -3.69],
    hours: { week: RESTAURANT_HOURS },
    services: ['takeAway', 'delivery', 'wifi', 'parking'],
  }),
  store({
    id: '1003',
    line: 'KR',
    name: 'Kiro Chamberí',
    address: 'Calle de Fuencarral 148',
    town: '28010 Madrid',
    at: [40.4385, -3.7035],
    phone: '910 000 003',
    // What is open past midnight stands in the new day's own row.
    hours: { week: '00:00-02:00 12:30-00:00' },
    booking: 'kiro-chamberi',
    services: ['takeAway', 'wifi', 'charging', 'access'],
  }),
  store({
    id: '1004',
    line: 'KR',
    name: 'Kiro Alcalá de Henares',
    address: 'Plaza de Cervantes 9',
    town: '28801 Alcalá de Henares',
    at: [40.4818, -3.3643],
    phone: '910000004',
    hours: { week: RESTAURANT_HOURS, closedOn: letterOfToday() },
    booking: 'kiro-alcala',
    services: ['takeAway', 'terrace', 'children', 'pets'],
  }),
  store({
    id: '1005',
    line: 'KR',
    name: 'Kiro Ruzafa',
    address: 'Calle de Cádiz 44',
    town: '46006 Valencia',
    at: [39.4617, -0.3737],
    phone: '960000005',
    hours: { week: RESTAURANT_HOURS, weekend: '13:00-00:00' },
    booking: 'kiro-ruzafa',
    services: ['takeAway', 'delivery', 'terrace', 'access'],
  }),
  store({
    id: '1006',
    line: 'XN',
    name: 'Kiro Estación de Atocha',
    address: 'Glorieta de Carlos V s/n',
    town: '28045 Madrid',
    at: [40.4066, -3.6892],
    phone: '910000006',
    hours: { week: '07:00-22:30' },
    services: ['takeAway', 'wifi', 'charging', 'access'],
  }),
];

/**
 * 2005 has a very long name and address. 2006 is in the middle of a seasonal closure, from 30 days
 * ago to 60 days ahead, yet keeps its weekly hours and its reservation key.
 */
const dorrels = (): Store[] => [
  store({
    id: '2001',
    line: 'DS',
    name: 'Dorrel Norte',
    address: 'Paseo de la Castellana 120',
    town: '28046 Madrid',
    at: [40.4455, -3.6912],
    phone: '910000201',
    hours: { week: CAFE_HOURS, weekend: '09:00-00:00' },
    booking: 'dorrel-norte',
    services: ['takeAway', 'delivery', 'terrace', 'wifi', 'coeliacs', 'children'],
  }),
  store({
    id: '2002',
    line: 'DS',
    name: 'Dorrel Puerta del Sol',
    address: 'Calle de Carretas 5',
    town: '28012 Madrid',
    at: [40.4159, -3.7032],
    phone: '910000202',
    hours: { week: CAFE_HOURS },
    booking: 'dorrel-sol',
    services: ['takeAway', 'delivery', 'wifi', 'access'],
  }),
  store({
    id: '2003',
    line: 'DS',
    name: 'Dorrel Pozuelo',
    address: 'Avenida de Europa 17',
    town: '28224 Pozuelo de Alarcón',
    at: [40.4407, -3.7906],
    phone: '910000203',
    hours: { week: '09:00-23:00' },
    booking: 'dorrel-pozuelo',
    services: ['terrace', 'parking', 'children', 'pets'],
  }),
  store({
    id: '2004',
    line: 'DS',
    name: 'Dorrel Torrejón',
    address: 'Calle del Cristo 12',
    town: '28850 Torrejón de Ardoz',
    at: [40.4582, -3.4776],
    phone: '910000204',
    hours: { week: CAFE_HOURS },
    booking: 'dorrel-torrejon',
    services: ['takeAway', 'parking', 'access'],
  }),
  store({
    id: '2005',
    line: 'DS',
    name: "Dorrel's Sandera Estación Intermodal de Zaragoza-Delicias, vestíbulo de salidas",
    address: 'Calle de Rioja 33, planta primera, junto a los accesos a los andenes 1 a 4',
    town: '50011 Zaragoza',
    at: [41.6587, -0.9113],
    phone: '976000205',
    hours: { week: '06:30-22:00' },
    booking: 'dorrel-zaragoza',
    services: ['takeAway', 'wifi', 'charging', 'access', 'coeliacs'],
  }),
  store(
    {
      id: '2006',
      line: 'DM',
      name: 'Mareval Malvarrosa',
      address: 'Paseo Marítimo de la Malvarrosa 22',
      town: '46011 Valencia',
      at: [39.4781, -0.3236],
      phone: '960000206',
      hours: { week: '12:00-00:00' },
      booking: 'mareval-malvarrosa',
      services: ['takeAway', 'terrace', 'pets', 'access'],
    },
    {
      tipoDia: CLOSURE,
      fechaInicio: day(-30),
      fechaFin: day(60),
      motivoCierre: 'Cierre de temporada',
    },
  ),
  store({
    id: '2007',
    line: 'DM',
    name: 'Mareval Retiro',
    address: 'Calle de Ibiza 31',
    town: '28009 Madrid',
    at: [40.4182, -3.6722],
    phone: '910000207',
    hours: { week: RESTAURANT_HOURS, weekend: '12:00-00:00' },
    booking: 'mareval-retiro',
    services: ['takeAway', 'delivery', 'terrace'],
  }),
];

/**
 * The reservation key of 3001 is also the slug under which the reservations list a room without
 * zones, so renaming one means renaming the other.
 */
const pellini = (): Store[] => [
  store({
    id: '3001',
    line: 'PL',
    name: 'Pellini Plaza',
    address: 'Plaza de Santa Ana 7',
    town: '28012 Madrid',
    at: [40.4147, -3.7009],
    phone: '910000301',
    hours: { week: RESTAURANT_HOURS, weekend: '13:00-00:00' },
    booking: 'pellini-plaza',
    services: ['takeAway', 'delivery', 'terrace', 'coeliacs', 'access'],
  }),
  store({
    id: '3002',
    line: 'PL',
    name: 'Pellini Argüelles',
    address: 'Calle de Alberto Aguilera 62',
    town: '28015 Madrid',
    at: [40.4349, -3.7153],
    phone: '910000302',
    hours: { week: RESTAURANT_HOURS },
    booking: 'pellini-arguelles',
    services: ['takeAway', 'delivery', 'wifi'],
  }),
  store({
    id: '3003',
    line: 'PL',
    name: 'Pellini Getafe',
    address: 'Calle de Madrid 80',
    town: '28902 Getafe',
    at: [40.3071, -3.7312],
    phone: '910000303',
    hours: { week: RESTAURANT_HOURS },
    booking: 'pellini-getafe',
    services: ['takeAway', 'parking', 'children'],
  }),
  store({
    id: '3004',
    line: 'PL',
    name: 'Pellini Arganda',
    address: 'Calle Real 45',
    town: '28500 Arganda del Rey',
    at: [40.3009, -3.4382],
    phone: '910000304',
    hours: { week: RESTAURANT_HOURS },
    booking: 'pellini-arganda',
    services: ['takeAway', 'terrace', 'parking', 'children'],
  }),
  store({
    id: '3005',
    line: 'PL',
    name: 'Pellini Alameda',
    address: 'Alameda de Hércules 58',
    town: '41002 Sevilla',
    at: [37.3996, -5.9937],
    phone: '954000305',
    hours: { week: '13:30-17:00 20:30-00:00' },
    booking: 'pellini-alameda',
    services: ['takeAway', 'delivery', 'terrace', 'pets'],
  }),
];

/**
 * In the last entry the nulls must come after the spread, or the generated values would replace
 * them. Its zero coordinates only satisfy the type and never reach the result.
 */
const quentas = (): Store[] => [
  store({
    id: '4001',
    line: 'QT',
    name: 'Zelt Quenta Sur',
    address: 'Paseo de las Delicias 133',
    town: '28045 Madrid',
    at: [40.3934, -3.6957],
    phone: '910000401',
    hours: { week: ALL_DAY },
    booking: 'zelt-quenta-sur',
    services: ['takeAway', 'delivery', 'terrace', 'wifi', 'children'],
  }),
  store({
    id: '4002',
    line: 'QT',
    name: 'Zelt Quenta Malasaña',
    address: 'Calle del Pez 21',
    town: '28004 Madrid',
    at: [40.4241, -3.7057],
    phone: '910000402',
    hours: { week: '13:00-16:30 19:30-00:00' },
    booking: 'zelt-quenta-malasana',
    services: ['takeAway', 'delivery', 'pets', 'charging'],
  }),
  store({
    id: '4003',
    line: 'QT',
    name: 'Zelt Quenta Barajas',
    address: 'Plaza Mayor de Barajas 3',
    town: '28042 Madrid',
    at: [40.4737, -3.5795],
    phone: '910000403',
    hours: { week: ALL_DAY },
    booking: 'zelt-quenta-barajas',
    services: ['takeAway', 'parking', 'access'],
  }),
  store({
    id: '4004',
    line: 'QT',
    name: 'Zelt Quenta Móstoles',
    address: 'Avenida de la Constitución 50',
    town: '28931 Móstoles',
    at: [40.3223, -3.8649],
    phone: '910000404',
    hours: { week: RESTAURANT_HOURS },
    booking: 'zelt-quenta-mostoles',
    services: ['takeAway', 'parking', 'children'],
  }),
  {
    // Announced, and hardly filled in.
    ...store({
      id: '4005',
      line: 'QT',
      name: 'Zelt Quenta Triana',
      address: 'Calle de San Jacinto',
      town: '41010 Sevilla',
      at: [0, 0],
      hours: { week: ALL_DAY },
      services: [],
    }),
    latitud: null,
    longitud: null,
    telefono: null,
    codReserva: null,
    imagenes: null,
    horarioSf: null,
    serviciosPorUnidad: null,
  },
];

/**
 * Builds all 23 restaurants anew on each call, grouped by brand, with dates worked out at that
 * moment. A result kept past midnight still has the earlier day's closing day.
 */
export const seedStores = (): Store[] => [...kiro(), ...dorrels(), ...pellini(), ...quentas()];
