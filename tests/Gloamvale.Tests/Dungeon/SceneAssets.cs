using InGame;
using Pelvane.Gloamvale;
using PvCommon;
using Quarn;

namespace Gloamvale.Tests.Dungeon;

/// <summary>Plain assets for the dungeon's scene. The first part of every sprite stands at x = the number of the clip that plays.</summary>
internal static class SceneAssets
{
    /// <summary>The head of a picture file, 40 pixels wide and 20 high: without a window nobody reads more.</summary>
    private static readonly byte[] Picture =
        [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A, 0, 0, 0, 13, 0x49, 0x48, 0x44, 0x52, 0, 0, 0, 40, 0, 0, 0, 20];

    private const int EnemyImages = 100;

    private static readonly string[] PlayerClips =
    [
        .. Facing("attack"), .. Facing("walk"), .. Facing("skill"), "eat_0", "falldown_0",
        .. Facing("damage"), .. Facing("shoot"), .. Facing("slash"), .. Facing("kamae"),
        "sleep_0", "drink_0", "read_0", "die_0", "die_1", "joy_0", "joy_1", "exit_0", "summon_0", "summon_1", "scratch_0", "yawn_0",
    ];

    private static readonly Lazy<AssetBundleManager> Manager = new(Pack);

    /// <summary>A fresh world in which characters can be made.</summary>
    public static FrameLoop StartScene()
    {
        var loop = Boot.Start();
        Load();
        Config.ViewSetting(1, Screen.ReferenceSize);
        Global.KinemoraView = new QuarnObject("view").Transform;
        return loop;
    }

    /// <summary>Off the main thread, whose context only goes on with the next frame.</summary>
    public static void Load() => Task.Run(() => AssetBundleAssetLoader.InitializeAsync(Manager.Value, "dungeon")).Wait();

    private static IEnumerable<string> Facing(string clip) => Enumerable.Range(0, 8).Select(i => $"{clip}_{i}");

    private static AssetBundleManager Pack()
    {
        var streamingAssets = Path.Combine(AppContext.BaseDirectory, "Dungeon");
        var content = Path.Combine(streamingAssets, "content");
        foreach (var set in (int[])[0, 1, 6])
        {
            WriteSprites($"images/floor/mapchipset_{set:D2}", Enumerable.Range(0, MapChipNo.Count).Select(i => $"{i}"));
        }

        foreach (var thing in (string[])["sword_00", "shield_00", "headgear_150", "headgear_170", "headgear_180"])
        {
            Write($"images/kinemora/equipment/{thing}.png", file => file.Write(Picture));
        }

        WriteSprites("images/minimap/minimap",
        [
            .. Enumerable.Range(0, 4).Select(i => $"minimap-floor{i:D2}"), .. Enumerable.Range(0, 11).Select(i => $"minimap-water{i:D2}"),
            "minimap-player", "minimap-halo", "minimap-enemy", "minimap-item", "minimap-trap", "minimap-stairs",
        ]);
        WriteAnimation("kinemora/player_00/prefab/player_00_player_00", PlayerClips, [new("position"), new("weapon")]);
        foreach (var image in Enumerable.Range(0, EnemyImages).Where(image => image != 15))
        {
            WriteAnimation($"kinemora/enemy_{image:D2}/prefab/enemy_{image:D2}_enemy_{image:D2}", PlayerClips, [new("position")]);
        }

        WriteAnimation("kinemora/enemy_15/prefab/enemy_15_enemy_15", PlayerClips,
            [new("position"), new("doukasen", 0, "kinemora/enemy_15/prefab/enemy_15_enemy_15_sub")]);
        WriteAnimation("kinemora/enemy_15/prefab/enemy_15_enemy_15_sub", ["burn"], [new("fuse")]);
        for (var npc = 0; npc < 4; npc++)
        {
            WriteAnimation($"kinemora/npc_{npc:D2}/prefab/npc_{npc:D2}_npc_{npc:D2}", [.. Facing("walk")], [new("position")]);
        }

        foreach (var icon in Enum.GetValues<StatusType>().Select(BundlePath.GetStatusIcon).OfType<string>().Distinct())
        {
            WriteAnimation(icon.ToLowerInvariant(), ["icon"], [new("icon")]);
        }

        WriteAnimation("kinemora/mapobj/prefab/mapobj_char_shadow", ["shadow"], [new("shadow")]);
        WriteAnimation("kinemora/mapobj/prefab/mapobj_trap_spike", ["on", "off"], [new("spike")]);
        WriteAnimation("kinemora/mapobj/prefab/mapobj_trap_sleep", ["on", "off"], [new("sleep")]);
        WriteAnimation("kinemora/mapobj/prefab/mapobj_exit", ["exit"], [new("exit")]);
        WriteAnimation("images/floor/mapchipset_00_torch", ["burn"], [new("torch")]);

        var bundles = Directory.CreateDirectory(AssetBundleManager.GetFolder(streamingAssets)).FullName;
        AssetBundle.Pack(content, Path.Combine(bundles, "dungeon"));
        return new AssetBundleManager(streamingAssets);

        void WriteSprites(string asset, IEnumerable<string> names)
        {
            Write(asset + ".png", file => file.Write(Picture));
            Write(asset + ".sprites", new SpriteSheet(100, [.. names.Select(name => new SpriteArea(name, 0, 0, 1, 1))]).Write);
        }

        void WriteAnimation(string asset, string[] clips, KinemoraPart[] parts) => Write(asset + ".kinemora", new KinemoraTemplate(
            1, [], [], parts, [.. clips.Select((name, i) => new KinemoraClip(name, 60, 60, Tracks(i, parts), Labels))]).Write);

        void Write(string asset, Action<Stream> write)
        {
            var path = Path.Combine(content, asset);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using var file = File.Create(path);
            write(file);
        }
    }

    private static Dictionary<string, int> Labels => new() { ["phase_0"] = 0, ["phase_1"] = 10, ["phase_2"] = 35 };

    private static KinemoraTrack[] Tracks(int clip, KinemoraPart[] parts)
    {
        var place = new KinemoraTrack(0, KinemoraChannel.X, [0], [clip]);
        return Array.FindIndex(parts, part => part.Instance is not null) is var fuse and >= 0
            ? [place, new KinemoraTrack(fuse, KinemoraChannel.Play, [0, 30], [0, 0])]
            : [place];
    }
}
