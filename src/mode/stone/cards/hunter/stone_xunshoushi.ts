import { onEntry } from '../../triggers.ts'

export const stone_xunshoushi: Character = {
  entry: ['male', 'qun', 2, ['hunter_xunshou'], ['minskin', 'stone'], [4, 3, 'hunter']],
  skills: {
    hunter_xunshou: {
      ...onEntry,
      unique: true,
      filter: (_event, player) => player.getMates().length,
      content: [
        ({ player }) => player.askLeader({ among: player.getMates(), prompt: '驯兽：选择一名己方随从增加一点体力和体力上限并摸两张牌' }),
        ({ target }) => {
          target.grow()
          target.draw(2)
          target.addSkill('chaofeng')
        },
      ],
    },
  },
  texts: {
    stone_xunshoushi: '驯兽师',
    hunter_xunshou: '驯兽',
    hunter_xunshou_info: '你出场时，己方主将可以令一名其他友方随从增加一点体力和体力上限，摸两张牌并获得嘲讽',
  },
}
