/** Options that npm keeps for itself when they come without "--" before them. */
const KEPT = ['port', 'branded', 'seed', 'global'];

/** Says how a command is used, and ends, unless the options that follow it are as allowed. */
export function checkOptions(usage, allowed = /^$/) {
  const options = process.argv.slice(2);
  const wantsHelp = options.includes('--help') || options.includes('-h');
  const isKept = KEPT.some((name) => process.env[`npm_config_${name}`]);
  if (!wantsHelp && !isKept && allowed.test(['', ...options].join(' '))) return;
  console.error(`Usage: ${usage}`);
  process.exit(wantsHelp ? 0 : 1);
}
