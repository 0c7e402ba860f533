/**
 * A comment is kept as its text, in which each mention carries what it stands for:
 * "Ask {@}[Ravi Kumar](u12) about {#}[Leaf blight](d7)" reads "Ask @Ravi Kumar about #Leaf blight".
 * Only this file knows that form.
 */
export type Trigger = '@' | '#';

/** Somebody or something that can be mentioned. */
export interface Mentionable {
  id: string;
  name: string;
}

export interface MentionPart extends Mentionable {
  kind: 'mention';
  trigger: Trigger;
  text: string;
}

export type CommentPart =
  { kind: 'text'; text: string } | { kind: 'link'; text: string; address: string } | MentionPart;

const mentionForm = /\{([@#])\}\[([^[\]\n]*)\]\(([^()\s]+)\)/g;
const linkForm =
  /(?:https?:\/\/|www\.)[-\w@:%.+~#=]{1,256}\.(?:xn--)?[a-z\d-]{2,20}(?:[:/?#][!-~]*)?/gi;
/** Closes the sentence, not the address. */
const sentenceEnd = /[.,;!?)\]['"]+$/;

function toMention(trigger: Trigger, { id, name }: Mentionable): MentionPart {
  // A bracket or a new line in a name would end the mention early.
  const shown = name.replace(/[[\]\s]+/g, ' ').trim();
  return { kind: 'mention', trigger, id, name: shown, text: trigger + shown };
}

const toText = (text: string): CommentPart[] => (text ? [{ kind: 'text', text }] : []);

function readLinks(text: string): CommentPart[] {
  const parts: CommentPart[] = [];
  let end = 0;
  for (const match of text.matchAll(linkForm)) {
    const link = match[0].replace(sentenceEnd, '');
    parts.push(...toText(text.slice(end, match.index)));
    const address = /^www/i.test(link) ? `https://${link}` : link;
    parts.push({ kind: 'link', text: link, address });
    end = match.index + link.length;
  }
  return [...parts, ...toText(text.slice(end))];
}

/** The comment as it is drawn, piece by piece. */
export function readComment(markup: string): CommentPart[] {
  const parts: CommentPart[] = [];
  let end = 0;
  for (const match of markup.matchAll(mentionForm)) {
    const [whole, trigger, name = '', id = ''] = match;
    parts.push(...readLinks(markup.slice(end, match.index)));
    parts.push(toMention(trigger as Trigger, { id, name }));
    end = match.index + whole.length;
  }
  return [...parts, ...readLinks(markup.slice(end))];
}

const toPlainText = (parts: readonly CommentPart[]) => parts.map(({ text }) => text).join('');

const toMarkup = (parts: readonly CommentPart[]) =>
  parts
    .map((part) =>
      part.kind === 'mention' ? `{${part.trigger}}[${part.name}](${part.id})` : part.text,
    )
    .join('');

/** What the service wants beside the markup: the text as it is read, and each mentioned id once. */
export function summariseComment(markup: string) {
  const parts = readComment(markup);
  const idsOf = (trigger: Trigger) => [
    ...new Set(
      parts.flatMap((part) =>
        part.kind === 'mention' && part.trigger === trigger ? [part.id] : [],
      ),
    ),
  ];
  return { comment: toPlainText(parts), users: idsOf('@'), diseases: idsOf('#') };
}

/** A stretch of the text as it is read. A mention that is cut is only text from then on. */
function cut(parts: readonly CommentPart[], from: number, to: number): CommentPart[] {
  let start = 0;
  return parts.flatMap((part) => {
    const [first, last] = [Math.max(from - start, 0), Math.min(to - start, part.text.length)];
    start += part.text.length;
    if (first >= last) return [];
    const isWhole = last - first === part.text.length;
    return isWhole ? [part] : toText(part.text.slice(first, last));
  });
}

/** The markup after its text was typed over; `caret` is where the typing ended. */
export function typeInto(markup: string, typed: string): { markup: string; caret: number } {
  const parts = readComment(markup);
  const before = toPlainText(parts);
  const shorter = Math.min(before.length, typed.length);
  let same = 0;
  while (same < shorter && before[same] === typed[same]) same += 1;
  let sameAtEnd = 0;
  while (sameAtEnd < shorter - same && before.at(-1 - sameAtEnd) === typed.at(-1 - sameAtEnd)) {
    sameAtEnd += 1;
  }
  const caret = typed.length - sameAtEnd;
  return {
    markup: toMarkup([
      ...cut(parts, 0, same),
      ...toText(typed.slice(same, caret)),
      ...cut(parts, before.length - sameAtEnd, before.length),
    ]),
    caret,
  };
}

export interface OpenMention {
  trigger: Trigger;
  /** What was typed after the trigger; names have one blank at most. */
  keyword: string;
  start: number;
}

/** The mention that is being typed before the caret. */
export function findOpenMention(markup: string, caret: number): OpenMention | undefined {
  const typed = cut(readComment(markup), 0, caret).at(-1);
  if (typed?.kind !== 'text') return undefined;
  const match = /(?:^|\s)([@#])([^\s@#]*(?: [^\s@#]*)?)$/.exec(typed.text);
  if (!match) return undefined;
  const [, trigger, keyword = ''] = match;
  return { trigger: trigger as Trigger, keyword, start: caret - keyword.length - 1 };
}

/** Puts the chosen one in place of what was typed of it, with a blank behind. */
export function insertMention(
  markup: string,
  caret: number,
  { trigger, start }: OpenMention,
  chosen: Mentionable,
): { markup: string; caret: number } {
  const parts = readComment(markup);
  const length = toPlainText(parts).length;
  const mention = toMention(trigger, chosen);
  const rest = cut(parts, caret, length);
  const blank = /^\s/.test(toPlainText(rest)) ? [] : toText(' ');
  return {
    markup: toMarkup([...cut(parts, 0, start), mention, ...blank, ...rest]),
    caret: start + mention.text.length + 1,
  };
}
