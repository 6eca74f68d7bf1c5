// Builds all that users get, for both editions: the browser app, the phones' bundles and the native hosts.
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { installPackages, root } from './install.mjs';

installPackages();
console.log(readFileSync, cpSync, mkdtempSync, rmSync, symlinkSync, root);
