/*
 * Shows the pictures of MirelAssets.Badge in a grid of six columns, each captioned with the last
 * part of its path.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public sealed class BadgeArtPage : KitPage
{
    public override string Name => "Badge art";

    protected override void Build(NodeRect page)
    {
        for (int i = 0; i < MirelAssets.Badge.Length; i++)
        {
            string path = MirelAssets.Badge[i];
            // Index 7 falls in the second column of the second row, at 260, 390.
            var cell = Cell(page, path[(path.LastIndexOf('/') + 1)..], 60 + 200 * (i % 6), 90 + 300 * (i / 6), 180, 220);
            var picture = MirelWidgets.Img("Picture", cell, MirelBadgeArt.Whole(path), Color.White);
            picture.KeepsAspect = true;
            MirelWidgets.Stretch(picture.Rect, 0);
        }
    }
}
