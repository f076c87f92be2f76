/*
 * Composes a tile for each table room out of felt, picture and fade, two tiles to a row.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// The lobby's pictures of the tables, on the same felt as in the lobby.
public sealed class TablePicturePage : KitPage
{
    /// <summary>
    /// Matched by index to MirelAssets.TableRooms, so a room added there needs a jewel here, or
    /// Build throws.
    /// </summary>
    static readonly Jewel[] felts = [Jewel.Sapphire, Jewel.Emerald, Jewel.Bronze, Jewel.Ruby];

    public override string Name => "Table pictures";

    protected override void Build(NodeRect page)
    {
        for (int i = 0; i < MirelAssets.TableRooms.Length; i++)
        {
            string room = MirelAssets.TableRooms[i];
            var cell = Cell(page, room, 80 + 580 * (i % 2), 90 + 300 * (i / 2), 540, 216);
            var tint = MirelArt.FeltTint(felts[i]);
            MirelWidgets.Stretch(MirelWidgets.Img("Felt", cell, MirelArt.Felt, tint).Rect, 0);
            MirelWidgets.Stretch(MirelWidgets.Img("Table", cell, MirelTheme.TableArt(room), Color.White).Rect, 0);
            // Added last, to lie over the picture. It uses the felt's own tint, 0.92 strong at the
            // left edge and gone at 55% of the width, so the picture seems to emerge from the
            // felt.
            MirelWidgets.Stretch(MirelHorizontalFade.Create(cell, tint, [0, 0.22f, 0.55f, 1], [0.92f, 0.75f, 0, 0]).Rect, 0);
        }
    }
}
