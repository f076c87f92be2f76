using Salon.Client.GameKit;

namespace Salon.Client.Wheel;

public abstract partial class WheelTable : TableLogic
{
    public abstract void StopUpdatingBonus();

    public abstract void CheckIfWheelHasStop();
}
