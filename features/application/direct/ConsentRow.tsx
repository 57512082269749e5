import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { useShake } from '../../../ui/useShake';

interface ConsentRowProps {
  isChecked: boolean;
  onChecked: (isChecked: boolean) => void;
  /** Number of attempts to continue without this consent. The row shakes each time the number changes. */
  reminders: number;
  children: ReactNode;
}

export const ConsentRow = ({ reminders, children, ...box }: ConsentRowProps) => (
  <Animated.View style={useShake(reminders)}>
    <CheckBoxContainer {...box} text={children} textProps={{ style: { lineHeight: 19 } }} />
  </Animated.View>
);
