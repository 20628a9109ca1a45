import { convertHtmlToTipTapContent } from '@/data/richText/convertHtmlToTipTapContent';

type CommentText = {
  /** The composer's markup. */
  plainTextBody: string;
  /** Of the uploaded attachments. */
  sgids: string[];
};

export const getRequestBody = ({ plainTextBody, sgids }: CommentText) =>
  JSON.stringify({
    comment: {
      tiptap_body: { attachments: sgids, body: convertHtmlToTipTapContent(plainTextBody) },
    },
  });
