import { getLevel, type LevelName } from '@/core/appContext';
import { number, type ReadBy, record, text } from '@/core/http/answers';

/** A record of the content service's benefits catalogue. */
export const benefitRecord = record(
  {
    /** The benefit's text; of a consumption value, the kind of consumption. */
    Name: text,
    /** "General", "Tier-Level" or "Valor consumos". */
    OMN_AppPosition__c: text,
    OMN_SegmentationLevel__c: text,
    OMN_AppOrder__c: number,
    OMN_Url__c: text,
    /** Points, as "120 pts.". */
    OMN_BenefitValue__c: text,
  },
  'Name',
);
export type BenefitRecord = ReadBy<typeof benefitRecord>;

export interface BenefitItem {
  iconURL?: string;
  text: string;
}

export function mapBenefitsRecords(records: BenefitRecord[]) {
  const items = (position: string, level: LevelName): BenefitItem[] =>
    records
      .filter(
        record =>
          record.Name &&
          record.OMN_AppPosition__c === position &&
          record.OMN_SegmentationLevel__c === level,
      )
      .sort((a, b) => (a.OMN_AppOrder__c ?? 0) - (b.OMN_AppOrder__c ?? 0))
      .map(record => ({ iconURL: record.OMN_Url__c, text: record.Name }));
  return {
    records,
    general: {
      generalBronceBenefits: items('General', 'Bronce'),
      generalSilverBenefits: items('General', 'Plata'),
      generalGoldBenefits: items('General', 'Oro'),
    },
    innerBox: {
      innerBronceBoxBenefits: items('Tier-Level', 'Bronce'),
      innerSilverBoxBenefits: items('Tier-Level', 'Plata'),
      innerGoldBoxBenefits: items('Tier-Level', 'Oro'),
    },
  };
}

export type BenefitsCatalog = ReturnType<typeof mapBenefitsRecords>;

/** What each kind of consumption is worth at a level. */
export const filterBenefit = ({ records }: BenefitsCatalog, level?: string) =>
  records.filter(
    record =>
      record.OMN_AppPosition__c === 'Valor consumos' &&
      record.OMN_SegmentationLevel__c === getLevel(level),
  );

/** The points of "120 pts."; 0 when the text doesn't begin with a number. */
export const readPoints = (value = ''): number => Number.parseInt(value, 10) || 0;
