import {
  createContext,
  use,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { ScrollView, View, type ScrollViewProps } from 'react-native';

/** The places of a form where something is still missing. */
const MissingFields = createContext<Set<View> | undefined>(undefined);

/** A part of the form that has just opened is laid out first. */
const LAYOUT_MS = 300;
/** The toast that tells of it lies over the top of the page. */
const MARGIN = 80;

/** Its types don't tell of it. */
type ScrollPage = ScrollView & { getInnerViewRef: () => View | null };

export interface FormScrollHandle {
  /** Brings the first field that misses something into sight. */
  showMissing: () => void;
}

/** The page of a long form. */
export function FormScroll({ ref, ...page }: ScrollViewProps & { ref: Ref<FormScrollHandle> }) {
  const scroll = useRef<ScrollView>(null);
  const [missing] = useState(() => new Set<View>());
  useImperativeHandle(ref, () => ({
    showMissing: () =>
      setTimeout(() => {
        const content = (scroll.current as ScrollPage | null)?.getInnerViewRef();
        let first = Infinity;
        for (const field of content ? missing : []) {
          field.measureLayout(content!, (_left, top) => {
            if (top >= first) return;
            first = top;
            scroll.current?.scrollTo({ y: Math.max(0, top - MARGIN), animated: true });
          });
        }
      }, LAYOUT_MS),
  }));
  return (
    <MissingFields value={missing}>
      <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" {...page} />
    </MissingFields>
  );
}

/** A place of the form that `showMissing` finds while something is missing there. */
export function FormPlace({ isMissing, children }: { isMissing: boolean; children: ReactNode }) {
  const fields = use(MissingFields);
  const place = useRef<View>(null);
  useEffect(() => {
    const view = place.current;
    if (!fields || !view || !isMissing) return undefined;
    fields.add(view);
    return () => void fields.delete(view);
  }, [fields, isMissing]);
  return <View ref={place}>{children}</View>;
}
