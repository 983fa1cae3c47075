/** Not in the pack list. Does the same as `cardpile`, with the same options. */
import { INTRO, topUp } from '../cardpile/topup.ts'
import { helpPage } from '../help.ts'

export default { arenaReady: topUp, help: { 牌堆补充: helpPage([INTRO]) } } satisfies Partial<PlayPack>
