using System.Reflection;

namespace Salon.Engine;

/// Marks a field that isn't copied with its component, such as a cache.
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;

/// Marks a class whose objects belong to a single component: a copy of the component gets its own.
[AttributeUsage(AttributeTargets.Class)]
public sealed class OwnedAttribute : Attribute;

public sealed partial class Node
{
    /// Copies the node with all children and components in their current state. References to objects inside the original
    /// become references to their copies. The copy keeps its local position under the new parent.
    public Node Copy(Node? parent = null, string? name = null)
    {
        var map = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = Duplicate(this, parent, map);
        if (name is not null)
            copy.Name = name;
        foreach (var (original, duplicate) in map)
            if (original is Component component)
                ComponentCopy.Fill(component, (Component)duplicate, map);
        copy.PlaceChanged();
        if (!Scenes.IsBuilding && copy.Shown)
        {
            TreeHooks.Create(copy);
            TreeHooks.Switch(copy);
        }
        return copy;
    }

    static Node Duplicate(Node original, Node? parent, Dictionary<object, object> map)
    {
        var copy = new Node(original.Name, parent)
        {
            Tag = original.Tag,
            Layer = original.Layer,
            active = original.active,
            localPosition = original.localPosition,
            localRotation = original.localRotation,
            localScale = original.localScale,
        };
        map[original] = copy;
        if (original.Rect is { } rect)
        {
            copy.Rect = new(copy);
            copy.Rect.CopyFrom(rect);
            map[rect] = copy.Rect;
        }
        foreach (var component in original.components)
        {
            if (!component.Alive)
                continue;
            var duplicate = (Component)Activator.CreateInstance(component.GetType())!;
            duplicate.Enabled = component.Enabled;
            copy.Attach(duplicate);
            map[component] = duplicate;
        }
        foreach (var child in original.children)
            if (child.Alive)
                Duplicate(child, copy, map);
        return copy;
    }
}

static class ComponentCopy
{
    static readonly Dictionary<Type, FieldInfo[]> fields = [];

    public static void Fill(object from, object to, Dictionary<object, object> map)
    {
        foreach (var field in FieldsOf(from.GetType()))
        {
            var value = field.GetValue(from);
            if (value is Signal signal)
                ((Signal)field.GetValue(to)!).CopyFrom(signal, Map);
            else if (value?.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(Signal<>))
                type.GetMethod(nameof(Signal.CopyFrom), BindingFlags.Instance | BindingFlags.NonPublic)!
                    .Invoke(field.GetValue(to), [value, (Func<object?, object?>)Map]);
            else if (value?.GetType().IsDefined(typeof(OwnedAttribute), false) == true)
                Fill(value, field.GetValue(to)!, map);
            else
                field.SetValue(to, Copied(value, Map));
        }

        object? Map(object? target) => target is not null && map.TryGetValue(target, out var mine) ? mine : target;
    }

    static object? Copied(object? value, Func<object?, object?> map)
    {
        switch (value)
        {
            case Array array when !array.GetType().GetElementType()!.IsPrimitive:
                var copy = (Array)array.Clone();
                for (var i = 0; array.Rank == 1 && i < copy.Length; i++)
                    copy.SetValue(map(copy.GetValue(i)), i);
                return copy;
            case Array array:
                return array.Clone();
            case System.Collections.IList list
                when list.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(List<>):
                var members = (System.Collections.IList)Activator.CreateInstance(type)!;
                foreach (var member in list)
                    members.Add(map(member));
                return members;
            default:
                return map(value);
        }
    }

    static FieldInfo[] FieldsOf(Type type)
    {
        if (fields.TryGetValue(type, out var known))
            return known;
        var found = new List<FieldInfo>();
        for (var at = type; at is not null && at != typeof(Component) && at != typeof(object); at = at.BaseType)
            found.AddRange(at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.IsDefined(typeof(NotCopiedAttribute)) && !typeof(Routine).IsAssignableFrom(field.FieldType)));
        return fields[type] = [.. found];
    }
}
