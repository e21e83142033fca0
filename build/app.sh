#!/usr/bin/env bash
# Builds the application of FLAVOR if a source or a build value has changed, and prints where it lies.
set -euo pipefail
cd "$(dirname "$0")/.."
flavor="${FLAVOR:-direct}"
[ "$flavor" = direct ] && app=dist/app || app="dist/$flavor"

# Tests ask side by side: one builds, the others wait.
mkdir -p dist
exec 9>dist/.lock
if command -v flock >/dev/null; then flock 9; fi

sources=(src plugins art public build index.html kit.html vite.config.ts package-lock.json)
[ -f .env ] && sources+=(.env)
# The build values of the environment, as a checksum: some of them are keys.
values="$(env | { grep -E "^($(paste -sd'|' build/values.txt)|RELEASE|(APPSFLYER|TIKTOK|USERX)_[^=]*)=" || true; } | sort | cksum)"
if [ "$(cat "$app/.built" 2>/dev/null)" != "$values" ] || [ -n "$(find "${sources[@]}" -newer "$app/.built" ! -name '*.test.*' -print -quit)" ]; then
  echo 'Building the application…' >&2
  # Dated before the build, so that an edit during it counts as a change.
  echo "$values" >dist/.building
  NODE_ENV=production node_modules/.bin/vite build --logLevel warn >&2
  mv dist/.building "$app/.built"
fi
echo "$PWD/$app"
