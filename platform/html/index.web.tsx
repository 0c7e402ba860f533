import { useEffect, useState, type ComponentType } from 'react';
import { Text } from 'react-native';
import type { HtmlProps } from './types';

export type * from './types';

let Renderer: ComponentType<HtmlProps> | undefined;

/** Better than nothing where the renderer can't be fetched. */
const PlainText = ({ html, textStyle }: HtmlProps) => (
  <Text style={textStyle}>{html.replace(/<[^>]*>/g, ' ').trim()}</Text>
);

/** The renderer is a fifth of the app's code and no part of its start: fetched for the first text. */
export function Html(props: HtmlProps) {
  const [Content, setContent] = useState(() => Renderer);
  useEffect(() => {
    if (Content) return;
    import('./Html').then(
      (module) => {
        Renderer = module.Html;
        setContent(() => module.Html);
      },
      () => setContent(() => PlainText),
    );
  }, [Content]);
  return Content ? <Content {...props} /> : null;
}
