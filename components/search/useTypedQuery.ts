import { useEffect, useState } from 'react';

/**
 * The text of a search box, and the query that it becomes once she has stopped typing for a moment:
 * a question for `useRead` or `usePages`. `searchAtOnce` is for a phrase that nobody types.
 */
export function useTypedQuery(first = '', delay = 600) {
  const [text, setText] = useState(first);
  const [query, setQuery] = useState(first);
  useEffect(() => {
    if (text === query) return;
    const timer = setTimeout(() => setQuery(text), delay);
    return () => clearTimeout(timer);
  }, [text, query, delay]);

  const searchAtOnce = (phrase: string) => {
    setText(phrase);
    setQuery(phrase);
  };
  return { text, query, setText, searchAtOnce };
}
