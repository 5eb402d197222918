/*
 * Lists options in named groups and opens an option that has more to tell in a sheet of its own.
 * That sheet lists the option's own options through the same Options component, so the two call
 * each other as deep as the data nests. A row decides whether it can be pressed and passes up the
 * option with the list to show; the Options around it holds what is open at that level.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { useFirstImage } from '@/Components/Molecules/useImage';
import { DishSheet } from '@/Components/Organisms/DishSheet';
import { CurrencyFormat } from '@/core/money';
import { Spacer } from '@/theme';

import { AvailabilityNotice } from './AvailabilityNotice';
import { DetailRow } from './DetailRow';
import {
  componentPrice,
  furtherOptions,
  groupsOf,
  hasMoreToTell,
  type Option,
  type OptionGroup,
  optionPrice,
  textOf,
} from './rules';

interface OptionsProps {
  groups: OptionGroup[];
  /** The parts that a dish is made of, rather than what people may choose. */
  areComponents?: boolean;
  /** In a window of their own, under a smaller name. */
  areFurther?: boolean;
  /** The menu held is a restaurant's. */
  isQR?: boolean;
}

/** Groups of options; one that has options of its own opens them in a further window. */
export function Options({ groups, areComponents, areFurther, isQR }: OptionsProps) {
  // Closing resets isOpen and leaves opened as it is, so the sheet stays mounted with its content
  // while visible turns false. Until a first press there is no sheet at all, which also stops the
  // nesting from rendering further than people have gone.
  const [opened, setOpened] = useState<{ option: Option; options: Option[] }>();
  const [isOpen, setIsOpen] = useState(false);
  const open = (option: Option, options: Option[]) => {
    setOpened({ option, options });
    setIsOpen(true);
  };
  // Both rows are declared at module level, so the choice keeps its identity between renders and
  // the rows keep their image state. The sheet below doesn't pass areComponents, so from the
  // second level on the rows are DetailModifier.
  const Row = areComponents ? DetailSubProduct : DetailModifier;

  return (
    <>
      {groups.map(({ name, options }) => (
        <View key={name} style={styles.group}>
          {!!name &&
            (areFurther ? (
              <Text.Body size="l" strong role="heading" aria-level={2}>
                {name}
              </Text.Body>
            ) : (
              <Text.Heading size="s" strong level={2}>
                {name}
              </Text.Heading>
            ))}
          {options.map((option, place) => (
            <Row key={place} value={option} onOpen={open} />
          ))}
        </View>
      ))}
      {opened && (
        <ModalOptionsProduct
          isVisible={isOpen}
          onDismiss={() => setIsOpen(false)}
          isQR={isQR}
          {...opened}
        />
      )}
    </>
  );
}

interface RowProps {
  value: Option;
  /**
   * The list travels with the option because the rows choose it differently: a component passes
   * its Calificadores unfiltered, an option just those that furtherOptions lets through.
   */
  onOpen: (option: Option, options: Option[]) => void;
}

function DetailSubProduct({ value, onOpen }: RowProps) {
  // The picture counts for more than looks: a component with a description but no options can be
  // pressed only while showImage is true.
  const picture = useFirstImage(value.PreviewImagen, value.Imagen);
  return (
    <DetailRow
      short
      title={textOf(value.DesCalificativo)}
      description={textOf(value.Observaciones)}
      price={componentPrice(value)}
      picture={picture}
      onPress={
        hasMoreToTell(value, picture.showImage)
          ? () => onOpen(value, value.Calificadores ?? [])
          : undefined
      }
    />
  );
}

function DetailModifier({ value, onOpen }: RowProps) {
  const picture = useFirstImage(value.PreviewImagen);
  // Options that name no channel are dropped here, so a row whose further options all lack one
  // can't be pressed.
  const further = furtherOptions(value);
  return (
    <DetailRow
      title={textOf(value.DesCalificativo) || textOf(value.DesProducto)}
      description={textOf(value.Observaciones)}
      price={optionPrice(value)}
      picture={picture}
      onPress={further.length ? () => onOpen(value, further) : undefined}
    />
  );
}

interface ModalOptionsProductProps {
  isVisible: boolean;
  onDismiss: () => void;
  option: Option;
  /**
   * Empty for a component opened for its description and picture; groupsOf then gives no groups
   * and the sheet ends after the texts.
   */
  options: Option[];
  isQR?: boolean;
}

function ModalOptionsProduct({
  isVisible,
  onDismiss,
  option,
  options,
  isQR,
}: ModalOptionsProductProps) {
  const description = textOf(option.Observaciones);
  // The limits of the rows don't apply here: a component at "0.50" has no price in its row but
  // reads "0,50 €" in its sheet, and an extra gets no plus sign.
  const price = CurrencyFormat(option.PrecioVigente);
  return (
    <DishSheet
      visible={isVisible}
      onClose={onDismiss}
      image={option.Imagen}
      fallbackImage={option.PreviewImagen}
      heading={textOf(option.DesCalificativo) || textOf(option.DesProducto)}
      footer={!isQR && <AvailabilityNotice />}
    >
      {!!description && (
        <Text.Body size="m" style={styles.text}>
          {description}
        </Text.Body>
      )}
      {!!price && (
        <Text.Body size="m" strong style={styles.text}>
          {price}
        </Text.Body>
      )}
      <Options groups={groupsOf(options)} areFurther isQR={isQR} />
    </DishSheet>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: Spacer.spacer32 },
  text: { marginTop: Spacer.spacer8 },
});
