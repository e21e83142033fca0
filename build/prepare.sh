# Shared by ./start and ./test: installs what the project needs and builds what has changed.

if ! node -e 'const [a, b] = process.versions.node.split("."); process.exit(a > 20 || (a == 20 && b >= 19) ? 0 : 1)'; then
  echo 'Node.js 20.19 or newer is needed.' >&2
  exit 1
fi

if [ ! node_modules/.package-lock.json -nt package-lock.json ]; then
  npm ci --no-audit --no-fund
fi

build_app() {
  sources=(src plugins art build index.html kit.html vite.config.ts package-lock.json)
  [ -f .env ] && sources+=(.env)
  if [ ! -f dist/app/index.html ] || [ -n "$(find "${sources[@]}" -newer dist/app/index.html -print -quit)" ]; then
    npx vite build --logLevel warn
  fi
}
