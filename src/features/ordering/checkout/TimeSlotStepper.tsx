/*
 * A bottom sheet in two steps for choosing a time today: the first page lists the slots, the
 * second repeats the choice for confirmation. The choice stays inside `Steps` until it is
 * confirmed, and then goes to the caller through `onConfirm` before the sheet closes. Slots are
 * worked out once per opening from the restaurant's hours, the flow, the preparation time and the
 * clock.
 */
import { type RefObject, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { ListHours } from '@/Components/Molecules/ListHours';
import { Pager, usePager } from '@/Components/Molecules/Pager';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { clock } from '@/core/clock';
import { Spacer } from '@/theme';

import { useTAD, useTakeaway } from '../store/accessors';
import { timeSlots } from './slots';

interface TimeSlotStepperProps {
  bsRef: RefObject<BottomSheetHandle | null>;
  /** Today, as people read it. */
  date: string;
  /** The time confirmed earlier, "HH:mm". */
  selectedTime?: string;
  /** Why the order can't be had at that time, or as soon as possible. */
  problem?: string;
  /** Minutes that the restaurant needs. */
  prepTime: number;
  /**
   * Called on the second page. `date` is the same display text that came in as a prop, not a date
   * to calculate with.
   */
  onConfirm: (time: string, date: string) => void;
}

/** Lets people want their order later today. */
export function TimeSlotStepper({ bsRef, ...steps }: TimeSlotStepperProps) {
  // Sets the sheet's minimum height to 70% of the window: 560 for a window 800 high.
  const { height } = useWindowDimensions();
  return (
    <BottomSheet ref={bsRef} minHeight={height * 0.7} withScrollView={false}>
      <Steps {...steps} close={() => bsRef.current?.close()} />
    </BottomSheet>
  );
}

/**
 * The steps get a `close` function in place of the ref, so they don't depend on how the sheet is
 * held.
 */
type StepsProps = Omit<TimeSlotStepperProps, 'bsRef'> & { close: () => void };

function Steps({ date, selectedTime, problem, prepTime, onConfirm, close }: StepsProps) {
  const { flowType } = useTAD();
  const { restaurantGU } = useTakeaway();
  // The sheet is made anew for each opening, and offers what is still to come by then.
  const [slots] = useState(() =>
    timeSlots({ horarioSf: restaurantGU?.horarioSf, flowType, prepTime, now: clock.now() }),
  );
  // A time confirmed earlier may have dropped off the list since. With "13:30" confirmed and slots
  // that now start at "14:00", this is true, nothing is preselected and the continue button stays
  // disabled until a new choice.
  const isOver = !!selectedTime && !slots.includes(selectedTime);
  const [time, setTime] = useState(isOver ? undefined : selectedTime);
  // `onHandlePagination` is kept for the buttons; the rest goes to the `Pager`.
  const { onHandlePagination, ...pages } = usePager();
  // The pages are 0 and 1, and the labels and actions of both buttons follow from this.
  const isLast = pages.screenIndex === 1;

  // Steps back from the second page and closes from the first. If no time was confirmed before,
  // the choice is dropped on the way; otherwise the new pick stays selected on the list.
  const goBack = () => {
    if (!selectedTime) setTime(undefined);
    if (isLast) onHandlePagination(0);
    else close();
  };
  const goOn = () => {
    if (!time) return;
    // The first press moves to the second page, and the next one confirms.
    if (!isLast) return onHandlePagination(1);
    // Nothing reaches the caller before this point, so closing the sheet earlier leaves the
    // confirmed time as it was.
    onConfirm(time, date);
    close();
  };

  // The advice to pick another time is added to the problem when there are slots to pick from.
  // With an empty list, a sentence takes the list's place and the continue button can't be
  // pressed, as `time` is undefined.
  return (
    <View style={styles.sheet}>
      <Text.Heading size="s" strong level={1}>
        Programa tu pedido
      </Text.Heading>
      <Pager {...pages}>
        {isLast ? (
          <View style={styles.page}>
            <Text.Body size="l">
              Has seleccionado el siguiente momento para recibir tu pedido:
            </Text.Body>
            <Chosen label="Fecha:" value={date} />
            <Chosen label="Hora:" value={time} />
          </View>
        ) : (
          <View style={styles.page}>
            <View>
              <Text.Body size="l" strong>
                Fecha:
              </Text.Body>
              <Text.Body size="l">{date}</Text.Body>
            </View>
            {!!problem && (
              <Text.Body size="m">
                {slots.length ? `${problem} Elige otra hora.` : problem}
              </Text.Body>
            )}
            <Text.Body size="l" strong>
              Elige la hora
            </Text.Body>
            {slots.length ? (
              <ListHours
                notFromReserve
                value={time ?? ''}
                data={slots}
                onChange={setTime}
                headerComponent={() => null}
              />
            ) : (
              <Text.Body size="m">Hoy ya no quedan horas para programar un pedido.</Text.Body>
            )}
          </View>
        )}
      </Pager>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <Button mode="outlined" label="Volver" iconLeft="chevron-left" onPress={goBack} />
        </View>
        <View style={styles.button}>
          <Button label={isLast ? 'Confirmar' : 'Continuar'} disabled={!time} onPress={goOn} />
        </View>
      </View>
    </View>
  );
}

const Chosen = ({ label, value }: { label: string; value?: string }) => (
  <View>
    <Text.Body size="l" strong>
      {label}
    </Text.Body>
    <Text.Heading size="s">{value}</Text.Heading>
  </View>
);

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: Spacer.spacer16, paddingHorizontal: Spacer.spacer24 },
  page: { flex: 1, gap: Spacer.spacer16 },
  buttons: { flexDirection: 'row', gap: Spacer.spacer16 },
  button: { flex: 1 },
});
