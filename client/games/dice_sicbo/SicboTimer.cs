/*
 * Sets the sic bo clock's red zone offset to 10 and yellow to 25.
 */
using Salon.Client.GameKit;

namespace Salon.Client.DiceSicBo;

public sealed class SicboTimer : RoundTimer
{
    protected override int RedZoneOffset => 10;

    protected override int YellowZoneOffset => 25;
}
