export interface Files {
  /** The app's documents folder, without a closing slash. */
  documentDirectory: string;
  /** Writes a new file or replaces the old one; 'base64' decodes the text and writes its bytes. */
  writeFile(path: string, content: string, encoding: 'utf8' | 'base64'): Promise<void>;
  /** Replaces what stands there. The copy is still there after the app was closed. */
  copyFile(from: string, to: string): Promise<void>;
  /** What an upload reads a copy by, also one of an earlier run; undefined when it is gone. */
  findFile(path: string): Promise<string | undefined>;
  /** Names of the files in the documents folder that an earlier run, or this one, has copied there. */
  listDocuments(): Promise<string[]>;
  /** A file that isn't there is no failure. */
  deleteFile(path: string): Promise<void>;
  /** What a player or an image view loads to show the file at this path. */
  addressOf(path: string): string;
}
