/**
 * Supplies the help section's categories, its questions with their answers, and the steps that
 * explain the club. Categories and questions are kept in separate lists and joined by the
 * category's name, not by its id, so the two spellings must stay identical. Questions are written
 * grouped under that name and flattened into single rows when asked for. Texts are in Spanish, and
 * descriptions and answers are HTML. Each seed function builds new objects on each call, so a
 * caller may change its result without touching the next one.
 */
type Picture = { field_media_image: { uri: string } };

/** A group of questions; the club's own have the id 4. */
export type QuestionCategory = {
  /**
   * Also names the picture's file, so a new id needs a picture of the same number.
   */
  category_id: number;
  /**
   * Plain text, and the key by which questions refer to their group.
   */
  name: string;
  description: string;
  field_image: Picture;
};

/**
 * Takes the description as bare text and wraps it in a paragraph; markup characters in it aren't
 * escaped. Id 3 gives the picture /questions/3.svg.
 */
const category = (category_id: number, name: string, description: string): QuestionCategory => ({
  category_id,
  name,
  description: `<p>${description}</p>`,
  field_image: { field_media_image: { uri: `/questions/${category_id}.svg` } },
});

export const seedQuestionCategories = (): QuestionCategory[] => [
  category(1, 'Restaurantes y reservas', 'Horarios, mesas y cambios en tu reserva.'),
  category(2, 'Pedidos', 'A domicilio y para recoger, de la cesta a la entrega.'),
  category(3, 'Pagos', 'Tarjetas, pago en mesa y tickets.'),
  category(4, 'Club Velari', 'Puntos, niveles, promociones y tu cuenta.'),
  category(5, 'Legales', 'Tus datos, tus derechos y nuestras condiciones.'),
];

/**
 * The category holds the group's name, for instance "Pagos", and not the number 3.
 */
export type Question = { question: string; answer: string; category: string; langcode: 'es' };

/**
 * Keys must repeat the category names letter for letter. They are typed as plain strings, so the
 * compiler won't notice a misspelt one, and its questions would match no category. Answers carry
 * their complete markup, lists and links included, since nothing is wrapped around them later.
 */
const QUESTIONS: Record<string, [question: string, answer: string][]> = {
  'Restaurantes y reservas': [
    [
      '¿Hasta cuándo puedo cancelar una reserva?',
      '<p>Desde la aplicación, hasta <b>dos horas antes</b>. Después, llama al restaurante.</p>',
    ],
    [
      '¿Cuánto tiempo guardáis la mesa?',
      '<p>Quince minutos. Si vas a llegar más tarde, avisa al restaurante por teléfono.</p>',
    ],
    [
      '¿Puedo reservar para un grupo grande?',
      '<p>Para más de doce personas, llama al restaurante: te propondrá un menú y una zona.</p>',
    ],
  ],
  Pedidos: [
    [
      '¿Cómo sé si repartís en mi dirección?',
      '<p>Elige «A domicilio» y escribe tu dirección: verás el restaurante que te corresponde.</p>',
    ],
    [
      '¿Puedo cambiar un pedido ya hecho?',
      '<p>Llama al restaurante cuanto antes. Si no ha empezado a prepararlo, podrá cambiarlo.</p>',
    ],
  ],
  Pagos: [
    [
      '¿Cómo pago la mesa con el móvil?',
      '<ol><li>Escanea el código QR de la mesa.</li><li>Revisa la cuenta y aplica tu promoción.</li><li>Elige la tarjeta y confirma.</li></ol>',
    ],
    [
      '¿Dónde encuentro mis tickets?',
      '<p>En el historial del club, junto a cada consumo, con «Descargar ticket».</p>',
    ],
  ],
  'Club Velari': [
    [
      '¿Cuánto cuesta ser socio?',
      '<p>Nada. El alta es gratuita y puedes darte de baja cuando quieras.</p>',
    ],
    [
      '¿Cómo consigo puntos?',
      '<p>Enseña el código QR de tu tarjeta antes de pagar, o haz tu pedido con la sesión iniciada. Los puntos aparecen en tu historial en un máximo de <b>48 horas</b>.</p>',
    ],
    [
      '¿Cuándo caducan mis puntos?',
      '<p>A los doce meses de conseguirlos. Te avisamos treinta días antes.</p>',
    ],
    [
      '¿Cómo subo de nivel?',
      '<ul><li><b>Plata</b>, a partir de 801 puntos.</li><li><b>Oro</b>, a partir de 2.001 puntos.</li></ul><p>El cambio es inmediato.</p>',
    ],
    [
      'Olvidé identificarme, ¿pierdo los puntos?',
      '<p>No. Tienes siete días para enviarnos una foto del ticket a hola@velari.test.</p>',
    ],
  ],
  Legales: [
    [
      '¿Quién trata mis datos?',
      '<p>Velari Club, S.L. Solo los compartimos con los restaurantes del club y con quienes nos prestan servicios. No los vendemos.</p>',
    ],
    [
      '¿Cómo descargo o borro mis datos?',
      '<p>Puedes eliminar tu cuenta en «Mi cuenta», «Seguridad y privacidad». Para pedir una copia, escribe a <a href="mailto:privacidad@velari.test">privacidad@velari.test</a>.</p>',
    ],
    [
      '¿Dónde están las hojas de reclamaciones?',
      '<p>En todos nuestros restaurantes, a tu disposición. También puedes escribirnos desde «Contáctanos».</p>',
    ],
  ],
};

/**
 * Copies the group's name onto each of its rows and keeps the written order, group after group.
 * The five groups hold 3, 2, 2, 5 and 3 questions, which makes 15 rows.
 */
export const seedQuestions = (): Question[] =>
  Object.entries(QUESTIONS).flatMap(([name, rows]) =>
    rows.map(([question, answer]) => ({ question, answer, category: name, langcode: 'es' })),
  );

/** One point of how the club works. */
export type ClubStep = { title: string; description: string; picture: string };

/**
 * Descriptions bring their own paragraph tags, unlike those of the categories. The thresholds of
 * 801 and 2.001 points are also told in the answer about levels, so change both places together.
 */
export const seedClubSteps = (): ClubStep[] => [
  {
    title: 'Tarjeta Velari',
    description:
      '<p>Tu tarjeta está siempre en la aplicación. Enseña su código QR en el restaurante para identificarte.</p>',
    picture: '/club/card.svg',
  },
  {
    title: 'Suma puntos',
    description:
      '<p>Cada comida, cena, desayuno o pedido suma puntos en cualquiera de nuestras marcas.</p>',
    picture: '/club/points.svg',
  },
  {
    title: 'Sube de nivel',
    description:
      '<p>Empiezas en Bronce. Con 801 puntos pasas a Plata y con 2.001, a Oro, con más ventajas.</p>',
    picture: '/club/levels.svg',
  },
  {
    title: 'Disfruta de promociones',
    description:
      '<p>Recibe promociones para ti y úsalas en la mesa, a domicilio o al recoger tu pedido.</p>',
    picture: '/club/promotions.svg',
  },
];
