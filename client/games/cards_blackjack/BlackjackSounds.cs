/*
 * Gives the blackjack code its sound paths; doubling plays the same chip as clipSound.
 */
namespace Salon.Client.CardsBlackjack;

static class BlackjackSounds
{
    public const string
        clipSound = "Table/chip", hitSound = "Table/tap", standSound = "Table/wipe", doubleSound = clipSound,
        splitSound = "Table/chip_felt", bjSound = "ModernUI/Audio/mirel_confirm";
}
