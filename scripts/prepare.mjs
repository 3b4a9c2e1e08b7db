/** What the commands in this folder need first. Plain Node.js, as it runs before anything is installed. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

const readJson = (path) => JSON.parse(readFileSync(join(root, path), 'utf8'));

/** Runs npm with the given arguments and tells whether it succeeded. */
export async function npm(...args) {
  const options = { cwd: root, stdio: 'inherit' };
  const ownPath = process.env.npm_execpath;
  const run = ownPath?.endsWith('npm-cli.js')
    ? spawn(process.execPath, [ownPath, ...args], options)
    : spawn('npm', args, { ...options, shell: process.platform === 'win32' });
  // After Ctrl-C, npm by itself would go on installing for a while, and spoil what the next start installs.
  const end = () => {
    run.kill('SIGKILL');
    process.exit(130);
  };
  process.once('SIGINT', end);
  const [code] = await once(run, 'exit');
  process.off('SIGINT', end);
  return code === 0;
}

/** Installs what is missing and packs the art that has changed. */
export async function prepare() {
  await install();
  await needArt();
}

export async function install() {
  process.chdir(root);
  checkNode();
  if (!isInstalled()) {
    console.log('Installing the dependencies…');
    if (!(await npm('ci', '--include=dev'))) stop('The dependencies could not be installed: see above.');
  }
}

export async function needArt() {
  if (!(await packArt())) stop('The art could not be packed: see above.');
}

/** `npm run art` without npm, which would take longer than a run with nothing to do. Tells whether it succeeded. */
export async function packArt() {
  const packer = spawn(process.execPath, ['--import', 'tsx', 'art/pack/main.ts'], { cwd: root, stdio: 'inherit' });
  const [code] = await once(packer, 'exit');
  return code === 0;
}

/** With any other version, npm would leave out the part of Vite that is made for this machine, and not add it later. */
function checkNode() {
  const ranges = readJson('package.json').engines.node;
  const [major, minor] = process.versions.node.split('.').map(Number);
  const suits = [...ranges.matchAll(/(\^|>=)(\d+)\.(\d+)/g)].some(([, sign, from, least]) =>
    major === Number(from) ? minor >= Number(least) : sign === '>=' && major > Number(from),
  );
  if (!suits) stop(`This project needs a Node.js version of ${ranges}; this is ${process.versions.node}.`);
}

/** By the list that npm writes at the end: an installation that was cut off has none. */
function isInstalled() {
  const list = 'node_modules/.package-lock.json';
  if (!existsSync(join(root, list))) return false;
  const installed = readJson(list).packages;
  const { packages } = readJson('package-lock.json');
  return Object.keys({ ...packages[''].dependencies, ...packages[''].devDependencies })
    .map((name) => `node_modules/${name}`)
    .every((folder) => installed[folder]?.version === packages[folder].version);
}

function stop(message) {
  console.error(message);
  process.exit(1);
}
