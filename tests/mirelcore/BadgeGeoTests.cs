/*
 * Guards the hand-written tables of BadgeGeo: where sprites lie in their two atlases, and where
 * they stand in the badge. AssertApart does the atlas checks for both sets, while the other tests
 * compare letters with their masks and with their neighbours. The tables are only read, so the
 * tests can run in any order.
 */
using Salon.Client.Mirel.Core;

namespace Salon.MirelCore.Tests;

public class BadgeGeoTests
{
    /// <summary>
    /// These share one 1024 × 512 atlas, so a table added to it must be listed here to be checked
    /// for overlaps.
    /// </summary>
    static IEnumerable<BadgeSprite> TextAtlas =>
    [
        .. BadgeGeo.Pieces, .. BadgeGeo.PieceMasks,
        .. BadgeGeo.Vonta, .. BadgeGeo.VontaMasks, .. BadgeGeo.VontaRules,
        .. BadgeGeo.Rusk, .. BadgeGeo.RuskMasks, .. BadgeGeo.RuskRules,
    ];

    static IEnumerable<BadgeSprite> Effects =>
        [BadgeGeo.Ball, BadgeGeo.Star, BadgeGeo.Glow, BadgeGeo.Glint, BadgeGeo.Pill, BadgeGeo.PillRing];

    [Fact]
    public void The_cells_of_an_atlas_are_inside_it_and_do_not_overlap()
    {
        AssertApart([.. TextAtlas], 1024, 512, 46);
        AssertApart([.. Effects], 512, 256, 6);
    }

    [Fact]
    public void A_mask_covers_its_letter()
    {
        var letters = BadgeGeo.Pieces.Concat(BadgeGeo.Vonta).Concat(BadgeGeo.Rusk);
        var masks = BadgeGeo.PieceMasks.Concat(BadgeGeo.VontaMasks).Concat(BadgeGeo.RuskMasks);
        // Masks must come in the order of their letters. With the suffix added and the atlas
        // position zeroed, the remaining fields have to be equal, so a mask of another size or
        // place fails.
        Assert.Equal(letters.Select(letter => letter with { Name = letter.Name + "_m", X = 0, Y = 0 }),
            masks.Select(mask => mask with { X = 0, Y = 0 }));
    }

    [Fact]
    public void Letters_run_from_left_to_right_and_the_rules_are_mirror_images()
    {
        foreach (var word in new[] { BadgeGeo.Pieces, BadgeGeo.Vonta, BadgeGeo.Rusk })
            Assert.Equal(word.OrderBy(letter => letter.Cx), word);
        foreach (var rules in new[] { BadgeGeo.VontaRules, BadgeGeo.RuskRules })
        {
            // Mirrored about x = 0: the centres have opposite signs, while height and size agree.
            // The two Px values add up to 1.
            Assert.Equal((-rules[1].Cx, rules[1].Cy, rules[1].Sx, rules[1].Sy), (rules[0].Cx, rules[0].Cy, rules[0].Sx, rules[0].Sy));
            Assert.Equal(1, rules[0].Px + rules[1].Px, 9);
        }
    }

    /// <summary>
    /// The count makes a change in the number of sprites visible. Cells are told apart by name, so
    /// two cells need different names to be compared.
    /// </summary>
    static void AssertApart(BadgeSprite[] cells, int width, int height, int count)
    {
        Assert.Equal(count, cells.Length);
        Assert.All(
            cells, cell => Assert.True(cell.X >= 0 && cell.Y >= 0 && cell.X + cell.W <= width && cell.Y + cell.H <= height, cell.Name));
        foreach (var a in cells)
        {
            foreach (var b in cells.Where(b => b.Name != a.Name))
            {
                // One side lying at or beyond the other's is enough, so cells may touch: a cell at
                // 0 with width 10 is apart from one at 10.
                bool apart = a.X + a.W <= b.X || b.X + b.W <= a.X || a.Y + a.H <= b.Y || b.Y + b.H <= a.Y;
                Assert.True(apart, $"{a.Name} overlaps {b.Name}");
            }
        }
    }
}
