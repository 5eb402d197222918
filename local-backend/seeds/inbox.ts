/** A message to a member, as the loyalty back end tells it. */
export type InboxMessage = {
  /**
   * Member number times 100 plus the position in the list: 1001 starts at 100100. Beyond 100
   * messages, the numbers would run into those of member 1002.
   */
  notificationId: number;
  idSocio: string;
  /**
   * Null when a message has only its text, so a reader cannot count on a heading.
   */
  title: string | null;
  subtitle: string | null;
  message: string;
  media: null;
  /**
   * Takes several forms: the app's own scheme, a web address or a mailto link. Null means there is
   * nothing to open.
   */
  link: string | null;
  /**
   * Text, not a boolean: 'false' counts as true in a condition, so compare it with the word.
   */
  isRead: 'true' | 'false';
  createdAt: string;
};

/**
 * What a message has to state by hand; `seedInbox` fills in the rest.
 */
type Text = Partial<Pick<InboxMessage, 'title' | 'subtitle' | 'link' | 'isRead'>> & {
  message: string;
  /**
   * An age instead of a date, so messages stay recent. Fractions work: 0.4 is 24 minutes.
   */
  hoursAgo: number;
};

/**
 * Marked as read from the start, so it does not add to the unread messages.
 */
const welcome = (name: string, hoursAgo: number): Text => ({
  title: `Te damos la bienvenida, ${name}`,
  message: 'Enseña tu tarjeta Velari en cada visita y suma puntos desde la primera comida.',
  subtitle: 'Cómo funciona el club',
  link: 'velari://VELARI/EL_CLUB',
  isRead: 'true',
  hoursAgo,
});

/** By member number. */
const MESSAGES: Record<number, Text[]> = {
  1001: [
    {
      title: 'Tienes una promoción nueva',
      message: 'Este fin de semana, el entrante para compartir lo ponemos nosotros.',
      subtitle: 'Ver mis promociones',
      link: 'velari://VELARI/PROMOTIONS',
      isRead: 'false',
      hoursAgo: 0.4,
    },
    {
      title: '150 puntos están a punto de caducar',
      message: 'Ven antes de fin de mes y úsalos en tu próxima comida.',
      isRead: 'false',
      hoursAgo: 5,
    },
    {
      message: 'Kiro Centro abre la terraza. Reserva tu mesa para cenar fuera.',
      subtitle: 'Buscar restaurante',
      link: 'https://velari.test/VELARI/RESTAURANTS/kiro/list',
      isRead: 'false',
      hoursAgo: 30,
    },
    {
      title: '¿Qué tal la comida?',
      message: 'Cuéntanos cómo te atendimos en Dorrel Norte. Son dos minutos.',
      subtitle: 'Escribirnos',
      link: 'mailto:ayuda@velari.test',
      isRead: 'true',
      hoursAgo: 7 * 24,
    },
    {
      title: '¡Ya eres Plata!',
      message: 'Tienes café de cortesía en tus visitas y promociones nuevas cada mes.',
      isRead: 'true',
      hoursAgo: 20 * 24,
    },
    welcome('Ana María', 3 * 365 * 24),
  ],
  1003: [welcome('Carla', 200 * 24)],
  1005: [
    {
      title: 'Noche Oro este jueves',
      message: 'Prueba la nueva carta antes que nadie. Quedan pocas mesas.',
      subtitle: 'Reservar',
      link: 'velari://VELARI/RESTAURANTS',
      isRead: 'false',
      hoursAgo: 2,
    },
    {
      title: '300 puntos caducan en doce días',
      message: 'Te llegan para una comida completa.',
      isRead: 'true',
      hoursAgo: 48,
    },
  ],
};

/**
 * Flattens the lists into one array. `hoursAgo` is taken out first so that it does not end up in
 * the message; it survives only as `createdAt`, counted back from the moment of the call. The text
 * is spread last to replace the nulls and the unread default. Inserting a message in a list shifts
 * the ids of those after it.
 */
export const seedInbox = (): InboxMessage[] =>
  Object.entries(MESSAGES).flatMap(([member, texts]) =>
    texts.map(({ hoursAgo, ...text }, i) => ({
      notificationId: Number(member) * 100 + i,
      idSocio: member,
      title: null,
      subtitle: null,
      media: null,
      link: null,
      isRead: 'false',
      createdAt: new Date(Date.now() - hoursAgo * 60 * 60_000).toISOString(),
      ...text,
    })),
  );
