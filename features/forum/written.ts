import type { MediaItem } from '@/components';
import { findDraft, nameDraft, readDraft, writeDraft } from '@/core/drafts';

import type { PostData, QuestionMedia, WrittenQuestion } from './types';

/** What a composer can be opened with. */
export interface ComposerParams {
  postEditFlag?: boolean;
  navigatedFrom?: string;
  postData?: PostData;
  youtubeLinkId?: string;
  cropDoctorResultId?: string;
  plantDoctorImageData?: MediaItem[];
}

/** What is written about a diagnosis, a shared video or a post of her own doesn't mix with the rest. */
export const draftKey = ({
  navigatedFrom = 'Community',
  postEditFlag,
  postData,
  cropDoctorResultId,
}: ComposerParams): string =>
  postEditFlag
    ? `change of question ${postData?.id}`
    : ['question', navigatedFrom, cropDoctorResultId].filter(Boolean).join(' ');

const nothing: WrittenQuestion = { postTitle: '', postDescription: '', postMedia: [] };

/** The crop doctor's photo lies on the phone while the service hasn't got it. */
const withFile = (item: MediaItem): QuestionMedia =>
  /^(file|content|blob):/.test(item.mediaUrl)
    ? {
        ...item,
        fileData: { fileName: 'photo.jpg', fileType: 'image/jpeg', filePath: item.mediaUrl },
      }
    : item;

/** The composer as it opens. */
export function startQuestion({
  navigatedFrom,
  postData,
  cropDoctorResultId,
  plantDoctorImageData = [],
}: ComposerParams): WrittenQuestion {
  if (navigatedFrom === 'CommunityReply' && postData) {
    const [crop] = postData.crops;
    return {
      postTitle: postData.title,
      postDescription: postData.description,
      cropId: crop?.id,
      cropName: crop?.cropName,
      postMedia: postData.media,
    };
  }
  if (navigatedFrom === 'PlantDoctor') {
    return {
      ...nothing,
      postMedia: plantDoctorImageData.map(withFile),
      cropDocResultId: cropDoctorResultId,
    };
  }
  return nothing;
}

export const isEmpty = ({ postTitle, postDescription, postMedia }: WrittenQuestion) =>
  !postTitle.trim() && !postDescription && !postMedia.length;

/** A question that is being written, for work that goes on without its composer. */
export function findWritten(isIt: (question: WrittenQuestion) => boolean) {
  const name = findDraft((value) => {
    const question = value as Partial<WrittenQuestion> | null;
    return !!question?.postMedia && isIt(question as WrittenQuestion);
  });
  if (name === undefined) return undefined;
  return { name, question: readDraft(name)!.value as WrittenQuestion };
}

export const findById = (id: string) => findWritten((question) => question.id === id);

/** Changes a question wherever it is being written; `false` when it isn't. */
export function changeWritten(id: string, change: Partial<WrittenQuestion>): boolean {
  const written = findById(id);
  if (written) writeDraft(written.name, { value: { ...written.question, ...change } });
  return !!written;
}

/** Puts a question into the feed's composer, unless another one is being written there. */
export function showInFeed(question: WrittenQuestion): boolean {
  const name = nameDraft(draftKey({}));
  const held = readDraft(name)?.value as WrittenQuestion | undefined;
  if (held && held.id !== question.id && !isEmpty(held)) return false;
  writeDraft(name, { value: question });
  return true;
}
