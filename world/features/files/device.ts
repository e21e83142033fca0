/*
 * Stands in for the phone's storage and package services. The application writes a package into
 * the browser's private file system, and versionCodeOf reads the build from its first line. An
 * installation then asks the user, records the build and reloads the page.
 */
import type { DeviceFeature } from '../../page/device.ts';
import { argument, failure } from '../../page/methods.ts';
import { showSheet } from '../../page/sheet.ts';

declare module '../../page/device.ts' {
  interface DeviceSettings {
    /** The room that the phone says it has; without it, the browser's own. */
    freeBytes: number;
    /** Of the application's package. */
    installedBuild: number;
  }
}

/** Reads the package where the application has put it. */
async function versionCodeOf(args: unknown): Promise<number | undefined> {
  // The last part of the path is the file, the others are folders. Nothing is created on the way,
  // so a missing folder or file rejects.
  const names = argument(args, 'path', 'string').split('/');
  let folder = await navigator.storage.getDirectory();
  for (const name of names.slice(0, -1)) folder = await folder.getDirectoryHandle(name);
  const file = await (await folder.getFileHandle(names.at(-1) ?? '')).getFile();
  // Reads just the first 40 bytes, as a package can be megabytes long. "versionCode=101" and a
  // line break give 101; without a match the NaN turns into undefined.
  return Number(/^versionCode=(\d+)\n/.exec(await file.slice(0, 40).text())?.[1]) || undefined;
}

export const device: DeviceFeature = (phone) => {
  // The application is paused while the sheet is open. Any choice but install resumes it and
  // leaves the build as it was.
  async function showInstaller(installedBuild: number) {
    phone.set({ lifecycle: 'paused' });
    const choice = await showSheet(
      'Tavermo',
      ['cancel', 'install'],
      `Update this app to build ${installedBuild}?`,
    );
    if (choice !== 'install') return phone.set({ lifecycle: 'resumed' });
    // Must come before the reload, which ends this page's script.
    phone.set({ installedBuild });
    location.reload();
  }

  return {
    channels: {
      'brenlow.messages.storage_space_native.StorageSpaceNativeApi.freeBytes': {
        send() {
          const { freeBytes } = phone.state;
          if (freeBytes === undefined) throw failure('missing_plugin', 'The browser knows best');
          return [freeBytes];
        },
      },
      package_manager: {
        async getPackageArchiveInfo(args) {
          const versionCode = await versionCodeOf(args);
          return versionCode ? { versionCode } : null;
        },
      },
      package_installer: {
        async installApk(args) {
          const build = await versionCodeOf(args);
          if (!build) throw failure('invalid_package', 'There was a problem parsing the package');
          // Not awaited: the call is answered at once, while the sheet still waits for the user.
          void showInstaller(build);
          return null;
        },
      },
    },
  };
};
