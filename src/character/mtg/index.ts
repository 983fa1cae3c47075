/** The names and biographies of three characters that cannot be played. */
export default {
  characterIntro: {
    mtg_qianzhuo: '出身卡拉德许的烈焰术士，性子和她的火一样急。她讨厌一切规矩，遇到难题时的办法通常是再加一把火。',
    mtg_nisha: '赞迪卡的妖精，能听见大地的脉动，唤醒山林为自己而战。她不善与人交谈，却愿为故乡的一草一木拼上性命。',
    mtg_ayeni: '纳雅的白毛狮族战士，因兄长遇害而踏上旅途。复仇的怒火平息之后，他成了疗愈同伴、引导后辈的良师。',
  },
  translate: { mtg_qianzhuo: '茜卓', mtg_nisha: '妮莎', mtg_ayeni: '阿耶尼' },
} satisfies Partial<CharacterPack>
