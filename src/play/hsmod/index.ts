/** This pack is not in the pack list. It does the same as `cardpile`, with the same options. */
import { HELP_TEXT, addCommonCards } from '../cardpile/topup.ts'
import { createHelpPage } from '../help.ts'

export default { arenaReady: addCommonCards, help: { 牌堆补充: createHelpPage([HELP_TEXT]) } } satisfies Partial<PlayPack>
