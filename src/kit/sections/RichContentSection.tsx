import { useTheme } from 'styled-components/native';

import {
  renderLegacyTrixContent,
  renderMarkupForCommentBody,
} from '@/components/renderers/renderLegacyBody';
import { renderHtml } from '@/components/renderers/renderHtml';
import {
  renderDefaultMessageBody,
  renderTipTapBody,
  renderTipTapBodyForMessages,
} from '@/components/renderers/renderTipTapBody';
import { ScreenNameContext } from '@/components/renderers/screenName';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useOpenUrl } from '@/utils/links/useOpenUrl';

import { Sample } from '../Sample';
import { hostileBody, legacyBody, mediaBody, textBody } from '../sampleBodies';

export function Section() {
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();
  const links = { showActionSheet, openUrl };
  return (
    <ScreenNameContext value="PostDetailsScreen">
      <Sample name="A post">{renderTipTapBody(textBody, theme, showActionSheet, openUrl)}</Sample>
      <Sample name="Pictures, files, calls to action">
        {renderTipTapBody(mediaBody, theme, showActionSheet, openUrl)}
      </Sample>
      <Sample name="The same text as a message">
        {renderTipTapBodyForMessages(textBody, theme, showActionSheet, openUrl)}
      </Sample>
      <Sample name="A plain message">
        {renderDefaultMessageBody('See kovalo.org <3', theme, showActionSheet, openUrl)}
      </Sample>
      <Sample name="A legacy post and a legacy comment">
        {renderLegacyTrixContent({ trixContent: legacyBody, theme, ...links })}
        {renderMarkupForCommentBody({ post: { body: legacyBody }, theme, ...links })}
      </Sample>
      <Sample name="A hostile body">
        {renderLegacyTrixContent({ trixContent: hostileBody, theme, ...links })}
      </Sample>
      <Sample name="A search result">
        {renderHtml({ html: 'Glazing <strong>bow</strong>ls & <iframe> cups', theme })}
      </Sample>
    </ScreenNameContext>
  );
}
