import {
  defaultHTMLElementModels,
  defaultSystemFonts,
  HTMLContentModel,
  RenderHTML,
  useContentWidth,
  type CustomBlockRenderer,
  type CustomTagRendererRecord,
  type MixedStyleDeclaration,
  type MixedStyleRecord,
  type TNode,
} from '@native-html/render';
import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { useLatest } from '../useLatest';
import { WebView } from '../webView';
import { YoutubePlayer } from '../youtube';
import { readVideoId } from '../youtube/videoId';
import type { HtmlProps } from './types';

/** Addresses that a link in a text may lead to; a script, for one, is none. */
const linkForm = /^(https?|tel|mailto|whatsapp):/i;

/** The width and height that the text names are left aside: a video takes the width there is. */
const FrameRenderer: CustomBlockRenderer = function FrameRenderer({ tnode }) {
  const width = useContentWidth();
  const height = Math.round((width * 9) / 16);
  const source = (tnode.attributes.src ?? '').replace(/^\/\//, 'https://');
  const videoId = readVideoId(source);
  return videoId ? (
    <YoutubePlayer videoId={videoId} width={width} height={height} />
  ) : (
    <WebView url={source} layer="hardware" style={{ width, height, flex: 0 }} />
  );
};

const readText = (node: TNode): string =>
  node.type === 'text'
    ? node.data
    : node.children.map(readText).join(node.tagName === 'ol' ? ' ' : '');

const createRenderers = (lines: HtmlProps['lines'] = {}): CustomTagRendererRecord => ({
  iframe: FrameRenderer,
  ...Object.fromEntries(
    Object.entries(lines).map(([tag, count]) => {
      const Cut: CustomBlockRenderer = ({ tnode }) => (
        <Text style={tnode.styles.nativeTextFlow} numberOfLines={count}>
          {readText(tnode)}
        </Text>
      );
      return [tag, Cut];
    }),
  ),
});
const elementModels = {
  iframe: defaultHTMLElementModels.iframe.extend({ contentModel: HTMLContentModel.block }),
};
const ignoredTags = ['script', 'style', 'noscript', 'object', 'embed', 'form', 'input', 'button'];
const systemFonts = [...defaultSystemFonts, 'OpenSans-Regular', 'OpenSans-Medium', 'OpenSans-Bold'];

/** Each weight is a family of its own, so bold text names the bold one. */
const bold: MixedStyleDeclaration = { fontFamily: 'OpenSans-Bold', fontWeight: 'normal' };
const tagStyles: MixedStyleRecord = {
  ...Object.fromEntries(
    ['b', 'strong', 'th', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((tag) => [tag, bold]),
  ),
  p: { marginTop: 0, marginBottom: 8 },
  ol: { marginTop: 0, marginBottom: 8 },
  ul: { marginTop: 0, marginBottom: 8 },
  img: { maxWidth: '100%' },
};

/** Serves the browser too. */
export const Html = memo(function Html({
  html,
  contentWidth,
  textStyle,
  lines,
  onLinkPress,
}: HtmlProps) {
  const window = useWindowDimensions();
  // Callers may make their style anew at each drawing; the text is laid out again only for another.
  const styleKey = JSON.stringify(StyleSheet.flatten(textStyle) ?? {});
  const baseStyle = useMemo(() => JSON.parse(styleKey) as MixedStyleDeclaration, [styleKey]);
  const renderers = useMemo(() => createRenderers(lines), [lines]);
  const source = useMemo(() => ({ html }), [html]);
  // The renderer starts over for every new handler, so it gets the same one throughout.
  const latest = useLatest(onLinkPress);
  const openLink = useCallback(
    (_: unknown, url: string) => {
      if (linkForm.test(url)) {
        latest.current?.(url);
      }
    },
    [latest],
  );
  const renderersProps = useMemo(() => ({ a: { onPress: openLink } }), [openLink]);

  if (!html?.trim()) {
    return null;
  }
  return (
    <RenderHTML
      source={source}
      contentWidth={contentWidth ?? window.width - 32}
      baseStyle={baseStyle}
      tagsStyles={tagStyles}
      systemFonts={systemFonts}
      ignoredDomTags={ignoredTags}
      customHTMLElementModels={elementModels}
      renderers={renderers}
      renderersProps={renderersProps}
    />
  );
});
