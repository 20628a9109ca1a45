import { use } from 'react';

import { queryClient } from '@/api/query/queryClient';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { TipTapAttachmentsBar } from '@/richText/view/attachments/TipTapAttachmentsBar';
import { renderHtml } from '@/richText/view/renderHtml';
import {
  renderLegacyTrixContent,
  renderMarkupForCommentBody,
} from '@/richText/view/renderLegacyBody';
import {
  renderDefaultMessageBody,
  renderTipTapBody,
  renderTipTapBodyForMessages,
} from '@/richText/view/renderTipTapBody';
import { ScreenNameContext } from '@/richText/view/screenName';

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

const loadingVideo = loadVideo();

// No platform answers here, so the polls of the bodies are in the cache before they are asked for.
queryClient.setQueryDefaults(['get-poll'], { staleTime: Infinity, gcTime: Infinity });
for (const [sgid, poll] of Object.entries(polls))
  queryClient.setQueryData(['get-poll', sgid], poll);

export function Section() {
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();
  const links = { showActionSheet, openUrl };
  const video = use(loadingVideo);
  const attachments = createAttachments(video);
  return (
    <ScreenNameContext value="PostDetailsScreen">
      <Sample name="A post">{renderTipTapBody(textBody, theme, showActionSheet, openUrl)}</Sample>
      <Sample name="Pictures, players, files, links, polls, calls to action">
        {renderTipTapBody(createMediaBody(video), theme, showActionSheet, openUrl)}
      </Sample>
      <Sample name="The same text as a message">
        {renderTipTapBodyForMessages(textBody, theme, showActionSheet, openUrl)}
      </Sample>
      <Sample name="A plain message">
        {renderDefaultMessageBody('See kovalo.org <3', theme, showActionSheet, openUrl)}
      </Sample>
      <Sample name="Attachments of a message: many, and two">
        <TipTapAttachmentsBar attachments={attachments} />
        <TipTapAttachmentsBar attachments={attachments.slice(2, 4)} />
      </Sample>
      <Sample name="A legacy post and a legacy comment">
        {renderLegacyTrixContent({ trixContent: legacyBody, theme, ...links })}
        {renderMarkupForCommentBody({ post: { body: legacyBody }, theme, ...links })}
      </Sample>
      <Sample name="Hostile bodies">
        {renderTipTapBody(hostileBody, theme, showActionSheet, openUrl)}
        {renderLegacyTrixContent({ trixContent: hostileMarkup, theme, ...links })}
      </Sample>
      <Sample name="A search result">
        {renderHtml({ html: 'Glazing <strong>bow</strong>ls & <iframe> cups', theme })}
      </Sample>
    </ScreenNameContext>
  );
}
