import { View } from 'react-native';

import { Badge } from '@/components/avatars/Badge';
import { FacePile } from '@/components/avatars/FacePile';
import { NumberLessBadge } from '@/components/avatars/NumberLessBadge';
import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { PhotoProfileWithAccountBottomSheet } from '@/components/avatars/PhotoProfileWithAccountBottomSheet';

import { Sample } from '../Sample';
import { portrait } from '../samplePictures';

const members = [
  { id: 1, name: 'Ana Maria de Souza', avatar_url: portrait.uri },
  { id: 2, name: 'Jean-Luc' },
  { id: 3, name: 'Olivia Park' },
];
const sizes = ['xs', 'sm', 'md', 'lg', 'xl', '2xl', 100] as const;
const badgeStyles = ['brand', 'red', 'gray', 'black', 'primary', 'blue', 'quaternary'] as const;

export function Section() {
  return (
    <>
      <Sample name="PhotoProfile: sizes" isRow>
        {sizes.map((size) => (
          <PhotoProfile key={size} name="Ana Souza" size={size} />
        ))}
        {sizes.map((size) => (
          <PhotoProfile key={size} name="Ana Souza" size={size} source={portrait} />
        ))}
      </Sample>
      <Sample name="PhotoProfile: online, idle, failed picture, no name, pressable" isRow>
        <PhotoProfile name="Bo Li" size="md" status="online" />
        <PhotoProfile name="Ana" size="md" status="idle" source={portrait} />
        <PhotoProfile name="Failed Picture" size="md" source={{ uri: '/missing.png' }} />
        <PhotoProfile size="md" />
        <PhotoProfileWithAccountBottomSheet author={{ name: 'Kim Novak' }} />
      </Sample>
      <Sample name="PhotoProfile: ring, own colour, large letters" isRow>
        <View style={{ padding: 8, backgroundColor: '#FDEDC2' }}>
          <PhotoProfile name="Ana Souza" size="lg" source={portrait} hasBorder borderWidth={4} />
        </View>
        <PhotoProfile name="Ana Souza" size="lg" fallBackImageColor="#2f6f73" />
        <PhotoProfile name="Ana Souza" size="lg" isFull />
      </Sample>
      <Sample name="Badge, NumberLessBadge" isRow>
        {badgeStyles.map((badgeStyle, index) => (
          <Badge key={badgeStyle} badgeStyle={badgeStyle} quantity={7 ** index} />
        ))}
        <Badge hasToShowZero />
        <Badge isLoading />
        <NumberLessBadge />
      </Sample>
      <Sample name="FacePile">
        <FacePile firstThreeMembers={members} totalCount={10} avatarImageSize="sm" />
        <FacePile firstThreeMembers={members.slice(1)} totalCount={2} avatarImageSize="lg" />
        <FacePile
          firstThreeMembers={members}
          totalCount={10}
          avatarImageSize="sm"
          shouldShowPlusSign
          contentType="post"
          contentId="1"
          onPress={() => {}}
        />
        <FacePile firstThreeMembers={members} orientation="vertical" hasToShowLabel={false} />
        <FacePile
          firstThreeMembers={members.slice(0, 1)}
          orientation="vertical"
          status="online"
          hasToShowLabel={false}
        />
      </Sample>
    </>
  );
}
