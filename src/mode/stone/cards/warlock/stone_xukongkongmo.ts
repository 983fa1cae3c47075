import { onEntry } from '../../triggers.ts'

export const stone_xukongkongmo: Character = {
  entry: ['male', 'qun', 3, ['warlock_tunshi'], ['minskin', 'stone'], [3, 3, 'warlock']],
  skills: {
    warlock_tunshi: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getMates().length,
      content: [
        ({ player }) =>
          player.askLeader({
            among: player.getMates(),
            prompt: '吞噬：令一名友方随从死亡',
            forced: true,
            ai: (seat) => -seat.hp - seat.countCards('h') / 4,
          }),
        ({ player, target }) => {
          player.gain(target.getCards('h'), target, 'giveAuto')
          player.grow(target.hp)
          game.delay()
          target.die()
        },
      ],
    },
  },
  texts: {
    stone_xukongkongmo: '虚空恐魔',
    warlock_tunshi: '吞噬',
    warlock_tunshi_info: '你出场时，己方主将须令一名其他友方随从死亡，你获得其手牌，并增加等同于其体力值的体力和体力上限',
  },
}
