export const hs_yinggencao: Character = {
  entry: ['male', 'wu', 3, ['lieqi']],
  skills: {
    lieqi: {
      trigger: { player: ['phaseBegin', 'phaseEnd'] },
      direct: true,
      content: [
        ({ event, player }) => {
          const barred = event.triggername === 'phaseEnd' && player.storage.lieqi
          delete player.storage.lieqi
          player.askTarget({
            among: game.filterPlayer(
              (seat) => seat !== player && seat !== barred && !seat.isUnderControl(true, player) && seat.countCards('h') > 0,
            ),
            ai: () => 1,
          })
        },
        ({ event, player, target }) => {
          if (event.triggername === 'phaseBegin') player.storage.lieqi = target
          const names = [...new Set(target.getCards('h').map(({ name }) => name))]
          if (!names.length) return event.finish()
          const real = (event.$real = target.getCards('h', names.randomGet()).randomGet())
          const absent = get.inpile((name) => !names.includes(name) && (get.type(name) !== 'equip' || Math.random() < 0.5))
          const decoys = [0, 1].map(() => game.createCard(absent.randomRemove()))
          player
            .chooseCardButton([real, ...decoys].randomSort(), true, `猜测哪张牌为${get.translation(target)}的手牌`)
            .set('$real', real)
            .set('ai', ({ link }) => {
              if (get.value(link) < 0) return -10
              return (link === _status.event.$real) === _status.event.getRand() < 0.7 ? 1 : -1
            })
        },
        ({ event, player, result }) => {
          if (result.links[0] === event.$real) player.gainNew(event.$real, 'draw')
          else player.viewCards('正确答案', [event.$real])
        },
      ],
      ai: { threaten: 1.5 },
    },
  },
  texts: {
    hs_yinggencao: '萤根草',
    lieqi: '猎奇',
    lieqi_info: '准备阶段和结束阶段，你可以选择一名本回合未选择过的其他角色，从三张牌中猜测哪一张是其手牌；若猜中，你获得此牌的一张复制。',
  },
}
