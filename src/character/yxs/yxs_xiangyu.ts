export const yxs_xiangyu: Character = {
  entry: ['male', 'shu', 4, ['wushuang', 'ciqiu']],
  intro:
    '名籍，字羽，下相人，楚国名将项燕之孙，力能扛鼎。秦末随叔父项梁起兵，在巨鹿破釜沉舟，大破秦军主力，自立为西楚霸王，分封诸侯。此后与刘邦相争四年，兵败垓下，因无颜再见江东父老，在乌江边自刎。',
  texts: {
    yxs_xiangyu: '项羽',
  },
}
