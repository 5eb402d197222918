import { getLevel, type LevelName } from '@/core/appContext';

/** A record of the content service's benefits catalogue. */
export interface BenefitRecord {
  /** The benefit's text; of a consumption value, the kind of consumption. */
  Name: string;
  OMN_AppPosition__c: 'General' | 'Tier-Level' | 'Valor consumos';
  OMN_SegmentationLevel__c: LevelName;
  OMN_AppOrder__c?: number;
  OMN_Url__c?: string;
  /** Points, as "120 pts.". */
  OMN_BenefitValue__c?: string;
}

export interface BenefitItem {
  iconURL?: string;
  text: string;
}

export function mapBenefitsRecords(records: BenefitRecord[]) {
  const items = (position: BenefitRecord['OMN_AppPosition__c'], level: LevelName): BenefitItem[] =>
    records
      .filter(
        record =>
          record.Name &&
          record.OMN_AppPosition__c === position &&
          record.OMN_SegmentationLevel__c === level,
      )
      .sort((a, b) => Number(a.OMN_AppOrder__c ?? 0) - Number(b.OMN_AppOrder__c ?? 0))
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
