import { Body, BodyTypes } from '@/components/typography/Body';
import { Display } from '@/components/typography/Display';
import { displayStyles, type DisplayType } from '@/components/typography/displayStyles';
import { Headline } from '@/components/typography/Headline';
import { Label, LabelTypes } from '@/components/typography/Label';
import { Title, type TitleType } from '@/components/typography/Title';

import { Sample } from '../Sample';

const titleTypes: TitleType[] = [
  'large',
  'large-regular',
  'primary',
  'primary-regular',
  'secondary',
  'tertiary',
];
const names = (numbers: object) => Object.keys(numbers).filter((name) => Number.isNaN(+name));

export function Section() {
  return (
    <>
      <Sample name="Title">
        {titleTypes.map((type) => (
          <Title key={type} type={type} textAlign="left">
            {type}
          </Title>
        ))}
      </Sample>
      <Sample name="Headline" isRow>
        <Headline>bold</Headline>
        <Headline type="semibold">semibold</Headline>
      </Sample>
      <Sample name="Display">
        {(Object.keys(displayStyles) as DisplayType[]).map((type) => (
          <Display key={type} type={type} textAlign="left">
            {type}: the quick brown fox jumps over the lazy dog
          </Display>
        ))}
      </Sample>
      <Sample name="Label" isRow>
        {names(LabelTypes).map((name) => (
          <Label key={name} type={LabelTypes[name as keyof typeof LabelTypes]}>
            {name}
          </Label>
        ))}
        <Label link="https://example.com">with a link</Label>
      </Sample>
      <Sample name="Body" isRow>
        {names(BodyTypes).map((name) => (
          <Body key={name} type={BodyTypes[name as keyof typeof BodyTypes]}>
            {name}
          </Body>
        ))}
      </Sample>
    </>
  );
}
