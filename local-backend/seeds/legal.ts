/** A legal text as the content service sends it: HTML. */
export type LegalText = { title: string; summary: string; body: string };

const section = (heading: string, ...paragraphs: string[]) =>
  `<h3>${heading}</h3>${paragraphs.map(text => `<p>${text}</p>`).join('')}`;
const list = (...items: string[]) => `<ul>${items.map(item => `<li>${item}</li>`).join('')}</ul>`;

export const seedClubTerms = (): LegalText => ({
  title: 'Términos y condiciones de Velari',
  summary:
    '<p>Responsable: Velari Club, S.L. Finalidad: gestionar tu alta en el club, tus puntos y tus promociones. Derechos: acceso, rectificación, supresión y los demás que explica la <b>política de privacidad</b>.</p>',
  body: [
    section(
      '1. El club',
      'Velari es el club de los restaurantes Kiro, Dorrel Sandera, Pellini y Zelt Quenta. Pertenecer a él es gratuito y está abierto a toda persona mayor de 14 años que resida en España.',
    ),
    section(
      '2. El alta',
      'Para darte de alta necesitas una dirección de correo electrónico y un número de móvil. Cada persona puede tener una sola cuenta, que es personal e intransferible.',
    ),
    section(
      '3. Puntos y niveles',
      'Con cada consumo sumas puntos. Según los que reúnas, perteneces a uno de estos niveles:',
    ),
    list(
      '<b>Bronce</b>, desde el primer día.',
      '<b>Plata</b>, a partir de 801 puntos.',
      '<b>Oro</b>, a partir de 2.001 puntos.',
    ),
    section(
      '4. Tratamiento de tus datos',
      'Tratamos tus datos para gestionar tu cuenta y, si lo autorizas, para enviarte promociones. Puedes retirar tu consentimiento en cualquier momento desde la aplicación.',
      'Conservamos tus datos mientras dure tu pertenencia al club y, después, durante los plazos que exige la ley.',
    ),
    section(
      '5. La baja',
      'Puedes darte de baja cuando quieras desde «Mi cuenta». Al hacerlo pierdes los puntos y las promociones que no hayas utilizado.',
    ),
  ].join(''),
});
