/** What belongs to a character that no pack lists with this skill. */
export default {
  characterIntro: {
    yuji: '琅琊人，东汉末年道士，往来吴会之间，烧香读道书，制符水治病，吴人多信奉之。孙策恶其惑众，将他斩首示众。相传此后孙策常见其形影，对镜则见于镜中，终至金疮迸裂而死。',
  },
  skill: {
    guhuo: {
      audio: 2,
      enable: 'phaseUse',
      usable: 1,
      filter: (_event, player) => player.countCards('h') > 0,
      chooseButton: {
        dialog: () => {
          const tricks = ['taoyuan', 'wugu', 'juedou', 'huogong', 'jiedao', 'tiesuo', 'guohe', 'shunshou', 'wuzhong', 'wanjian', 'nanman']
          const rows = [...['sha', 'tao', 'jiu'].map((name) => ['基本', '', name]), ...tricks.map((name) => ['锦囊', '', name])]
          return ui.create.dialog('蛊惑', [rows, 'vcard'])
        },
        filter: ({ link: [, , name] }, player) => lib.filter.filterCard({ name }, player, _status.event.getParent()),
        check: ({ link: [, , name] }) => {
          const { player } = _status.event
          const heals = player.countCards('h', 'tao') > 0 && (player.countCards('h', 'wuzhong') ? player.hp === 1 : player.isDamaged())
          const wanted = heals ? 'tao' : player.countCards('h', 'wuzhong') ? 'wuzhong' : undefined
          return name === wanted ? 2 : 1
        },
        backup: ([[, , name]]) => ({
          filterCard: true,
          selectCard: -1,
          viewAs: { name },
          popname: true,
          audio: 'guhuo',
          ai1: () => 1,
        }),
        prompt: ([[, , name]]) => `将全部手牌当${get.translation(name)}使用`,
      },
      ai: {
        order: 1,
        threaten: 1.6,
        result: {
          player: (player) => {
            const cards = player.getCards('h')
            if (cards.length >= 3 && player.hp >= 3) return 0
            const worth = cards.reduce((sum, card) => sum + Math.max(0, get.value(card, player, 'raw')), 0) / cards.length
            return 12 - worth * Math.min(cards.length, player.hp)
          },
        },
      },
    },
  },
  translate: {
    yuji: '于吉',
    guhuo: '蛊惑',
    guhuo_info: '出牌阶段限一次，你可以将所有手牌当任意一张基本牌或普通锦囊牌使用。',
  },
} satisfies Partial<CharacterPack>
