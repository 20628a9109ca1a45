/*
 * Shows the text fields of the app in two groups, one with state and one without. They are
 * separate components, so typing in the search field does not render the plain inputs again.
 */
import { useState } from 'react';

import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Input } from '@/components/inputs/Input';
import { SearchField } from '@/components/inputs/SearchField';

import { Sample } from '../Sample';

export const Section = () => (
  <>
    <Inputs />
    <Search />
  </>
);

function Search() {
  // The field is controlled: its text comes from here and goes back through the setter, so it
  // starts filled.
  const [text, setText] = useState('Kettle');
  return (
    <Sample name="SearchField">
      <SearchField
        accessibilityLabel="Search"
        placeholder="Search"
        text={text}
        onChange={setText}
      />
    </Sample>
  );
}

function Inputs() {
  // These inputs get at most a default value and keep what is typed themselves. In the fill color
  // the last two digits are the opacity: 33 is 51 of 255, or 20 percent.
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
