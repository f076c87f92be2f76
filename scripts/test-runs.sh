# Runs the tests, as many runs at once as there are processors. The game has process-wide state, so tests can only run in
# parallel in separate processes: one for each project, and one for each family of tables.

EVERY_TABLE="FullyQualifiedName~.EveryTable."

results=$(mktemp -d)
trap 'rm -rf "$results"' EXIT
trap 'end_runs' INT TERM HUP
export SALON_RUNS=$results

families() { ls tests/client/games; }
is_family() { [ -d "tests/client/games/$1" ]; }
is_room() { grep -rqF "\"$1\"" tests/shared/games; }
has_tables() { grep -rqsP 'Habits\[\] All(?! => \[\];)' "tests/shared/games/$1"; }
family_filter() { echo "FullyQualifiedName~.Games.${1//_/}."; }

test_projects() {
    local project
    for project in tests/*/*.Tests.csproj; do
        project=$(basename "$project" .csproj)
        if [[ "${project,,}" == *"$1"* ]]; then echo "$project"; fi
    done
}

# run TITLE PROJECT [FILTER]
run() {
    while [ "$(jobs -pr | wc -l)" -ge "$(nproc)" ]; do wait -n; done
    (
        code=0
        $([ "$2" != Salon.Platform.Tests ] || echo in_own_network) timeout "${LONGEST_RUN:-3000}" \
            dotnet test "artifacts/bin/$2/release/$2.dll" ${3:+--filter "$3"} --logger "console;verbosity=minimal" \
            > "$results/$1" 2>&1 || code=$?
        echo "$code" > "$results/$1.code"
    ) &
}

# Ends everything that was started, even what runs in a session of its own.
end_runs() {
    trap '' INT TERM HUP
    export -n SALON_RUNS
    kill $(jobs -pr) 2> /dev/null || true
    end_all "SALON_RUNS=$results"
    exit 130
}

check_whitespace() {
    quietly dotnet format whitespace --folder --verify-no-changes --exclude artifacts assets ||
        fail "Fix the formatting with: dotnet format whitespace --folder --exclude artifacts assets"
}

check_merge_markers() {
    local left
    left=$(grep -rnIE '^(<<<<<<< |=======$|>>>>>>> )' --exclude-dir={artifacts,node_modules,.git} .) || return 0
    fail "A merge has left these lines:"$'\n'"$left"
}

run_family() {
    local filter
    filter=$(family_filter "$1")
    if has_tables "$1"; then filter+="|$EVERY_TABLE"; fi
    SALON_TABLES=$1 run "$1" Salon.Client.Tests "$filter"
}

run_project() {
    [ "$1" = Salon.Client.Tests ] || { run "$1" "$1"; return; }
    local family rest=${EVERY_TABLE/\~/!\~}
    for family in $(families); do
        rest+="&$(family_filter "$family" | sed 's/~/!~/')"
    done
    run "$1" "$1" "$rest"
    for family in $(families); do
        run_family "$family"
    done
}

# Waits for all runs and prints the results.
report() {
    wait
    local passed=0 failed=0 code log bad good took
    # "Passed!  - Failed:     0, Passed:    12, Skipped:     0, Total:    12, Duration: 41 ms - Salon.Engine.Tests.dll (net10.0)"
    local figures='s/^(Passed|Failed)! +- Failed: +([0-9]+), Passed: +([0-9]+),.*Duration: (.*) - .*/\2 \3 \4/p'
    for code in "$results"/*.code; do
        log=${code%.code}
        read -r bad good took <<< "$(sed -nE "$figures" "$log" | tail -1)"
        bad=${bad:-0} good=${good:-0}
        if [ "$(cat "$code")" -ne 0 ]; then
            [ "$bad" -gt 0 ] || bad=1
            cat "$log"
        fi
        printf '%-28s %5d passed %5d failed   %s\n' "$(basename "$log")" "$good" "$bad" "$took"
        passed=$((passed + good)) failed=$((failed + bad))
    done
    echo "$passed passed, $failed failed"
    [ "$failed" -eq 0 ]
}
