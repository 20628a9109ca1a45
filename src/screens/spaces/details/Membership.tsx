import { useState } from 'react';

import { JoinIcon } from '@/components/icons/JoinIcon';
import { LeaveIcon } from '@/components/icons/LeaveIcon';
import { ListItem } from '@/components/lists/ListItem';
import { ConfirmModal } from '@/components/sheets/ConfirmModal';
import { useTheme } from '@/components/theme/useTheme';
import type { Space } from '@/data/spaces/records';
import { t } from '@/i18n/translate';

import { useSpaceActions } from './useSpaceActions';

/** The way out of the space, or the way in. */
export function Membership({ space }: { space: Space }) {
  const { messaging } = useTheme();
  const { handleJoinSpace, handleLeaveSpace, isJoining, isLeaving } = useSpaceActions({ space });
  const [isConfirming, setIsConfirming] = useState(false);
  const closeQuestion = () => setIsConfirming(false);

  // A join shows in the record before the server has agreed.
  if (!space.is_member || isJoining) {
    return space.policies?.can_view_space ? (
      <ListItem
        text={t('spaces.joinSpace')}
        leftComponent={<JoinIcon />}
        hasSeparator={false}
        accessibilityLabel="join space"
        isPressable={!isJoining}
        onPress={() => void handleJoinSpace()}
      />
    ) : null;
  }
  return (
    <>
      <ListItem
        text={t('spaces.leaveSpace')}
        textColor={messaging.red}
        leftComponent={<LeaveIcon color={messaging.red} />}
        hasSeparator={false}
        accessibilityLabel="leave space"
        onPress={() => setIsConfirming(true)}
      />
      <ConfirmModal
        isOpen={isConfirming}
        title={t('leaveSpace.title')}
        content={t('leaveSpace.content')}
        isLoading={isLeaving}
        onPressCancel={closeQuestion}
        onPressConfirm={() => void handleLeaveSpace(closeQuestion)}
      />
    </>
  );
}
