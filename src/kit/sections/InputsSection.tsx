import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Input } from '@/components/inputs/Input';

import { Sample } from '../Sample';

export function Section() {
  return (
    <Sample name="Input">
      <Input label="E-mail" placeholder="you@example.com" keyboardType="email-address" />
      <Input placeholder="Without a label" />
      <Input
        accessibilityLabel="Search"
        defaultValue="With icons"
        icon={<SearchIcon size={20} />}
        iconRight={<CloseSmIcon />}
      />
      <Input placeholder="Own fill" backgroundColor="#FDEDC233" />
      <Input defaultValue="Read only" editable={false} />
      <Input
        label="Several lines"
        defaultValue={'First line\nSecond line'}
        multiline
        style={{ height: 96 }}
      />
    </Sample>
  );
}
