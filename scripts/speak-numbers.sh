#!/usr/bin/env bash
# Records the croupier's voice into assets/voice, then checks with a speech recogniser that every call-out can be
# understood as it sounds at the tables.
set -euo pipefail
cd "$(dirname "$0")/.."
. scripts/prepare.sh
need_packages festival festvox-us-slt-hts pocketsphinx pocketsphinx-en-us ffmpeg
need_tools

units=(zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen
    eighteen nineteen)
tens=([2]=twenty [3]=thirty)

# words FILE: prints the words spoken in it.
words() {
    case $1 in
        00) echo double zero ;;
        [0-9]*) if [ "$1" -lt 20 ]; then echo "${units[$1]}"; else
            echo "${tens[$1 / 10]}$([ $(($1 % 10)) -eq 0 ] || echo " ${units[$1 % 10]}")"; fi ;;
        *) echo "${1//-/ }" ;;
    esac
}

folder=$(mktemp -d)
trap 'rm -rf "$folder"' EXIT

trimmed=silenceremove=start_periods=1:start_threshold=-60dB,areverse
mkdir -p assets/voice
for file in {0..36} 00 bonus free-spins; do
    text=$(words "$file") skip=0
    # Spoken alone, its T is inaudible.
    if [ "$file" = 2 ]; then text="it is two" skip=0.435; fi
    echo "$text" | text2wave -eval "(voice_cmu_us_slt_arctic_hts)" -o "$folder/spoken.wav"
    ffmpeg -loglevel error -y -ss "$skip" -i "$folder/spoken.wav" -af "highpass=f=100,$trimmed,$trimmed,afade=d=0.003" \
        -ar 16000 -ac 1 -fflags +bitexact "assets/voice/$file.wav"
done

misheard=0
model=/usr/share/pocketsphinx/model/en-us
cat > "$folder/grammar" << 'END'
#JSGF V1.0;
grammar callouts;
<unit> = one | two | three | four | five | six | seven | eight | nine;
public <callout> = zero | <unit> | ten | eleven | twelve | thirteen | fourteen | fifteen | sixteen | seventeen | eighteen
    | nineteen | (twenty | thirty) [<unit>] | double zero | bonus | free spins;
END
for clips in AudioClips Roulette12 WheelofRichesAudio; do
    scripts/write-sounds.cs "$folder" "$clips"
    for clip in "$folder/$clips"/*.wav; do
        name=$(basename "$clip" .wav)
        case $clips/$name in
            AudioClips/37) said=$(words 00) ;;
            */37) said=$(words bonus) ;;
            */38) said=$(words free-spins) ;;
            *) said=$(words "$name") ;;
        esac
        ffmpeg -loglevel error -y -i "$clip" -af adelay=300:all=1,apad=pad_dur=0.3 -ar 16000 -ac 1 -fflags +bitexact "$folder/clip.wav"
        heard=$(pocketsphinx_continuous -infile "$folder/clip.wav" -hmm "$model/en-us" -dict "$model/cmudict-en-us.dict" \
            -jsgf "$folder/grammar" 2> /dev/null | xargs)
        [ "$heard" = "$said" ] || { echo "$clips/$name says \"$said\", but was understood as \"$heard\""; misheard=$((misheard + 1)); }
    done
done
[ "$misheard" -eq 0 ] && echo "Every call-out was understood."
