/** Tower defence is played on the board of the chess mode. */
export { default } from '../chess/board/index.ts'
