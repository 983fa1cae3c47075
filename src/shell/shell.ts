/**
 * What the program around the page does for it. The window of a desktop has it ready before the page's scripts run; on a phone
 * the script `shell.js` beside the page brings it, and sends the document the event `shellready`. A plain browser has none.
 */
export interface Shell {
  /** Where the program lies: known on a desktop. */
  folder?: string
  /** The address of the installed files, ending in "/": known on a phone. */
  base?: string
  files: Files
  /** Opens or closes the developer tools. */
  debug?(): void
  /** Closes the program. */
  exit?(): void
  /** Shows an address outside the game. */
  open?(address: string): void
  /** Asks, and answers the place of the pressed button, from 0; -1 when none was pressed. */
  confirm?(message: string, title: string, buttons: string[]): Promise<number>
  /** Puts a file where the person finds it, and says where that is. */
  save?(name: string, data: Uint8Array): Promise<string>
  /** Shows the phone's own bar in black, over the page or above it. */
  showStatusBar?(overPage: boolean): void
  hideStatusBar?(): void
  /** Keeps a phone's screen on, or lets it sleep again. */
  keepAwake?(on: boolean): void
  /** Takes WebSockets on every interface. Answers this machine's address in its network; rejects when the port is taken. */
  listen?(port: number, accept: (socket: ShellSocket) => void): Promise<string | undefined>
}

/** The line to a guest. It carries texts only. */
export interface ShellSocket {
  send(text: string): void
  close(): void
  on(type: 'message' | 'close', hear: (text: string) => void): void
}

/** The installed files. Paths are relative to where the game is installed; what goes wrong rejects the promise. */
export interface Files {
  read(path: string): Promise<Uint8Array>
  /** The file's folder must be there. */
  write(path: string, data: Uint8Array): Promise<void>
  /** Puts a file in the place of another. */
  move(from: string, to: string): Promise<void>
  /** A file, or a folder with all it holds. */
  remove(path: string): Promise<void>
  list(folder: string): Promise<Entry[]>
  makeFolder(path: string): Promise<void>
  /** Fetches a file, into a folder that is there. Any status but success is a failure. */
  download(address: string, path: string, onprogress?: (loaded: number, total?: number) => void): Promise<void>
}

export interface Entry {
  name: string
  isFolder: boolean
  /** Bytes of a file. */
  size: number
}

declare global {
  interface Window {
    shell?: Shell
  }
}
