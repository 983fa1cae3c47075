export const gjqt_bailitusu: Character = {
  entry: ['male', 'shu', 4, ['xuelu', 'fanshi', 'shahun']],
  intro:
    '南疆乌蒙灵谷的遗孤，幼年遭灭族之祸，被天墉城收入门下。他寡言少语，身负凶剑焚寂，体内煞气每逢朔月便要发作，却始终不肯让手中的剑替自己做主。',
  skills: {
    xuelu: {
      unique: true,
      alter: true,
      trigger: { player: 'phaseEnd' },
      direct: true,
      filter: (_event, player) => player.isDamaged() && player.countCards('he', { color: 'red' }) > 0,
      content: [
        ({ player }) =>
          player.askCardTarget({
            filterCard: { color: 'red' },
            position: 'he',
            check: (card) => 9 - get.value(card),
            filter: lib.filter.notMe,
            ai: (target, player) => get.damageEffect(target, player, player, 'fire'),
            line: 'fire',
          }),
        ({ player, target }) => target.damage(!get.is.altered('xuelu') && player.maxHp - player.hp >= 3 ? 2 : 1, 'fire'),
      ],
      ai: {
        maixie: true,
        expose: 0.2,
        threaten: (_player, { hp }) => (hp === 1 ? 3 : hp === 2 ? 1.5 : 0.5),
        effect: {
          target: (card, player, target) => {
            if (!target.hasFriend()) return
            if (get.tag(card, 'damage') && target.isHealthy()) return [0, 1]
            if (get.healsInVain(card, player, target)) return [0, 0]
          },
        },
      },
    },
    fanshi: {
      trigger: { player: 'phaseDiscardAfter' },
      forced: true,
      filter: (_event, player) => player.getStat('damage') > 0,
      content: [({ player }) => player.loseHp(), ({ player }) => player.draw()],
    },
    shahun: {
      alter: true,
      enable: 'chooseToUse',
      skillAnimation: true,
      animationColor: 'fire',
      derivation: 'juejing',
      group: 'shahun2',
      intro: { content: 'turn' },
      filter: (_event, player) => !player.storage.shahun && player.hp <= 0,
      content: [
        ({ player }) => {
          if (player.countCards('hej')) player.discard(player.getCards('hej'))
          player.link(false)
          player.turnOver(false)
          player.draw(3)
        },
        ({ player }) => player.recover(1 - player.hp),
        ({ player }) => {
          player.removeSkill('fanshi')
          player.addSkill('juejing')
          player.storage.shahun = get.is.altered('shahun') ? 2 : 3
          player.markSkill('shahun', true)
        },
      ],
      ai: { save: true, skillTagFilter: (player) => !player.storage.shahun && player.hp <= 0, result: { player: 3 } },
    },
    shahun2: {
      trigger: { player: 'phaseAfter' },
      forced: true,
      filter: (_event, player) => player.storage.shahun > 0,
      content: [
        ({ player }) => {
          if (player.storage.shahun === 1) return player.die()
          player.changeMarks('shahun', -1)
        },
      ],
    },
  },
  texts: {
    gjqt_bailitusu: '百里屠苏',
    xuelu: '血戮',
    xuelu_info: '结束阶段，若你已受伤，你可以弃置一张红色牌，对一名其他角色造成X点火焰伤害（X为你已损失体力值的一半，向上取整且至多为2）。',
    xuelu_info_alter: '结束阶段，若你已受伤，你可以弃置一张红色牌，对一名其他角色造成1点火焰伤害。',
    fanshi: '反噬',
    fanshi_info: '锁定技，弃牌阶段结束后，若你本回合造成过伤害，你失去1点体力并摸一张牌。',
    shahun: '煞魂',
    shahun_info:
      '限定技，濒死时，你可以弃置区域内的所有牌，复原武将牌，摸三张牌并将体力回复至1点，然后失去【反噬】，获得【绝境】，并于你的三个回合后死亡。',
    shahun_info_alter:
      '限定技，濒死时，你可以弃置区域内的所有牌，复原武将牌，摸三张牌并将体力回复至1点，然后失去【反噬】，获得【绝境】，并于你的两个回合后死亡。',
    shahun2: '煞魂',
  },
}
