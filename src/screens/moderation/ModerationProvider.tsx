import { useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import type { Reported } from '@/data/moderation/cache';
import { CommunityScope } from '@/data/session/CommunityScope';
import { useCommunityId } from '@/data/session/useCommunityId';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

import { Review } from './Review';

type Moderation = { openModerationReview: (reported: Reported) => void };

/** Lists that show comments without a screen's moderation have no review to open. */
const ModerationContext = createContext<Partial<Moderation>>({});

export const useModeration = () => useContext(ModerationContext);

type ModerationProviderProps = {
  children: ReactNode;
  /** Both decisions then lead to the notifications: there is nothing left to see. */
  isComingFromSingleCommentScreen?: boolean;
};

/** Lets moderators decide on reported content of a screen. */
export function ModerationProvider({
  children,
  isComingFromSingleCommentScreen = false,
}: ModerationProviderProps) {
  const insets = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const communityId = useCommunityId();
  const navigation = useNavigation<AppNavigation>();
  const [reported, setReported] = useState<Reported>({});

  const openModerationReview = (opened: Reported) => {
    setReported(opened);
    sheet.current?.present();
  };
  return (
    <ModerationContext value={{ openModerationReview }}>
      {children}
      <BottomSheet
        isModal
        accessibilityLabel={t('moderation.reviewPost')}
        bottomSheetRef={sheet}
        snapPoints={['80%']}
        enableDynamicSizing={false}
        topInset={insets.top}
        onDismiss={() => setReported({})}
      >
        {/* The sheet is drawn outside the screen, whose community may be another one. */}
        <CommunityScope communityId={communityId}>
          <Review
            {...reported}
            navigation={navigation}
            isComingFromSingleCommentScreen={isComingFromSingleCommentScreen}
            closeReview={() => sheet.current?.dismiss()}
          />
        </CommunityScope>
      </BottomSheet>
    </ModerationContext>
  );
}
