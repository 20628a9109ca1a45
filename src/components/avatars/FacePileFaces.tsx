import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from './PhotoProfile';
import { getPhotoSize, type PhotoProfileSize } from './photoSize';

export type FacePileMember = {
  id: number | string;
  name?: string | null;
  avatar_url?: string | null;
};

const pictureOf = (member: FacePileMember) => ({ uri: member.avatar_url ?? '' });

/** Sets the faces apart, and lies outside their size. */
const RING = 2;

type FacesInRowProps = { members: FacePileMember[]; avatarSize?: PhotoProfileSize };

/** Each face lies a little over the one before it. */
export function FacesInRow({ members, avatarSize }: FacesInRowProps) {
  const side = getPhotoSize(avatarSize) + 2 * RING;
  return members.map((member, index) => (
    <PhotoProfile
      // A list's next row draws its faces with the same components.
      key={index}
      name={member.name}
      source={pictureOf(member)}
      size={avatarSize}
      hasBorder
      borderWidth={RING}
      style={{ width: side, height: side, marginLeft: index > 0 ? -8 : 0 }}
    />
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
  inFront: { marginTop: -22, marginLeft: 6 },
});
