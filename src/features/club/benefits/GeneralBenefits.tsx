/*
 * Lists the general benefits of the level whose card is in view, or placeholders while they load.
 * It holds no state: the parent passes the index that the slider moves, so the list changes with
 * the card.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/Components/Organisms/Card';
import { Spacer } from '@/theme';

import { BenefitsPlaceholder } from './BenefitsPlaceholder';
import { type useBenefits } from './useBenefits';

interface GeneralBenefitsProps {
  generalBenefits: ReturnType<typeof useBenefits>['generalBenefits'];
  isLoggedIn: boolean;
  /** The level card in view, counted from 1. */
  activeIndex: number;
  loading: boolean;
}

/** What the level in view gives everywhere. */
export function GeneralBenefits(props: GeneralBenefitsProps) {
  const { generalBenefits: all, isLoggedIn, activeIndex, loading } = props;
  // The order has to match that of the level cards. An activeIndex of 2 reads place 1, the silver
  // list; an index outside 1 to 3 gives undefined, and nothing is listed.
  const shown = [all.generalBronceBenefits, all.generalSilverBenefits, all.generalGoldBenefits][
    activeIndex - 1
  ];
  return (
    <View style={styles.list}>
      {loading ? (
        <BenefitsPlaceholder />
      ) : (
        shown?.map(({ text, iconURL }, place) => (
          <Card.Benefit
            key={`${place} ${text}`}
            state="unlocked"
            variant="velari"
            showLock={isLoggedIn}
            text={text}
            iconURL={iconURL}
          />
        ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacer.spacer24, gap: Spacer.spacer8 },
});
