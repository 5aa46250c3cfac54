using System.IO.Compression;

namespace Quarn;

/// <summary>
/// Assets by their lower-case names, from one packed file and from templates, textures and sounds made by code. One name may stand for a
/// picture, its sprites and an animation at once: the asked type decides.
/// </summary>
public sealed class AssetBundle : IDisposable
{
    private readonly ZipArchive? _archive;
    private readonly Lock _reading = new();
    private readonly Dictionary<string, List<ZipArchiveEntry>> _files = [];
    private readonly Dictionary<string, Template> _templates = [];
    private readonly Dictionary<string, Texture> _textures = [];
    private readonly Dictionary<string, SoundClip> _sounds = [];
    private readonly Dictionary<string, SpriteSheet> _sheets = [];

    /// <summary>Pictures, sounds and texts are large: they stay only as long as somebody holds them.</summary>
    private readonly Dictionary<(string Name, Type Type), WeakReference<object>> _held = [];

    /// <summary>A bundle without a file, for what code makes.</summary>
    public AssetBundle()
    {
    }

    private AssetBundle(ZipArchive archive)
    {
        _archive = archive;
        foreach (var entry in archive.Entries)
        {
            var name = Path.ChangeExtension(entry.FullName, null);
            if (!_files.TryGetValue(name, out var files))
            {
                _files[name] = files = [];
            }

            files.Add(entry);
        }
    }

    public IEnumerable<string> Names => _files.Keys.Union(_templates.Keys).Union(_textures.Keys).Union(_sounds.Keys);

    public static AssetBundle Open(string path)
    {
        try
        {
            return new AssetBundle(ZipFile.OpenRead(path));
        }
        catch (InvalidDataException exception)
        {
            throw new InvalidDataException($"{path} is damaged: delete it and build the content again.", exception);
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

    public bool Contains(string name) => Key(name) is var key &&
        (_files.ContainsKey(key) || _templates.ContainsKey(key) || _textures.ContainsKey(key) || _sounds.ContainsKey(key));

    public void Add(Template template) => _templates[Key(template.Name)] = template;

    public void Add(Texture texture) => _textures[Key(texture.Name)] = texture;

    /// <summary>A sound's own name lacks the folder.</summary>
    public void Add(string name, SoundClip sound) => _sounds[Key(name)] = sound;

    /// <summary>The one asset of a type under a name; of several sprites, the first.</summary>
    public T Load<T>(string name)
        where T : class => (T)Load(name, typeof(T));

    public object Load(string name, Type type) => LoadAll(name, type) is [var first, ..]
        ? first
        : throw new InvalidCastException($"The asset '{name}' is no {type.Name}.");

    public T[] LoadAll<T>(string name)
        where T : class => [.. LoadAll(name, typeof(T)).Cast<T>()];

    /// <summary>All assets of a type under a name; sprites come in the order of their sheet.</summary>
    public IReadOnlyList<object> LoadAll(string name, Type type)
    {
        var key = Key(name);
        if (!Contains(key))
        {
            throw new KeyNotFoundException($"There is no asset called '{name}'.");
        }

        var assets = new List<object>();
        if (type.IsAssignableFrom(typeof(Template)) && FindTemplate(key) is { } template)
        {
            assets.Add(template);
        }

        if (_textures.TryGetValue(key, out var texture) && type.IsInstanceOfType(texture))
        {
            assets.Add(texture);
        }

        if (_sounds.TryGetValue(key, out var clip) && type.IsInstanceOfType(clip))
        {
            assets.Add(clip);
        }

        if (Find(key, ".png") is { } picture)
        {
            if (type.IsAssignableFrom(typeof(PictureFile)))
            {
                assets.Add(LoadTexture(key, picture));
            }

            if (type.IsAssignableFrom(typeof(Sprite)))
            {
                assets.AddRange(Hold(key, () => LoadSprites(key, picture)));
            }
        }

        if (type.IsAssignableFrom(typeof(VorbisClip)) && Find(key, ".ogg") is { } sound)
        {
            assets.Add(Hold(key, () => new VorbisClip(Path.GetFileName(key), Read(sound))));
        }

        if (type.IsAssignableFrom(typeof(TextAsset)) && Find(key, null) is { } text)
        {
            assets.Add(Hold(key, () => new TextAsset(Path.GetFileName(key), Read(text))));
        }

        return assets;
    }

    public void Dispose() => _archive?.Dispose();

    private static string Key(string name) => name.ToLowerInvariant();

    private byte[] Read(ZipArchiveEntry entry, int most = int.MaxValue)
    {
        var bytes = new byte[Math.Min(entry.Length, most)];

        // All entries read through one file, and pictures are read on other threads.
        lock (_reading)
        {
            using var file = entry.Open();
            file.ReadExactly(bytes);
        }

        return bytes;
    }

    private T Hold<T>(string key, Func<T> load)
        where T : class
    {
        if (_held.TryGetValue((key, typeof(T)), out var held) && held.TryGetTarget(out var asset))
        {
            return (T)asset;
        }

        var loaded = load();
        _held[(key, typeof(T))] = new WeakReference<object>(loaded);
        return loaded;
    }

    /// <summary>The file with an ending; without one, the first that is no picture, sound, sheet or animation.</summary>
    private ZipArchiveEntry? Find(string key, string? ending) => _files.GetValueOrDefault(key)?.Find(entry =>
        Path.GetExtension(entry.Name) is var other && (ending is null ? other is not (".png" or ".ogg" or ".sprites" or ".kinemora") : other == ending));

    private PictureFile LoadTexture(string key, ZipArchiveEntry picture) =>
        Hold(key, () => PictureFile.Open(key, Read(picture, PictureFile.HeadLength), () => Read(picture)));

    private Sprite[] LoadSprites(string key, ZipArchiveEntry picture)
    {
        var texture = LoadTexture(key, picture);
        if (Find(key, ".sprites") is not { } file)
        {
            return [new Sprite(Path.GetFileName(key), texture, new Rect(0, 0, texture.Width, texture.Height), new(0.5f))];
        }

        if (!_sheets.TryGetValue(key, out var sheet))
        {
            _sheets[key] = sheet = SpriteSheet.Read(new MemoryStream(Read(file)));
        }

        return sheet.Cut(texture);
    }

    private Template? FindTemplate(string key)
    {
        if (!_templates.TryGetValue(key, out var template) && Find(key, ".kinemora") is { } file)
        {
            var animation = KinemoraTemplate.Read(new MemoryStream(Read(file)));
            _templates[key] = template = new Template(
                key,
                () => animation.Build(Path.GetFileName(key), Load<Texture>, name => Load<Template>(name).Instantiate()));
        }

        return template;
    }
}
