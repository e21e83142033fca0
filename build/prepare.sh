# Shared by ./start and ./test: installs what the project needs.

if ! node -e 'const [a, b] = process.versions.node.split("."); process.exit(a > 20 || (a == 20 && b >= 19) ? 0 : 1)'; then
  echo 'Node.js 20.19 or newer is needed.' >&2
  exit 1
fi

if [ ! node_modules/.package-lock.json -nt package-lock.json ]; then
  echo 'Installing the packages…' >&2
  npm ci --no-audit --no-fund
fi
