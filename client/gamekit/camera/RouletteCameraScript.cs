/*
 * Looks up the screen's band from the main camera and applies the matching view to the camera on
 * its own node. This happens on creation and again at the start, when the lights are also
 * collected by tag and turned off. A camera tagged "MainCamera" must exist before this component
 * is created.
 */
using Salon.Engine;

namespace Salon.Client.GameKit.Cameras;

/// Gives the roulette's camera its part of the screen, and turns off the lights of the straight bets.
public sealed class RouletteCameraScript : Component
{
    /// <summary>
    /// Indexed by band, so the order must stay that of ScreenBands, from 5:4 to 16:9.
    /// </summary>
    static readonly Area[] views =
    [
        new(0.29f, 0.49f, 0.43f, 0.38f), new(0.29f, 0.485f, 0.43f, 0.42f), new(0.2805f, 0.48f, 0.45f, 0.48f),
        new(0.29f, 0.47f, 0.43f, 0.5f), new(0.2805f, 0.47f, 0.45f, 0.6f),
    ];

    public Picture?[] StraightBet_Images = [];

    Camera rouletteCamera = null!, mainCam = null!;

    protected override void OnCreate()
    {
        mainCam = ScreenBands.Main;
        rouletteCamera = Node.Get<Camera>()!;
        Fit();
    }

    protected override void OnStart()
    {
        StraightBet_Images = [.. Find.AllByTag("StraightBet_Image").Select(node => node.Get<Picture>())];
        foreach (var image in StraightBet_Images)
            image?.TurnOff();
        Fit();
    }

    void Fit()
    {
        ScreenBands.LogBand(mainCam);
        // Other is -1 and has no entry here; the camera then keeps the view it has.
        if (ScreenBands.Of(mainCam) is not ScreenBands.Other and var band)
            rouletteCamera.View = views[band];
    }
}
