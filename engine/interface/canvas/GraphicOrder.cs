namespace Salon.Engine;

/// What neighbouring graphics share: their canvas, and the fade groups and clip areas around them.
sealed class Surroundings
{
    public Surroundings? Outer;
    public Canvas Canvas = null!, Root = null!;
    public FadeGroup? Fade;
    public ClipArea? Area;

    /// From the nearest clip area that cuts its corners.
    public CornerCut? Corners { get; private set; }

    public float Alpha { get; private set; }
    public bool TakesPointer { get; private set; }
    public Clip Clip { get; private set; }

    /// An unused object must not keep a closed scene in memory.
    public void Forget() => (Outer, Canvas, Root, Fade, Area, Corners) = (null, null!, null!, null, null, null);

    /// Called once a frame, outer surroundings first.
    public void Update()
    {
        (Alpha, TakesPointer) = Outer is null ? (1, true) : (Outer.Alpha, Outer.TakesPointer);
        if (Fade is not null)
        {
            Alpha *= Math.Clamp(Fade.Alpha, 0, 1);
            TakesPointer &= Fade.TakesPointer;
        }
        Clip = Outer?.Clip ?? Root.ViewClip;
        Corners = Outer?.Corners;
        if (Area is null)
            return;
        Clip = Area.InPixels(Root).Within(Clip);
        Corners = Area.Corners ?? Corners;
    }
}

/// All visible graphics, back to front. Drawing goes through them forwards, hit tests backwards.
static class GraphicOrder
{
    public readonly record struct Entry(Graphic Graphic, Surroundings Around);

    /// A canvas with a sorting order of its own, and everything drawn in it.
    sealed class Layer
    {
        public readonly List<Entry> Entries = [];
        public Canvas Canvas = null!, Root = null!;
        public int Found;

        public int CompareTo(Layer other)
        {
            var order = (Root.Eye is null).CompareTo(other.Root.Eye is null);
            if (order == 0 && Root.Eye is { } eye && other.Root.Eye is { } otherEye)
                order = eye.Depth.CompareTo(otherEye.Depth);
            if (order == 0)
                order = Canvas.SortingOrder.CompareTo(other.Canvas.SortingOrder);
            if (order == 0 && Root.Mode == CanvasMode.Camera && other.Root.Mode == CanvasMode.Camera)
                order = other.Root.PlaneDistance.CompareTo(Root.PlaneDistance);
            return order == 0 ? Found.CompareTo(other.Found) : order;
        }
    }

    static readonly List<Entry> entries = [];
    static readonly List<Canvas> roots = [];
    static readonly Spare<Surroundings> surroundings = new();
    static readonly Spare<Layer> layers = new();
    static int version = -1;

    static GraphicOrder() => Statics.OnReset(Clear);

    public static List<Entry> Entries => entries;

    /// Updates the order, the canvases' views, the fades and the clips.
    public static void Refresh()
    {
        if (version != Scenes.TreeVersion)
        {
            Clear();
            version = Scenes.TreeVersion;
            Collect();
        }
        foreach (var root in roots)
        {
            root.Fit();
            root.Look();
        }
        foreach (var around in surroundings.Used)
            around.Update();
    }

    static void Clear()
    {
        version = -1;
        entries.Clear();
        roots.Clear();
        foreach (var layer in layers.Used)
        {
            layer.Entries.Clear();
            layer.Canvas = layer.Root = null!;
        }
        foreach (var around in surroundings.Used)
            around.Forget();
        layers.Reuse();
        surroundings.Reuse();
    }

    static void Collect()
    {
        foreach (var scene in Scenes.All)
            foreach (var root in scene.RootList)
                Walk(root, null, null);
        layers.Used.Sort(static (a, b) => a.CompareTo(b));
        foreach (var layer in layers.Used)
        {
            if (layer.Canvas.CoversAll)
                entries.Clear();
            entries.AddRange(layer.Entries);
        }
    }

    static void Walk(Node node, Surroundings? around, Layer? layer)
    {
        if (!node.Active || !node.Alive)
            return;
        Canvas? canvas = null;
        FadeGroup? fade = null;
        ClipArea? area = null;
        foreach (var component in node.ComponentList)
        {
            if (!component.Alive)
                continue;
            if (component is Canvas { Enabled: false })
                return;
            canvas ??= component as Canvas;
            if (component.Enabled)
            {
                fade ??= component as FadeGroup;
                area ??= component as ClipArea;
            }
        }
        // A disabled camera shows nothing.
        if (layer is null && canvas?.Eye is { Running: false })
            return;
        if (canvas is not null && (layer is null || canvas.OwnOrder))
            layer = NewLayer(canvas, layer);
        if (layer is not null && (canvas is not null || fade is not null || area is not null))
            around = NewSurroundings(around, canvas, fade, area);
        if (layer is not null)
            foreach (var component in node.ComponentList)
                if (component is Graphic { Enabled: true, Alive: true } graphic)
                {
                    node.EnsureRect();
                    layer.Entries.Add(new(graphic, around!));
                }
        foreach (var child in node.ChildList)
            Walk(child, around, layer);
    }

    static Layer NewLayer(Canvas canvas, Layer? outer)
    {
        var layer = layers.Take();
        (layer.Canvas, layer.Root, layer.Found) = (canvas, outer?.Root ?? canvas, layers.Used.Count);
        if (outer is null)
            roots.Add(canvas);
        return layer;
    }

    static Surroundings NewSurroundings(Surroundings? outer, Canvas? canvas, FadeGroup? fade, ClipArea? area)
    {
        var around = surroundings.Take();
        (around.Outer, around.Fade, around.Area) = (outer, fade, area);
        around.Canvas = canvas ?? outer!.Canvas;
        around.Root = outer?.Root ?? canvas!;
        return around;
    }

    /// A pool of objects that are reused whenever the tree changes, to avoid garbage.
    sealed class Spare<T> where T : class, new()
    {
        readonly List<T> free = [];

        public List<T> Used { get; } = [];

        public T Take()
        {
            var taken = free.Count > 0 ? free[^1] : new T();
            if (free.Count > 0)
                free.RemoveAt(free.Count - 1);
            Used.Add(taken);
            return taken;
        }

        public void Reuse()
        {
            free.AddRange(Used);
            Used.Clear();
        }
    }
}
