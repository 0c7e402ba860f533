/*
 * Gathers the gallery's sections in one ordered, read-only list that pairs a name with the
 * component to draw. The components are stored, not elements, so importing the list draws nothing.
 */
import type { ComponentType } from 'react';

import { BrowserSection } from './BrowserSection';
import { ButtonSection } from './ButtonSection';
import { ChoiceSection } from './ChoiceSection';
import { CommentSection } from './CommentSection';
import { DialogSection } from './DialogSection';
import { FeedbackSection } from './FeedbackSection';
import { HeaderSection } from './HeaderSection';
import { InputSection } from './InputSection';
import { ListSection } from './ListSection';
import { MapSection } from './MapSection';
import { MediaSection } from './MediaSection';
import { SearchSection } from './SearchSection';
import { TabSection } from './TabSection';
import { ViewerSection } from './ViewerSection';

/**
 * A section that leaves isPage out counts as not being a page. The ones that set it and are
 * defined here have a root with flex: 1, which needs a parent of definite height; in a scrolling
 * parent it would have no height to fill.
 */
export interface GallerySection {
  /** As in the page's address. */
  name: string;
  /**
   * The type asks for no props, so a section has to bring its own sample data and state.
   */
  Content: ComponentType;
  /** Scrolls by itself and takes the whole height. */
  isPage?: boolean;
}

/** A new section is one more line here. */
export const sections: readonly GallerySection[] = [
  { name: 'feedback', Content: FeedbackSection },
  { name: 'buttons', Content: ButtonSection },
  { name: 'inputs', Content: InputSection },
  { name: 'choices', Content: ChoiceSection },
  { name: 'media', Content: MediaSection },
  { name: 'headers', Content: HeaderSection },
  { name: 'dialogs', Content: DialogSection },
  { name: 'search', Content: SearchSection },
  { name: 'viewers', Content: ViewerSection },
  { name: 'tabs', Content: TabSection, isPage: true },
  { name: 'comments', Content: CommentSection, isPage: true },
  { name: 'map', Content: MapSection, isPage: true },
  { name: 'browser', Content: BrowserSection, isPage: true },
  { name: 'list', Content: ListSection, isPage: true },
];
