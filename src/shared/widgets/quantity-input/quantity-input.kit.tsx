/*
 * Shows two quantity inputs, a plain one and one with step buttons, over the same value.
 */
import { useState } from 'react';
import { QuantityInput } from './quantity-input.tsx';

export function Quantities() {
  // The value is a string and shared, so a change in one field shows in the other. Their limits
  // differ: 50 entered in the first is above the second's 47, which is also no multiple of its
  // step of 10.
  const [value, setValue] = useState('1');
  return (
    <div style={{ display: 'grid', gap: 32, width: 900 }}>
      <QuantityInput value={value} onChanged={setValue} max={50} />
      <QuantityInput
        value={value}
        onChanged={setValue}
        max={47}
        step={10}
        showStepButtons
        fieldHeight={112}
        maxButtonWidth={283}
        maxButtonStyle="blue"
      />
    </div>
  );
}
