/**
 * The API that an app offers to the page inside it. On a desktop it exists before the page's scripts run. On a phone the script
 * `shell.js` creates it, then dispatches the event `shellready` on the document. In a browser, `window.shell` is undefined.
 */
export interface Shell {
  /** The app's folder. Only on a desktop. */
  folder?: string
  /** The URL of the installed files, ending in "/". Only on a phone. */
  base?: string
  files: Files
  /** Opens or closes the developer tools. */
  debug?(): void
  /** Closes the app. */
  exit?(): void
  /** Opens a URL outside the game. */
  open?(address: string): void
  /** Shows a dialog. Returns the index of the pressed button, or -1. */
  confirm?(message: string, title: string, buttons: string[]): Promise<number>
  /** Saves a file where the player can find it, and returns the path. */
  save?(name: string, data: Uint8Array): Promise<string>
  /** Shows the phone's status bar in black. With `overPage`, it covers the top of the page instead of moving the page down. */
  showStatusBar?(overPage: boolean): void
  hideStatusBar?(): void
  /** Keeps a phone's screen on, or lets it sleep again. */
  keepAwake?(on: boolean): void
  /** Accepts WebSockets on all interfaces. Returns this machine's address in its network. Rejects if the port is taken. */
  listen?(port: number, accept: (socket: ShellSocket) => void): Promise<string | undefined>
}

/** A connection to a guest. Only text messages are supported. */
export interface ShellSocket {
  send(text: string): void
  close(): void
  on(type: 'message' | 'close', listener: (text: string) => void): void
}

/** The installed files. Paths are relative to the folder of the game. */
export interface Files {
  read(path: string): Promise<Uint8Array>
  /** Writes a file into an existing folder. */
  write(path: string, data: Uint8Array): Promise<void>
  /** Moves a file. Overwrites a file that already exists at the new path. */
  move(from: string, to: string): Promise<void>
  /** Removes a file, or a folder with its contents. */
  remove(path: string): Promise<void>
  list(folder: string): Promise<FileEntry[]>
  makeFolder(path: string): Promise<void>
  /** Downloads a file into an existing folder. Rejects if the HTTP status is not a success. */
  download(address: string, path: string, onprogress?: (loaded: number, total?: number) => void): Promise<void>
}

export interface FileEntry {
  name: string
  isFolder: boolean
  /** Size of the file in bytes. */
  size: number
}

declare global {
  interface Window {
    shell?: Shell
  }
}
