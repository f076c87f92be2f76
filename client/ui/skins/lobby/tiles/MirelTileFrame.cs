/*
 * Draws a gold ring and four corner brackets over a tile. Add creates the pictures in white, and
 * SetAlpha then gives them their gold, with one alpha for the ring and another for the brackets.
 * MirelTileHover calls SetAlpha again to light the ring.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// The gold outline of a large tile, with a bracket in each corner.
public sealed class MirelTileFrame : Component
{
    static readonly Vector2[] corners = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];

    public Picture Ring { get; private set; } = null!;
    public Picture[] Brackets { get; private set; } = [];

    public static MirelTileFrame Add(NodeRect tile, float ringAlpha, float bracketAlpha)
    {
        var frame = MirelLobbyUi.Layer("TileFrame", tile).Node.Add<MirelTileFrame>();
        frame.Ring = MirelWidgets.Ring(frame.Rect, 14, Color.White, 1.5f, 0, "Ring");
        frame.Brackets = [.. corners.Select(frame.AddBracket)];
        frame.SetAlpha(ringAlpha, bracketAlpha);
        return frame;
    }

    public void SetAlpha(float ringAlpha, float bracketAlpha)
    {
        Ring.Color = MirelTheme.Gold300.WithAlpha(ringAlpha);
        foreach (var bracket in Brackets)
            bracket.Color = MirelTheme.Gold300.WithAlpha(bracketAlpha);
    }

    /// Mirrored at its own corner, so that it points inwards.
    Picture AddBracket(Vector2 corner, int index)
    {
        var bracket = MirelWidgets.Img($"Bracket{index}", Rect, MirelArt.TileBracket, Color.White);
        MirelWidgets.Place(bracket.Rect, corner, Vector2.Zero, Vector2.Zero, new(32));
        // Maps 0 to 1 and 1 to -1 on each axis: the bottom right corner (1, 0) gives (-1, 1),
        // which flips the bracket sideways around its pivot.
        bracket.Node.LocalScale = new(Vector2.One - 2 * corner, 1);
        return bracket;
    }
}
