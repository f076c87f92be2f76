#!/usr/bin/env dotnet
#:project ../client/art/Salon.Art.csproj

// Writes the game's sounds as WAV files:  scripts/write-sounds.cs <folder> [part of a path]
using Salon.Client.Art.Sounds;

if (args is not [var folder, .. var rest])
{
    Console.Error.WriteLine("Usage: scripts/write-sounds.cs <folder> [part of a path]");
    return 2;
}
SoundFiles.Write(folder, rest.FirstOrDefault() ?? "");
return 0;
