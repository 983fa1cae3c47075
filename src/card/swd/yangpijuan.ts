import { selfTargetCard } from '../self.ts'

export const yangpijuan: CardFile = {
  kind: {
    ...selfTargetCard,
    type: 'trick',
    fullskin: true,
    toself: true,
    content: [
      ({ target }) =>
        target
          .chooseControl('basic', 'trick', 'equip', (_event, player) => {
            if (!player.countCards('h', 'shan') || !player.countCards('h', 'sha') || player.hp <= 1) return 'basic'
            const defenceCount = [2, 3].filter((slot) => player.getEquip(slot)).length
            return defenceCount === 2 || (defenceCount && player.needsToDiscard() <= 1) || _status.event.getRand() < 0.5 ? 'trick' : 'equip'
          })
          .set('prompt', '选择一种卡牌类型'),
      ({ target, result }) =>
        target.chooseNewCard(get.inpile(result.control, 'trick').randomGets(3), { forced: true, prompt: '选择一张加入你的手牌' }),
    ],
    ai: { value: 7, useful: 4, order: 7, result: { target: 1 } },
  },
  texts: {
    yangpijuan: '羊皮卷',
    yangpijuan_info: '出牌阶段，对自己使用。选择一种卡牌类别，然后从三张随机的该类别的牌中选择一张加入手牌。',
  },
}
