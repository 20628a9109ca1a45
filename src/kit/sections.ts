import type { ComponentType } from 'react';

type LoadSection = () => Promise<{ Section: ComponentType }>;

/** One entry a family of components; the page shows them in this order. */
export const kitSections: Record<string, LoadSection> = {
  theme: () => import('./sections/ThemeSection'),
  typography: () => import('./sections/TypographySection'),
  buttons: () => import('./sections/ButtonsSection'),
  inputs: () => import('./sections/InputsSection'),
  stacks: () => import('./sections/StacksSection'),
  controls: () => import('./sections/ControlsSection'),
  sheets: () => import('./sections/SheetsSection'),
  containers: () => import('./sections/ContainersSection'),
  icons: () => import('./sections/IconsSection'),
  images: () => import('./sections/ImagesSection'),
  avatars: () => import('./sections/AvatarsSection'),
  progress: () => import('./sections/ProgressSection'),
  richContent: () => import('./sections/RichContentSection'),
  polls: () => import('./sections/PollsSection'),
  embeds: () => import('./sections/EmbedsSection'),
  players: () => import('./sections/PlayersSection'),
  attachments: () => import('./sections/AttachmentsSection'),
  voiceNote: () => import('./sections/VoiceNoteSection'),
  gifs: () => import('./sections/GifsSection'),
  suggestions: () => import('./sections/SuggestionsSection'),
  composer: () => import('./sections/ComposerSection'),
  toolbar: () => import('./sections/ToolbarSection'),
  tabBars: () => import('./sections/TabBarsSection'),
  uploads: () => import('./sections/UploadsSection'),
  feedback: () => import('./sections/FeedbackSection'),
  helpers: () => import('./sections/HelpersSection'),
};
