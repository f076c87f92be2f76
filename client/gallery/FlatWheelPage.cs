using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Gallery;

/// Wheels of fortune with one ring and with three, assembled from their layers.
public sealed class FlatWheelPage : PaintingPage
{
    const float Radius = 220;

    public override Color Background => Felts.Bronze.ToColor();

    public override void Build(Node canvas)
    {
        AddWheel(canvas, "one", 330, 0, SectorRing.Digits);
        AddWheel(canvas, "three", 930, 13,
            SectorRing.OfDigits(0.2f, 0.4f), SectorRing.OfDigits(0.42f, 0.62f), SectorRing.OfDigits(0.64f, SectorRing.Rim));
    }

    static void AddWheel(Node canvas, string name, float x, float turned, params SectorRing[] rings)
    {
        Add("frame", density => FlatWheelPainter.PaintFrame(Radius, density));
        foreach (var ring in rings)
            Turn(Add($"disc {ring.Inner}", density => FlatWheelPainter.PaintDisc(Radius, ring, density)));
        Turn(Add("lit", density => FlatWheelPainter.PaintLit(Radius, rings[^1], 0, density)));
        Turn(Add("hub", density => FlatWheelPainter.PaintHub(Radius, density, rings[0].Inner)));
        Add("light", density => FlatWheelPainter.PaintLight(Radius, density));
        Add("pointer", density => FlatWheelPainter.PaintPointer(Radius, density));

        Picture Add(string layer, Func<float, Painting> paint) => Put(canvas, $"{name} {layer}", paint, x, 380);
        void Turn(Picture layer) => layer.Node.LocalRotation = Maths.Turn(-turned, Vector3.UnitZ);
    }
}
