#!/usr/bin/env dotnet
#:project ../client/art/Salon.Art.csproj

// Writes the sounds of the house as WAV files:  scripts/write-sounds.cs <folder> [part of a path]
using Salon.Client.Art.Sounds;

if (args is not [var folder, .. var rest])
{
    Console.Error.WriteLine("Which folder shall the sounds go to?");
    return 2;
}
SoundFiles.Write(folder, rest.FirstOrDefault() ?? "");
return 0;
