import { type UserLevel } from '@/core/appContext';
import { DATE_FORMAT, inMadrid, readMadrid } from '@/core/dates';

/** The points at which bronze, silver and gold begin, as far as the member's table tells. */
export function levelStarts(table: readonly { tierLevel: string; rangoInferior?: number }[]) {
  const start = (name: string) =>
    table.find(({ tierLevel }) => tierLevel?.includes(name))?.rangoInferior;
  return { bronze: start('Bronce'), silver: start('Plata'), gold: start('Oro') };
}

export interface PointsInfo {
  info?: string;
  description?: string;
}

interface Standing {
  level: UserLevel;
  points: number;
  /** The lowest points of the three levels, ascending; of use only when all three are known. */
  levelRanks: readonly number[];
  /** What one meal earns; 0 when not known. */
  mealPoints: number;
}

/** Undefined when nothing is missing, or no telling how much. */
function missingPoints({ level, points, levelRanks }: Standing) {
  if (levelRanks.length !== 3) return undefined;
  const [, silver = 0, gold = 0] = levelRanks;
  const next = level === 'silver' ? gold : silver;
  return next > points ? next - points : undefined;
}

export function pointsInfo(standing: Standing): PointsInfo {
  if (standing.level === 'gold') {
    return { description: '¡Sigue sumando puntos y mantente en este nivel!' };
  }
  const missing = missingPoints(standing);
  if (!missing) return {};
  const next = standing.level === 'silver' ? 'ORO' : 'PLATA';
  const [n, s] = missing === 1 ? ['', ''] : ['n', 's'];
  return {
    info: `Te falta${n} ${missing} punto${s} para ser ${next}`,
    description: mealsText(missing, standing.mealPoints),
  };
}

function mealsText(missing: number, mealPoints: number) {
  if (!(mealPoints > 0)) return undefined;
  if (missing <= 80) return '¡Consíguelo en tu próxima visita o pedido!';
  const meals = Math.ceil(missing / mealPoints);
  const s = meals > 1 ? 's' : '';
  return `¡Estas a ${meals} comida${s} o cena${s} de lograrlo!`;
}

export interface ExpiringPoints {
  puntos?: number;
  /** "DD/MM/YYYY" */
  fechaExpiracion?: string;
}

interface Expiry {
  saldoProximoaVencer: number;
  /** "YYYY-MM-DD" */
  fechaResetPuntos: string;
}

/** The points that are lost within the next thirty days. */
export function expiringPoints(
  { saldoProximoaVencer, fechaResetPuntos }: Expiry,
  now: Date,
): ExpiringPoints {
  const day = readMadrid(fechaResetPuntos.slice(0, 10), DATE_FORMAT['YYYY-MM-DD']);
  const days = day.diff(inMadrid(now).startOf('day'), 'day');
  if (!(days > 0 && days <= 30 && saldoProximoaVencer > 0)) return {};
  return {
    puntos: saldoProximoaVencer,
    fechaExpiracion: day.format(DATE_FORMAT['DD/MM/YYYY']),
  };
}

export const expiringText = ({ puntos, fechaExpiracion }: ExpiringPoints) =>
  puntos ? `${puntos} puntos expiran el ${fechaExpiracion}` : '';

/** The compact header's avatar follows the points alone, whatever the member's level. */
export const avatarOf = (points: number): UserLevel | undefined =>
  points >= 2000 ? 'gold' : points >= 800 ? 'silver' : points >= 0 ? 'bronze' : undefined;
