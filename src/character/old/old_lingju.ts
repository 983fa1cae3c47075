export const old_lingju: Character = {
  entry: ['female', 'qun', 3, ['jieyuan', 'fenxin_old']],
  // The skill depends on roles.
  filter: (mode) => mode === 'identity',
  texts: { old_lingju: '旧灵雎' },
}
