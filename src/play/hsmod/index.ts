/** A copy of `cardpile` that is not in the pack list, so the menu does not offer it. */
import { HELP_TEXT, addCommonCards } from '../cardpile/topup.ts'
import { createHelpPage } from '../help.ts'

export default { arenaReady: addCommonCards, help: { 牌堆补充: createHelpPage([HELP_TEXT]) } } satisfies Partial<PlayPack>
