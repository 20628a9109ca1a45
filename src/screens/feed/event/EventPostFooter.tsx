/*
 * Draws the faces of those who attend next to the RSVP button and its confirmation sheet. Button
 * and sheet meet in one ref that is owned here: the sheet fills it, and the button gets it to
 * reach the sheet. The ref lives as long as the footer, so a caller that reuses its row for
 * another event has to key the footer by post id.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FacePile } from '@/components/avatars/FacePile';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import type { Post } from '@/data/posts/records';
import { EventConfirmationBottomSheet } from '@/screens/posts/event/EventConfirmationBottomSheet';
import { RSVPButton } from '@/screens/posts/event/RSVPButton';
import { useEventPostData } from '@/screens/posts/event/useEventPostData';

/** Who comes to an event, and the member's own answer. */
export function EventPostFooter({ post }: { post: Post }) {
  const { eventAttendees, shouldShowRsvpButton } = useEventPostData({ post });
  const sheet = useRef<SheetHandle>(null);
  const attendees = eventAttendees?.records ?? [];
  const hasAttendees = attendees.length > 0;
  // With neither faces nor button the whole row is left out, margin included.
  if (!hasAttendees && !shouldShowRsvpButton) return null;
  return (
    <View style={[styles.row, !hasAttendees && styles.end]}>
      {hasAttendees && (
        <FacePile
          avatarImageSize="xs"
          size={3}
          showLabel={false}
          shouldShowPlusSign
          contentId={String(post.id)}
          contentType="event"
          firstThreeMembers={attendees}
          totalCount={eventAttendees?.count ?? 0}
        />
      )}
      {shouldShowRsvpButton && (
        <>
          <RSVPButton post={post} bottomSheetRef={sheet} />
          <EventConfirmationBottomSheet post={post} bottomSheetRef={sheet} />
        </>
      )}
    </View>
  );
}

/**
 * With space-between a lone child would stand at the start; the end style keeps a button without
 * faces at the right.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 4,
  },
  end: { justifyContent: 'flex-end' },
});
