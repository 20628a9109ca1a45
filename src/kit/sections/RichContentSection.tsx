/*
 * Renders sample bodies through the viewers of rich text, from posts and messages to legacy markup
 * and a search result. Loading the module starts the video and fills the query cache with polls;
 * rendering then waits for the video and builds from it the bodies and attachments that contain
 * it.
 */
import { use } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { useTheme } from '@/components/theme/useTheme';
import { TipTapAttachmentsBar } from '@/richText/view/attachments/TipTapAttachmentsBar';
import { LegacyCommentBody, LegacyPostBody } from '@/richText/view/LegacyBody';
import { MessageBody } from '@/richText/view/MessageBody';
import { renderHtml } from '@/richText/view/renderHtml';
import { ScreenNameContext } from '@/richText/view/screenName';
import { TipTapBody } from '@/richText/view/TipTapBody';

import { Sample } from '../Sample';
import {
  createAttachments,
  createMediaBody,
  hostileBody,
  hostileMarkup,
  legacyBody,
  polls,
  textBody,
} from '../sampleBodies';
import { loadVideo } from '../sampleMedia';

/**
 * Kept outside the component so that retries after suspending read the same promise.
 */
const loadingVideo = loadVideo();

// No platform answers here, so the polls of the bodies are in the cache before they are asked for.
queryClient.setQueryDefaults(['get-poll'], { staleTime: Infinity, gcTime: Infinity });
// The defaults above must come first, since a query takes its lifetime from them when it is
// created here. Infinite times keep an unused poll from being dropped and a mounted one from being
// fetched again as stale. The key has to equal the one the poll query uses, name first and then
// the id, or the entry is not found.
for (const [sgid, poll] of Object.entries(polls))
  queryClient.setQueryData(['get-poll', sgid], poll);

export function Section() {
  const theme = useTheme();
  const video = use(loadingVideo);
  // Needs the loaded video, hence the order. The second bar below gets slice(2, 4), the third and
  // fourth attachment.
  const attachments = createAttachments(video);
  return (
    <ScreenNameContext value="PostDetailsScreen">
      <Sample name="A post">
        <TipTapBody body={textBody} />
      </Sample>
      <Sample name="Pictures, players, files, links, polls, calls to action">
        <TipTapBody body={createMediaBody(video)} />
      </Sample>
      <Sample name="The same text as a message">
        <MessageBody body={textBody} />
      </Sample>
      <Sample name="A plain message">
        <MessageBody body={undefined} text="See kovalo.org <3" />
      </Sample>
      <Sample name="Attachments of a message: many, and two">
        <TipTapAttachmentsBar attachments={attachments} />
        <TipTapAttachmentsBar attachments={attachments.slice(2, 4)} />
      </Sample>
      <Sample name="A legacy post and a legacy comment">
        <LegacyPostBody body={legacyBody} />
        <LegacyCommentBody body={legacyBody} />
      </Sample>
      <Sample name="Hostile bodies">
        <TipTapBody body={hostileBody} />
        <LegacyPostBody body={hostileMarkup} />
      </Sample>
      <Sample name="A search result">
        {renderHtml({ html: 'Glazing <strong>bow</strong>ls & <iframe> cups', theme })}
      </Sample>
    </ScreenNameContext>
  );
}
