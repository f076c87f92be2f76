/*
 * Holds the two teams and the traits from which their players are drawn. A player's number is the
 * position in Team.Players, and 0 is the captain. The face, gear and headgear drawings read a
 * Cricketer's traits, while Team gives the colours and the points of the star. Both puts the teams
 * in the order by which the rest of the game picks them.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCricket;

/// <summary>
/// Each team uses each of these eleven once, which is what keeps the outlines distinct. Giving two
/// players of a team the same value breaks that.
/// </summary>
public enum Headgear { Cap, HoopedCap, Helmet, SunHat, Turban, Parting, Curls, Bald, Quiff, Bob, Mane }

/// <summary>
/// Goatee, Short and Long bring a moustache as well as a beard.
/// </summary>
public enum Whiskers { None, Pencil, Handlebar, Goatee, Short, Long }

public enum Gear { None, Bat, Ball, Gloves, Cup, Stump }

public enum Dress { Sweater, Blazer, Shirt }

/// Skin and Hair are indexes of tones, from the lightest skin and the darkest hair. Jaw goes from 0, pointed, to 1, square.
public sealed record Cricketer(string Name, Headgear Head, Whiskers Whiskers, Gear Gear, Dress Dress, int Skin, int Hair, float Jaw,
    float Tilt)
{
    /// <summary>
    /// Set in an initializer by the few who wear them, so the other entries needn't mention it.
    /// </summary>
    public bool Glasses { get; init; }
}

/// <summary>
/// Players needs eleven entries in the order of their numbers, because portraits and names are
/// looked up by position.
/// </summary>
public sealed record Team(string Name, SKColor Color, SKColor Trim, int StarPoints, Cricketer[] Players)
{
    /// <summary>
    /// Runs from the team colour to a darker tone of it, and is made anew at each read.
    /// </summary>
    public Gradient Enamel => new(Color, Color.Darkened(0.55f));
}

public static class Teams
{
    /// The same numbers in both teams, so that a chip's position on the empty side never changes.
    public static bool IsLeftHanded(int number) => number is 3 or 4 or 8;

    /// <summary>
    /// The last four values are Skin, Hair, Jaw and Tilt. ORLIN, player 0, has the lightest skin,
    /// hair tone 1, a nearly square jaw of 0.9 and no tilt. In both teams the captain holds the
    /// cup, and captains and glove wearers are the ones with a Tilt of 0.
    /// </summary>
    public static readonly Team Velmora = new("VELMORA", Palette.Hex(0x173A78), Palette.Hex(0xF0CB72), 4,
    [
        new("ORLIN", Headgear.Cap, Whiskers.Handlebar, Gear.Cup, Dress.Blazer, 0, 1, 0.9f, 0),
        new("TAVISH", Headgear.Helmet, Whiskers.None, Gear.Bat, Dress.Shirt, 2, 0, 0.6f, 4),
        new("JORAV", Headgear.Turban, Whiskers.Long, Gear.Ball, Dress.Sweater, 2, 0, 0.6f, -3),
        new("QUILL", Headgear.Parting, Whiskers.Pencil, Gear.Bat, Dress.Sweater, 0, 0, 0.3f, -5),
        new("BEXO", Headgear.Curls, Whiskers.None, Gear.Ball, Dress.Shirt, 4, 0, 0.5f, 5),
        new("MABRY", Headgear.SunHat, Whiskers.Short, Gear.None, Dress.Sweater, 1, 2, 0.8f, -6),
        new("PELL", Headgear.HoopedCap, Whiskers.None, Gear.Gloves, Dress.Sweater, 1, 1, 0.4f, 0),
        new("ISOLA", Headgear.Bob, Whiskers.None, Gear.Bat, Dress.Shirt, 1, 0, 0, 6),
        new("DUNMO", Headgear.Bald, Whiskers.Goatee, Gear.Stump, Dress.Sweater, 3, 0, 1, -3),
        new("FENWY", Headgear.Quiff, Whiskers.None, Gear.None, Dress.Blazer, 0, 3, 0.3f, 4) { Glasses = true },
        new("RASKO", Headgear.Mane, Whiskers.Handlebar, Gear.Ball, Dress.Sweater, 1, 2, 0.7f, -4),
    ]);

    /// <summary>
    /// Player numbers match across the teams but the people don't: 3 is QUILL in Velmora and HOBB
    /// here. A change of order here moves a player to another field and number.
    /// </summary>
    public static readonly Team Askarin = new("ASKARIN", Palette.Hex(0x8C1830), Palette.Hex(0xF4E6CB), 8,
    [
        new("ZORAK", Headgear.Turban, Whiskers.Handlebar, Gear.Cup, Dress.Blazer, 3, 4, 0.8f, 0),
        new("LUMLY", Headgear.SunHat, Whiskers.None, Gear.Bat, Dress.Shirt, 4, 0, 0.5f, 5),
        new("CORVO", Headgear.Mane, Whiskers.Goatee, Gear.Bat, Dress.Sweater, 2, 0, 0.4f, -4),
        new("HOBB", Headgear.Bald, Whiskers.Long, Gear.Ball, Dress.Shirt, 0, 2, 1, 3),
        new("NERYS", Headgear.Bob, Whiskers.None, Gear.Ball, Dress.Sweater, 0, 3, 0, -6),
        new("ODARO", Headgear.Cap, Whiskers.Short, Gear.Gloves, Dress.Sweater, 4, 0, 0.8f, 0),
        new("WYVEL", Headgear.Parting, Whiskers.Handlebar, Gear.Stump, Dress.Blazer, 1, 4, 0.6f, 4) { Glasses = true },
        new("KESTO", Headgear.Helmet, Whiskers.Pencil, Gear.Bat, Dress.Sweater, 0, 1, 0.9f, -4),
        new("AMRIC", Headgear.Quiff, Whiskers.Short, Gear.Ball, Dress.Shirt, 2, 0, 0.6f, 5),
        new("TOLLY", Headgear.Curls, Whiskers.Pencil, Gear.None, Dress.Sweater, 0, 2, 0.3f, -5),
        new("SEVRIN", Headgear.HoopedCap, Whiskers.Goatee, Gear.Bat, Dress.Blazer, 3, 0, 0.5f, 3),
    ]);

    /// <summary>
    /// Must stay below the two teams: static fields are set from top to bottom, and further up it
    /// would hold nulls. Index 0 is Velmora, the team shown at the start, and TeamView finds the
    /// other team as 1 - index, so there have to be exactly two.
    /// </summary>
    public static readonly Team[] Both = [Velmora, Askarin];
}
