# Shared by the commands in the root folder: installs what is missing, and builds only after changes.
# Source it from the project's root folder.

export DOTNET_CLI_UI_LANGUAGE=en DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

WINDOW_PACKAGES="libgl1 libegl1 libgl1-mesa-dri libx11-6 libxext6 libxcursor1 libxrandr2 libwayland-client0 libwayland-cursor0 \
    libwayland-egl1 libxkbcommon0 libdecor-0-plugin-1-cairo libfontconfig1"
VIRTUAL_SCREEN_PACKAGES="xvfb xauth xdotool iproute2"
TEST_PACKAGES="$WINDOW_PACKAGES $VIRTUAL_SCREEN_PACKAGES openbox weston x11-xserver-utils xclip ffmpeg"

fail() {
    echo "$*" >&2
    exit 1
}

# Runs a command and shows its output only if it fails.
quietly() {
    local said
    said=$("$@" 2>&1) || { echo "$said" >&2; return 1; }
}

is_installed() { dpkg-query -W -f '${Status}' "$1" 2> /dev/null | grep -q 'ok installed'; }

# Installs those of the given Debian packages that are missing. Other systems may have dpkg, too, but it isn't installed by itself.
need_packages() {
    command -v apt-get > /dev/null && is_installed dpkg || return 0
    local missing=() package
    for package in "$@"; do
        is_installed "$package" || missing+=("$package")
    done
    [ ${#missing[@]} -eq 0 ] && return 0

    local become=""
    if [ "$(id -u)" -ne 0 ]; then
        command -v sudo > /dev/null || fail "Missing packages. Install them as root: apt-get install ${missing[*]}"
        become=sudo
    fi
    echo "Installing ${missing[*]} ..."
    local install="$become env DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends ${missing[*]}"
    # The package lists may be missing or out of date.
    quietly $install 2> /dev/null || { quietly $become apt-get update && quietly $install; } ||
        fail "These packages could not be installed: ${missing[*]}"
}

need_tools() {
    command -v dotnet > /dev/null || fail "The .NET SDK 10 is missing."
    command -v npm > /dev/null || fail "Node.js with npm is missing: it installs the fonts and icons."
    alone install_assets
}

# Runs a command under a lock, so that only one process at a time sets up this checkout.
alone() {
    { mkdir -p artifacts && touch artifacts/setup.lock; } 2> /dev/null ||
        fail "This folder can't be written to, but the game is built in it."
    {
        flock -n 9 || { echo "Waiting for another process to finish setting up ..."; flock 9; }
        "$@" 9>&-
    } 9> artifacts/setup.lock
}

# The marker file is written last, so that an interrupted installation is repeated.
install_assets() {
    [ assets/package-lock.json -nt assets/node_modules/.complete ] || return 0
    echo "Installing fonts and icons ..."
    (cd assets && quietly npm ci --prefer-offline --no-audit --no-fund) || fail "The fonts and icons could not be installed."
    touch assets/node_modules/.complete
}

# unchanged_since FILE: succeeds if no source is newer than the file.
unchanged_since() {
    [ -f "$1" ] && [ -z "$(find */ Directory.* *.slnx *.txt \
        \( -name artifacts -o -name node_modules -o -name scripts \) -prune -o \
        -not -name '*.md' -newer "$1" -print -quit)" ]
}

# fresh NAME: succeeds if nothing has changed since that build.
fresh() {
    unchanged_since "artifacts/built-$1"
}

# build NAME COMMAND ...: makes a release build, unless nothing has changed.
build() {
    alone build_unless_fresh "$@"
}

# The file artifacts/building exists during a build, and stays if it was interrupted or a source was saved meanwhile.
build_unless_fresh() {
    local name=$1 succeeded=true
    shift
    fresh "$name" && return 0
    [ ! -f artifacts/building ] || discard_last_build
    touch artifacts/building
    if [ -d artifacts/obj ]; then echo "Building ..."; else echo "Building; the first time takes about a minute ..."; fi
    quietly env SALON_BUILDS="$PWD" "$@" -c Release -v q -m:2 -nodeReuse:false -p:SharedCompilationId="$(compiler_id)" ||
        succeeded=false
    if unchanged_since artifacts/building; then
        if $succeeded; then mv artifacts/building "artifacts/built-$name"; else rm artifacts/building; fi
    fi
    $succeeded || fail "The build failed."
}

# This checkout has a compiler server of its own, which can be ended without harm to other builds.
compiler_id() {
    echo "salon-$(id -u)-$(pwd | cksum | cut -d ' ' -f 1)"
}

# An output may be newer than a source and still lack its last change: if the source was saved after the compiler had
# read it, or if the compiler went on after an interruption. MSBuild would keep such an output.
discard_last_build() {
    end_all "SALON_BUILDS=$PWD"
    find artifacts -type f -path 'artifacts/obj/*' -newer artifacts/building -delete
}

# end_all VARIABLE=VALUE: ends all processes that have this in their environment, and waits until they are gone.
end_all() {
    local processes signal tries=0
    while processes=$(grep -slzxF "$1" /proc/[0-9]*/environ | cut -d / -f 3 || true) && [ -n "$processes" ]; do
        # Those that can clean up have two seconds for it.
        if [ $((tries += 1)) -le 40 ]; then signal=TERM; else signal=KILL; fi
        kill -$signal $processes 2> /dev/null || true
        sleep 0.05
    done
}

build_all() {
    build all dotnet build Salon.slnx
}

build_project() {
    fresh all || build "$(basename "$1" .csproj)" dotnet build "$1"
}

# build_program NAME PROJECT: compiles ahead of time into artifacts/NAME, so that the game doesn't stutter when code first runs.
build_program() {
    build "$1" dotnet publish "$2" --use-current-runtime --no-self-contained -p:PublishReadyToRun=true -o "artifacts/$1"
}

# For software rendering: without these limits, Mesa allocates its memory from the system again for each draw, which is
# several times slower.
DRAWING_LIMITS="MALLOC_MMAP_THRESHOLD_=67108864 MALLOC_TRIM_THRESHOLD_=268435456"

# Runs a command on a virtual screen.
on_virtual_screen() {
    env SDL_VIDEO_DRIVER=x11 $DRAWING_LIMITS xvfb-run -a -s "-screen 0 1920x1080x24 -nolisten tcp" "$@"
}

# The house's port is fixed, so a command that starts a house runs in its own network namespace if the system allows it.
# It then doesn't conflict with a running game.
in_own_network() {
    local lo_up='PATH=$PATH:/usr/sbin ip link set lo up'
    if unshare -rn sh -c "$lo_up" 2> /dev/null; then unshare -rn sh -c "$lo_up"' && exec "$@"' - "$@"; else "$@"; fi
}
