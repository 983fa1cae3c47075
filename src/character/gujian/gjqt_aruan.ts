export const gjqt_aruan: Character = {
  entry: ['female', 'wu', 3, ['zhaolu', 'jiehuo', 'yuling']],
  intro:
    '自称巫山神女的绿衣少女，在石像中沉睡了百年，能以巴乌之声召唤灵兽。她本是露草化形，灵力用一分便少一分，却仍把每一天都过得欢欢喜喜。',
  skills: {
    zhaolu: {
      unique: true,
      mark: true,
      intro: { content: 'turn' },
      trigger: { player: ['phaseEnd', 'damageEnd'], global: 'dieAfter' },
      forced: true,
      init: (player) => {
        player.storage.zhaolu = Math.min(5, game.players.length)
        player.syncStorage('zhaolu')
      },
      content: [
        ({ player, trigger: { name, num } }) => {
          player.storage.zhaolu -= name === 'phase' ? 1 : name === 'damage' ? 2 * num : 2
          if (player.storage.zhaolu <= 0) {
            player.loseMaxHp(true)
            player.storage.zhaolu = Math.min(5, game.players.length)
          }
          player.markSkill('zhaolu', true)
        },
      ],
      ai: { neg: true, mingzhi: false, threaten: 0.8 },
    },
    jiehuo: {
      unique: true,
      enable: 'phaseUse',
      line: 'fire',
      skillAnimation: true,
      animationColor: 'fire',
      filterTarget: (_card, player, target) => target !== player,
      content: [
        ({ player, target }) => {
          target.damage(2, 'fire')
          player.awakenSkill('jiehuo')
        },
        ({ player }) => player.die(),
      ],
      ai: {
        order: 1,
        result: {
          player: (player, target) =>
            player.hp === 1 && !['zhu', 'nei'].includes(player.identity) && target && target.hp <= 2 && get.attitude(player, target) < 0
              ? get.damageEffect(target, player, player, 'fire')
              : 0,
        },
      },
    },
    yuling: {
      unique: true,
      locked: true,
      alter: true,
      intro: { content: 'time' },
      group: ['yuling1', 'yuling2', 'yuling3', 'yuling4', 'yuling5', 'yuling6'],
      $usesLeft: (player: Player): number => player.maxHp + (get.is.altered('yuling') ? 1 : 2) - player.countUsed(),
      ai: {
        noh: true,
        threaten: 0.8,
        effect: {
          target: ({ name }, _player, target) => {
            if (name === 'bingliang' || name === 'liuxinghuoyu') return 0
            if (name === 'lebu') return 1.5
            if (name === 'guohe') return target.countCards('e') ? 0.5 : 0
          },
        },
      },
    },
    yuling1: {
      trigger: { player: ['phaseDrawBefore', 'phaseDiscardBefore'] },
      priority: 10,
      forced: true,
      popup: false,
      content: [({ trigger }) => trigger.cancel()],
    },
    yuling2: {
      trigger: { player: ['loseEnd', 'drawEnd'], global: 'gameDrawAfter' },
      priority: 10,
      forced: true,
      // Prevents an endless loop if another skill reduces every draw to nothing.
      filter: ({ name, num }, player) => player.countCards('h') < 5 && !(name === 'draw' && num <= 0),
      content: [({ player }) => player.draw(5 - player.countCards('h'))],
    },
    yuling3: {
      trigger: { player: 'gainEnd' },
      priority: 10,
      forced: true,
      filter: (_event, player) => player.countCards('h') > 5,
      content: [({ player }) => player.chooseToDiscard(true, player.countCards('h') - 5)],
    },
    yuling4: {
      mod: {
        cardEnabled: (_card, player) => (_status.currentPhase === player && lib.skill.yuling.$usesLeft(player) <= 0 ? false : undefined),
      },
    },
    yuling5: {
      trigger: { player: ['useCardAfter', 'phaseBegin'] },
      silent: true,
      content: [({ player }) => void (player.storage.yuling = lib.skill.yuling.$usesLeft(player))],
    },
    yuling6: { trigger: { player: 'phaseAfter' }, silent: true, content: [({ player }) => void delete player.storage.yuling] },
  },
  texts: {
    gjqt_aruan: '阿阮',
    zhaolu: '朝露',
    zhaolu_info: '锁定技，每隔X个你的回合，你减1点体力上限（X为存活角色数且至多为5）；你每受到1点伤害，或每有一名角色死亡，剩余回合数-2。',
    jiehuo: '劫火',
    jiehuo_info: '限定技，出牌阶段，你可以对一名其他角色造成2点火焰伤害，然后你死亡。',
    yuling: '御灵',
    yuling_info: '锁定技，你没有摸牌阶段和弃牌阶段，你的手牌数始终为5；你的回合内，你至多使用X张牌（X为你的体力上限+2）。',
    yuling_info_alter: '锁定技，你没有摸牌阶段和弃牌阶段，你的手牌数始终为5；你的回合内，你至多使用X张牌（X为你的体力上限+1）。',
    yuling1: '御灵',
    yuling2: '御灵',
    yuling3: '御灵',
    yuling4: '御灵',
  },
}
