# Sourced by the other commands: goes to the root of the repository and installs what is missing.
set -euo pipefail
cd "$(dirname "${BASH_SOURCE[0]}")/.."
export CI=1 EXPO_OFFLINE=1 EXPO_NO_TELEMETRY=1 EXPO_NO_DOTENV="${EXPO_NO_DOTENV:-0}"

stop() {
  echo "$1" >&2
  exit 1
}

command -v node >/dev/null || stop 'Node is missing: install Node.js 20 or newer.'
[ "$(node -p 'parseInt(process.versions.node)')" -ge 20 ] || stop "Node $(node --version) is too old: install Node.js 20 or newer."

# What the packages were installed by lies beside them: a difference means that something is missing.
wanted() { cat package-lock.json patches/*; }
if ! wanted | cmp -s - node_modules/.installed; then
  echo 'Installing packages…'
  npm ci --no-audit --no-fund --loglevel=error || stop 'The packages could not be installed: is the npm registry within reach?'
  wanted >node_modules/.installed
fi

find_chromium() {
  local name
  for name in "${CHROMIUM:-}" chromium-headless-shell chromium chromium-browser google-chrome google-chrome-stable; do
    [ -n "$name" ] && command -v "$name" && return
  done
  return 1
}

# The browser for tests and measurements: the system's own, or the system's package where we may install it.
# The one without a window needs no second process to draw it, so tests take a third less time.
need_chromium() {
  CHROMIUM=$(find_chromium) && export CHROMIUM && return
  if command -v apt-get >/dev/null && [ "$(id -u)" = 0 ]; then
    echo 'Installing Chromium…'
    export DEBIAN_FRONTEND=noninteractive
    { apt-get update -qq && { apt-get install -y -qq chromium-headless-shell || apt-get install -y -qq chromium; }; } >/dev/null || true
  fi
  CHROMIUM=$(find_chromium) || stop 'Chromium is missing: install it, or name it in CHROMIUM.'
  export CHROMIUM
}

build_web() {
  npx expo export --platform web --output-dir "${1:-dist/web}" >dist.log 2>&1 || { cat dist.log >&2; stop 'The app could not be built for the browser.'; }
}
