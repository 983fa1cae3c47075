export const old_lingju: Character = {
  entry: ['female', 'qun', 3, ['jieyuan', 'fenxin_old']],
  // The skill 焚心 needs the roles of the role game.
  filter: (mode) => mode === 'identity',
  texts: { old_lingju: '旧灵雎' },
}
