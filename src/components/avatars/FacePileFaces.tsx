import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';

import { PhotoProfile } from './PhotoProfile';
import { getPhotoSize, type PhotoProfileSize } from './photoSize';

export type FacePileMember = {
  id: number | string;
  name?: string | null;
  avatar_url?: string | null;
};

const pictureOf = (member: FacePileMember) => ({ uri: member.avatar_url ?? '' });

type FacesInRowProps = { members: FacePileMember[]; avatarSize?: PhotoProfileSize };

/** Each face lies a little over the one before it. */
export function FacesInRow({ members, avatarSize }: FacesInRowProps) {
  const { background } = useTheme();
  return members.map((member, index) => (
    <View
      key={member.id}
      style={[
        styles.frame,
        {
          borderColor: background.primary,
          borderRadius: getPhotoSize(avatarSize),
          marginLeft: index > 0 ? -8 : 0,
          zIndex: members.length + index,
        },
      ]}
    >
      <PhotoProfile name={member.name} source={pictureOf(member)} size={avatarSize} />
    </View>
  ));
}

type StackedFacesProps = { members: FacePileMember[]; status?: string | null };

/** The first member in front of the second; a member alone is shown larger, with the status. */
export function StackedFaces({ members: [first, second], status }: StackedFacesProps) {
  if (!first) return null;
  if (!second) {
    return <PhotoProfile name={first.name} source={pictureOf(first)} size="md" status={status} />;
  }
  return (
    <View>
      <PhotoProfile name={second.name} source={pictureOf(second)} />
      <View style={styles.inFront}>
        <PhotoProfile name={first.name} source={pictureOf(first)} hasBorder borderWidth={1} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 2, overflow: 'hidden' },
  inFront: { marginTop: -22, marginLeft: 6 },
});
