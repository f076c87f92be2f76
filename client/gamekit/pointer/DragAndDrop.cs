using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

/// For a canvas on top of all cameras, where one pixel is one unit of the world. Anything it touches is a drop zone.
public sealed class DragAndDrop : Component
{
    Vector2 startPosition;
    Node? dropZone;
    bool isdragandDrop;

    public bool isDropDownzone => dropZone is { Alive: true };

    public void startDrag()
    {
        startPosition = new(Node.Position.X, Node.Position.Y);
        isdragandDrop = true;
    }

    public void endDrag()
    {
        isdragandDrop = false;
        if (isDropDownzone)
            Node.SetParent(dropZone, keepPlace: false);
        else
            Node.Position = new(startPosition, 0);
    }

    protected override void OnFrame()
    {
        if (isdragandDrop)
            Node.Position = new(Input.Pointer, 0);
    }

    protected override void OnTriggerEnter(Collider other) => dropZone = other.Node;
    protected override void OnTriggerExit(Collider other) => dropZone = null;

    /// Makes a node draggable with the left button. It touches anything within a few units of its centre.
    public static void AddTo(Node node)
    {
        node.Add<Body>().Kinematic = true;
        node.Add<SphereCollider>().Radius = 8;
        var (drag, relay) = (node.Add<DragAndDrop>(), node.Add<PointerRelay>());
        relay.Pressed.Wire(drag.startDrag);
        relay.Released.Wire(drag.endDrag);
    }
}
