using System.IO.Compression;

namespace Quarn;

/// <summary>All that one name of a bundle stands for.</summary>
internal sealed class NamedAssets(string name)
{
    /// <summary>Pictures, sounds and texts are large: they stay only as long as somebody holds them.</summary>
    private readonly Dictionary<Type, WeakReference<object>> _held = [];

    /// <summary>The name in lower case.</summary>
    public string Name { get; } = name;

    /// <summary>The last part of the name.</summary>
    public string ShortName => Path.GetFileName(Name);

    public List<ZipArchiveEntry> Files { get; } = [];

    public Template? Template { get; set; }

    public Texture? Texture { get; set; }

    public SoundClip? Sound { get; set; }

    public SpriteSheet? Sheet { get; set; }

    /// <summary>The file with an ending; without one, the first that is no picture, sound, sheet or animation.</summary>
    public ZipArchiveEntry? Find(string? ending) => Files.Find(entry =>
        Path.GetExtension(entry.Name) is var other && (ending is null ? other is not (".png" or ".ogg" or ".sprites" or ".kinemora") : other == ending));

    /// <summary>What was loaded before, as long as somebody holds it.</summary>
    public T Hold<T>(Func<T> load)
        where T : class
    {
        if (_held.TryGetValue(typeof(T), out var held) && held.TryGetTarget(out var asset))
        {
            return (T)asset;
        }

        var loaded = load();
        _held[typeof(T)] = new WeakReference<object>(loaded);
        return loaded;
    }
}
