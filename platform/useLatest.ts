import { useEffect, useRef } from 'react';

/** The value of the last drawing, for callbacks that outlive the one in which they were made. */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
