import { Input } from '@/components/inputs/Input';
import { CheckIcon } from '@/components/icons/CheckIcon';

import { Sample } from '../Sample';

export function Section() {
  return (
    <Sample name="Input">
      <Input label="E-mail" placeholder="you@example.com" keyboardType="email-address" />
      <Input placeholder="Without a label" />
      <Input defaultValue="With icons" icon={<CheckIcon />} iconRight={<CheckIcon />} />
      <Input
        label="Several lines"
        defaultValue={'First line\nSecond line'}
        multiline
        style={{ height: 96 }}
      />
    </Sample>
  );
}
