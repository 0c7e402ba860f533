import { startTransition, useEffect, useState, type ReactNode } from 'react';

import { useIsScreenInFront } from './useIsScreenInFront';

type Draw = () => void;

const waiting: Draw[] = [];
let drawing: Draw | undefined;

function callNext() {
  drawing = waiting.shift();
  // A frame in between, in which the screen answers.
  if (drawing) requestAnimationFrame(() => setTimeout(() => drawing?.(), 0));
}

function leave(draw: Draw) {
  if (drawing === draw) callNext();
  else if (waiting.includes(draw)) waiting.splice(waiting.indexOf(draw), 1);
}

/**
 * Draws its children after what stands already and what asked before it, without holding up the
 * farmer's finger. For the lower parts of a long screen: they are drawn one by one. A screen that is
 * left gives up its turn: a hidden tab stands still, and the others would wait for it.
 */
export function InTurn({ children }: { children: ReactNode }) {
  const [isDrawn, setIsDrawn] = useState(false);
  const isInFront = useIsScreenInFront();
  useEffect(() => {
    if (isDrawn || !isInFront) return;
    const draw = () => startTransition(() => setIsDrawn(true));
    waiting.push(draw);
    if (!drawing) callNext();
    return () => leave(draw);
  }, [isDrawn, isInFront]);
  return isDrawn ? children : null;
}
