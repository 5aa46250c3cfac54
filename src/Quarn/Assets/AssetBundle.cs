using System.IO.Compression;
using System.IO.Hashing;

namespace Quarn;

/// <summary>
/// Assets by their names in any letter case, from one packed file and from templates, textures and sounds made by code. One name may stand for a
/// picture, its sprites and an animation at once: the asked type decides.
/// </summary>
public sealed class AssetBundle : IDisposable
{
    private readonly ZipArchive? _archive;
    private readonly Lock _reading = new();
    private readonly Dictionary<string, NamedAssets> _assets = new(StringComparer.OrdinalIgnoreCase);
    private Dictionary<ZipArchiveEntry, byte[]>? _unloaded;

    /// <summary>A bundle without a file, for what code makes.</summary>
    public AssetBundle()
    {
    }

    private AssetBundle(ZipArchive archive)
    {
        _archive = archive;
        foreach (var entry in archive.Entries)
        {
            GetOrAdd(Path.ChangeExtension(entry.FullName, null)).Files.Add(entry);
        }
    }

    /// <summary>The names of all assets in lower case.</summary>
    public IEnumerable<string> Names => _assets.Keys;

    public static AssetBundle Open(string path)
    {
        try
        {
            return new AssetBundle(ZipFile.OpenRead(path));
        }
        catch (InvalidDataException exception)
        {
            throw new InvalidDataException($"{path} is damaged.", exception);
        }
    }

    /// <summary>Null where the stream holds no bundle. It is closed with the bundle, or at once.</summary>
    public static AssetBundle? TryOpen(Stream stream)
    {
        try
        {
            return new AssetBundle(new ZipArchive(stream));
        }
        catch (InvalidDataException)
        {
            stream.Dispose();
            return null;
        }
    }

    /// <summary>Packs all files below a folder; their paths without the ending become the names.</summary>
    public static void Pack(string folder, string path)
    {
        // A program that opens the bundle meanwhile must not see half of it.
        var unfinished = path + ".part";
        using (var archive = ZipFile.Open(unfinished, ZipArchiveMode.Create))
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            {
                var name = Path.GetRelativePath(folder, file).Replace('\\', '/').ToLowerInvariant();
                var isCompressed = Path.GetExtension(name) is ".png" or ".ogg";
                archive.CreateEntryFromFile(file, name, isCompressed ? CompressionLevel.NoCompression : CompressionLevel.Optimal);
            }
        }

        File.Move(unfinished, path, true);
    }

    public bool Contains(string name) => _assets.ContainsKey(name);

    public void Add(Template template) => GetOrAdd(template.Name).Template = template;

    public void Add(Texture texture) => GetOrAdd(texture.Name).Texture = texture;

    /// <summary>A sound's own name lacks the folder.</summary>
    public void Add(string name, SoundClip sound) => GetOrAdd(name).Sound = sound;

    /// <summary>The one asset of a type under a name; of several sprites, the first.</summary>
    public T Load<T>(string name)
        where T : class => (T)Load(name, typeof(T));

    public object Load(string name, Type type) => LoadAll(name, type) is [var first, ..]
        ? first
        : throw new InvalidCastException($"The asset '{name}' is no {type.Name}.");

    public T[] LoadAll<T>(string name)
        where T : class => [.. LoadAll(name, typeof(T)).Cast<T>()];

    /// <summary>All assets of a type under a name; sprites come in the order of their sheet.</summary>
    public IReadOnlyList<object> LoadAll(string name, Type type) => FindAll(name, type) ?? throw new KeyNotFoundException($"There is no asset called '{name}'.");

    /// <summary>What <see cref="LoadAll(string, Type)"/> gives, or null when nothing has this name.</summary>
    public IReadOnlyList<object>? FindAll(string name, Type type)
    {
        if (!_assets.TryGetValue(name, out var named))
        {
            return null;
        }

        var assets = new List<object>();
        if (type.IsAssignableFrom(typeof(Template)) && FindTemplate(named) is { } template)
        {
            assets.Add(template);
        }

        if (type.IsInstanceOfType(named.Texture))
        {
            assets.Add(named.Texture!);
        }

        if (type.IsInstanceOfType(named.Sound))
        {
            assets.Add(named.Sound!);
        }

        if (named.Find(".png") is { } picture)
        {
            if (type.IsAssignableFrom(typeof(PictureFile)))
            {
                assets.Add(LoadTexture(named, picture));
            }

            if (type.IsAssignableFrom(typeof(Sprite)))
            {
                assets.AddRange(named.Hold(() => LoadSprites(named, picture)));
            }
        }

        if (type.IsAssignableFrom(typeof(VorbisClip)) && named.Find(".ogg") is { } sound)
        {
            assets.Add(named.Hold(() => new VorbisClip(named.ShortName, Read(sound))));
        }

        if (type.IsAssignableFrom(typeof(TextAsset)) && named.Find(null) is { } text)
        {
            assets.Add(named.Hold(() => new TextAsset(named.ShortName, Read(text))));
        }

        return assets;
    }

    /// <summary>
    /// Closes the file and lets what was taken out go on working. Pictures and animations read their files only when
    /// they are first shown, so these stay in memory until nobody holds any of them.
    /// </summary>
    public void Unload()
    {
        lock (_reading)
        {
            _unloaded ??= _archive?.Entries
                .Where(static entry => Path.GetExtension(entry.Name) is ".png" or ".sprites" or ".kinemora")
                .ToDictionary(static entry => entry, entry => Read(entry));
            Dispose();
        }
    }

    public void Dispose() => _archive?.Dispose();

    private NamedAssets GetOrAdd(string name)
    {
        if (!_assets.TryGetValue(name, out var named))
        {
            name = name.ToLowerInvariant();
            _assets[name] = named = new NamedAssets(name);
        }

        return named;
    }

    private byte[] Read(ZipArchiveEntry entry, int most = int.MaxValue)
    {
        var bytes = new byte[Math.Min(entry.Length, most)];

        // All entries read through one file, and pictures are read on other threads.
        lock (_reading)
        {
            using var file = _unloaded?.GetValueOrDefault(entry) is { } kept ? new MemoryStream(kept) : entry.Open();
            file.ReadExactly(bytes);
        }

        // The decoder of sounds can take a damaged file for an endless one.
        return bytes.Length < entry.Length || Crc32.HashToUInt32(bytes) == entry.Crc32
            ? bytes
            : throw new InvalidDataException($"The asset file '{entry}' is damaged: copy or build the game again.");
    }

    private PictureFile LoadTexture(NamedAssets named, ZipArchiveEntry picture) =>
        named.Hold(() => PictureFile.Open(named.Name, Read(picture, PictureFile.HeadLength), () => Read(picture)));

    private Sprite[] LoadSprites(NamedAssets named, ZipArchiveEntry picture)
    {
        var texture = LoadTexture(named, picture);
        if (named.Find(".sprites") is not { } file)
        {
            return [new Sprite(named.ShortName, texture, new Rect(0, 0, texture.Width, texture.Height), new(0.5f))];
        }

        named.Sheet ??= SpriteSheet.Read(new MemoryStream(Read(file)));
        return named.Sheet.Cut(texture);
    }

    private Template? FindTemplate(NamedAssets named)
    {
        if (named.Template is null && named.Find(".kinemora") is { } file)
        {
            var animation = KinemoraTemplate.Read(new MemoryStream(Read(file)));
            named.Template = new Template(
                named.Name,
                () => animation.Build(named.ShortName, Load<Texture>, name => Load<Template>(name).Instantiate()));
        }

        return named.Template;
    }
}
