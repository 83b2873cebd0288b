/**
 * Starts the commands of package.json, which are in `commands.mjs`, unless they cannot run here. This file also has to run on old versions of Node, so it
 * uses no new syntax.
 */
const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
const [strange] = /[#%?*]/.exec(process.cwd()) || [];

// These are also the versions that package.json allows, because some packages need them.
const isSupported = major > 22 || (major === 22 && minor >= 12) || (major === 20 && minor >= 19);

if (!isSupported) {
  console.error(`Node ${process.versions.node} is too old. Install the current version from https://nodejs.org.`);
  process.exitCode = 1;
} else if (strange) {
  console.error(`The path of this folder must not contain "${strange}". Rename it: ${process.cwd()}`);
  process.exitCode = 1;
} else void import('./commands.mjs');
