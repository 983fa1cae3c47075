export const caochong: Character = {
  entry: ['male', 'wei', 3, ['renxin', 'chengxiang']],
  intro: '字仓舒，曹操之子，五六岁时智力已如成人，曾以船刻水痕称出大象的重量。天性仁爱，多次设法为获罪的人开脱。十三岁病逝，曹操悲痛不已。',
  skills: {
    renxin: {
      audio: 3,
      trigger: { global: 'damageBefore' },
      priority: 6,
      direct: true,
      filter: ({ player: hurt }, player) => hurt !== player && hurt.hp === 1 && player.countCards('he', { type: 'equip' }) > 0,
      content: [
        ({ player, trigger: { player: hurt } }) =>
          player.askDiscard({ target: hurt, filterCard: { type: 'equip' }, position: 'he', worth: get.attitude(player, hurt) > 3 && 11 }),
        ({ player }) => player.turnOver(),
        ({ trigger }) => trigger.cancel(),
      ],
      ai: { expose: 0.5 },
    },
    chengxiang: {
      audio: 2,
      trigger: { player: 'damageEnd' },
      direct: true,
      content: [
        ({ event, player }) => {
          event.takeTop(4)
          if (!event.cards.length) return event.finish()
          event.$dialog = game.openCardDialog('称象', event.cards)
          event.$opened = get.utc()
          game.addVideo('delay', null, 2)
          player
            .chooseButton([0, 4])
            .set('dialog', event.$dialog)
            .set('dialogdisplay', true)
            .set('prompt', '称象：选择任意张点数不大于13的牌')
            .set('filterButton', (button) => [...ui.selected.buttons, button].reduce((sum, { link }) => sum + get.number(link), 0) <= 13)
            .set('ai', (button) => get.value(button.link, _status.event.player))
        },
        ({ event, player, result }) => {
          event.$taken = result.bool ? result.links : []
          if (result.bool) player.logSkill('chengxiang')
          // Shows the cards for at least a second, even if the AI chooses at once.
          const remaining = 1000 - (get.utc() - event.$opened)
          if (remaining > 0) game.delay(0, remaining)
        },
        ({ event, player, cards }) => {
          game.closeCardDialog(event.$dialog)
          for (const card of cards) if (!event.$taken.includes(card)) card.discard()
          player.gain(event.$taken, 'gain2')
        },
      ],
      ai: {
        maixie: true,
        maixie_hp: true,
        effect: {
          target: (card, player, target) => {
            if (!get.tag(card, 'damage')) return
            if (player.hasSkillTag('jueqing', false, target)) return [1, -2]
            if (target.hasFriend() && target.hp > 1) return [1, target.hp >= 4 ? 2 : target.hp === 3 ? 1.5 : 0.5]
          },
        },
      },
    },
  },
  texts: {
    caochong: '曹冲',
    renxin: '仁心',
    renxin_info: '当体力值为1的其他角色受到伤害时，你可以弃置一张装备牌并翻面，防止此伤害。',
    chengxiang: '称象',
    chengxiang_info: '当你受到伤害后，你可以亮出牌堆顶的四张牌，获得其中任意张点数之和不大于13的牌，将其余的牌置入弃牌堆。',
  },
}
