import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

/** What went wrong in the app: each thing once, with the places of its code that led there. */
export class Problems {
  private seen = new Set<string>();
  private untold: string[] = [];
  private sourceMap: SourceMap | undefined;

  constructor(private readonly bundle: string) {}

  /** Without an error of its own, the place is where the app stands at this moment. */
  add(what: string, error: unknown = new Error()) {
    const problem = [what, ...this.placesIn(error)].join('\n      at ');
    if (this.seen.has(problem)) return;
    this.seen.add(problem);
    this.untold.push(problem);
  }

  /** What was found since the last time that somebody asked. */
  take(): string[] {
    return this.untold.splice(0);
  }

  /** The app's own lines of a stack; where it has none, the libraries'. */
  private placesIn(error: unknown): string[] {
    const stack = String((error as Error | undefined)?.stack ?? '');
    const frames = [...stack.matchAll(/index[^/\s]*\.js:(\d+):(\d+)/g)];
    if (frames.length === 0) return [];
    this.sourceMap ??= new SourceMap(JSON.parse(readFileSync(`${this.bundle}.map`, 'utf8')));
    const places = frames.flatMap(([, line, column]) => {
      const entry = this.sourceMap!.findEntry(Number(line) - 1, Number(column) - 1);
      if (!('originalSource' in entry)) return [];
      return `${entry.originalSource.replace(/^\//, '')}:${entry.originalLine + 1}`;
    });
    const own = places.filter((place) => !place.startsWith('node_modules/'));
    return (own.length > 0 ? own : places).slice(0, 4);
  }
}
