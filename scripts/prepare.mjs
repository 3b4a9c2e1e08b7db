/** What the commands in this folder need first. Plain Node.js, as it runs before anything is installed. */
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

const readJson = (path) => JSON.parse(readFileSync(join(root, path), 'utf8'));

/** Runs npm with the given arguments and tells whether it succeeded. */
export function npm(...args) {
  const options = { cwd: root, stdio: 'inherit' };
  const ownPath = process.env.npm_execpath;
  const result = ownPath?.endsWith('.js')
    ? spawnSync(process.execPath, [ownPath, ...args], options)
    : spawnSync('npm', args, { ...options, shell: process.platform === 'win32' });
  if (result.signal === 'SIGINT') process.exit(130);
  return result.status === 0;
}

/** Installs what is missing and packs the art that has changed. */
export async function prepare() {
  install();
  await needArt();
}

export function install() {
  process.chdir(root);
  checkNode();
  if (!isInstalled()) {
    console.log('Installing the dependencies…');
    if (!npm('ci', '--include=dev')) stop('The dependencies could not be installed: see above.');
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

function checkNode() {
  const needed = readJson('package.json').engines.node.replace('>=', '');
  if (process.versions.node.localeCompare(needed, 'en', { numeric: true }) < 0) {
    stop(`This project needs Node.js ${needed} or later; this is ${process.versions.node}.`);
  }
}

function isInstalled() {
  const { packages } = readJson('package-lock.json');
  return Object.keys({ ...packages[''].dependencies, ...packages[''].devDependencies }).every((name) => {
    const folder = `node_modules/${name}`;
    const manifest = `${folder}/package.json`;
    return existsSync(join(root, manifest)) && readJson(manifest).version === packages[folder].version;
  });
}

function stop(message) {
  console.error(message);
  process.exit(1);
}
