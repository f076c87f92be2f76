/*
 * Turns the bytes of a JSON document into decoded pictures and a tree of templates, and builds
 * scene nodes from them. Read parses the bytes; the constructor then decodes the pictures and
 * checks the templates against them, so that a bundle with a bad part never becomes an instance.
 * LoadAsset finds a template by name, and Place creates its nodes, children included.
 */
using System.Text.Json;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Session.Bundles;

/// Objects and their pictures. It holds data only: no code, and no type by its name.
public sealed class AssetBundle
{
    public const int MaxBytes = 32 << 20;

    const string KnownFormat = "salon-bundle-1";
    /// <summary>
    /// MaxObjects and MaxPixels are totals for the whole bundle. One picture of 4096 x 4096 has
    /// 16,777,216 pixels, which is exactly MaxPixels, so it leaves no room for another.
    /// </summary>
    const int MaxObjects = 5_000, MaxPixels = 16 << 20, LongestSide = 4096, LongestText = 2_000;

    /// <summary>
    /// Stricter than the Web defaults: a missing constructor value, a null where the type allows
    /// none, or a number in quotes raises JsonException, which Read translates.
    /// </summary>
    static readonly JsonSerializerOptions json = new(JsonSerializerOptions.Web)
    {
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        NumberHandling = System.Text.Json.Serialization.JsonNumberHandling.Strict,
    };

    readonly Dictionary<string, Sprite> pictures = [];
    readonly BundleObject[] objects;

    AssetBundle(Document document)
    {
        objects = document.Objects;
        var pixelsLeft = MaxPixels;
        // The pictures must be decoded first, because Check looks up each template's picture name
        // among them.
        foreach (var (name, png) in document.Pictures ?? [])
            pictures[name] = new Sprite(Decode(name, png, ref pixelsLeft));
        var objectsLeft = MaxObjects;
        foreach (var template in objects)
            Check(template, ref objectsLeft);
    }

    public bool IsLoaded { get; private set; } = true;

    /// Throws InvalidDataException if the data isn't a bundle.
    public static AssetBundle Read(byte[] bytes)
    {
        try
        {
            // The literal null and a document of another format both fail this pattern.
            return JsonSerializer.Deserialize<Document>(bytes, json) is { Format: KnownFormat } document
                ? new(document)
                : throw new InvalidDataException("This is no bundle");
        }
        catch (JsonException)
        {
            throw new InvalidDataException("This is no bundle");
        }
    }

    /// An empty name means the main object. Logs and returns null if there is no such object.
    public BundleObject? LoadAsset(string name)
    {
        // Searches the top-level objects, not their children. An empty name matches the first of
        // them.
        var found = IsLoaded ? Array.Find(objects, template => name == "" || template.Name == name) : null;
        if (found is null)
            Log.Error($"The bundle has no object \"{name}\"");
        return found;
    }

    public Node Place(BundleObject template, Node? parent)
    {
        var node = Node.WithRect(template.Name, parent);
        node.Rect!.At(template.X, template.Y, template.Width, template.Height);
        // The lookup can't fail for a template of this bundle, since Check has made sure of the
        // name. A template from another bundle may throw here.
        if (template.Picture is { } name)
            node.Add<Picture>(picture => picture.Sprite = pictures[name]);
        if (template.Text is { } text)
        {
            var label = node.AddWords("Text", Words.Message, Words.ValueInk, text);
            label.Rich = false;
            label.Rect.Stretch();
        }
        foreach (var child in template.Children)
            Place(child, node);
        return node;
    }

    /// withPictures: destroys the pictures too, even if copies still show them.
    public void Unload(bool withPictures)
    {
        // From now on LoadAsset returns null. Place doesn't look at this flag.
        IsLoaded = false;
        if (!withPictures)
            return;
        foreach (var picture in pictures.Values)
            picture.Texture.Destroy();
    }

    void Check(BundleObject? template, ref int objectsLeft)
    {
        // The counter is shared by the whole recursion, so nested objects count too. The sum of
        // the four numbers is finite only if each of them is. A missing text passes, as null >
        // 2000 is false.
        var isSound = template is not null && --objectsLeft >= 0 && !(template.Text?.Length > LongestText)
            && float.IsFinite(template.X + template.Y + template.Width + template.Height)
            && (template.Picture is null || pictures.ContainsKey(template.Picture));
        if (!isSound)
            throw new InvalidDataException("The bundle has too many objects, or one that makes no sense");
        foreach (var child in template!.Children)
            Check(child, ref objectsLeft);
    }

    static Texture Decode(string name, byte[]? png, ref int pixelsLeft)
    {
        using var codec = SKCodec.Create(new MemoryStream(png ?? []));
        // The size is checked before any pixels are decoded. The sides come first, which also
        // keeps the product within an int.
        if (codec is not { EncodedFormat: SKEncodedImageFormat.Png, Info: { Width: <= LongestSide, Height: <= LongestSide } size }
            || (pixelsLeft -= size.Width * size.Height) < 0)
            throw new InvalidDataException("A picture of the bundle is no PNG, or too large");
        var format = new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        return codec.GetPixels(format, out var pixels) == SKCodecResult.Success
            ? new Texture(size.Width, size.Height, pixels, name)
            : throw new InvalidDataException("A picture of the bundle is damaged");
    }

    sealed record Document(string Format, BundleObject[] Objects, Dictionary<string, byte[]>? Pictures = null);
}
