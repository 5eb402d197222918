import { usePreventRemove } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { useNavigation } from '@/core/navigation';
import { Spacer } from '@/theme';

import { TicketScreen, usePaySteps } from '../table/TicketScreen';

interface PayResultProps {
  title: string;
  children: ReactNode;
  /** What must be done before people go back to the start. */
  onLeave?: () => Promise<void>;
}

const ignore = () => undefined;

/** The last step of a bill: its only way on is the start. */
export function PayResult({ title, children, onLeave }: PayResultProps) {
  const navigation = useNavigation();
  // The promotions are forgotten with the ticket, and would take a step with them.
  const current = usePaySteps();
  const [steps] = useState(current);
  const [isLeft, setIsLeft] = useState(false);
  usePreventRemove(!isLeft, ignore);
  useEffect(() => {
    if (isLeft) navigation.popToTop();
  }, [isLeft, navigation]);

  const leave = async () => {
    await onLeave?.();
    setIsLeft(true);
  };
  return (
    <TicketScreen
      title=" "
      footer={{
        stepper: { length: steps, step: steps },
        primaryButton: { label: 'Volver al inicio', onPress: () => void leave() },
      }}
    >
      <View style={styles.content}>
        <Text.Heading size="m" strong level={1}>
          {title}
        </Text.Heading>
        {children}
      </View>
    </TicketScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacer.spacer24 } });
